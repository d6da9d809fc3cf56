import { config } from '#/core/settings/config';
import { newRouteTo } from '#/navigation/newRouteTo';
import { openInSight } from './openInSight';

jest.mock('#/navigation/newRouteTo', () => ({ newRouteTo: jest.fn() }));

const CONTACT = 'https://contact.example/12';
const tab = { opener: 'the app' };

test.each([
  [CONTACT, tab, { tabs: 1, pages: 0, isInSight: true }],
  [CONTACT, null, { tabs: 1, pages: 1, isInSight: true }],
  [config.pointsHost, tab, { tabs: 0, pages: 0, isInSight: false }],
  ['javascript:alert(1)', tab, { tabs: 0, pages: 0, isInSight: false }],
])('%s, when the browser answers %j', (url, answer, { tabs, pages, isInSight }) => {
  jest.mocked(newRouteTo).mockClear();
  const open = jest.fn(() => answer);
  Object.assign(globalThis, { window: { open } });
  expect(openInSight(url)).toBe(isInSight);
  expect(open).toHaveBeenCalledTimes(tabs);
  expect(newRouteTo).toHaveBeenCalledTimes(pages);
  if (tabs > pages) expect(tab.opener).toBeNull();
});
