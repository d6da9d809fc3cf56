import { runInAction } from 'mobx';
import { sendAnylysisData } from '#/api/analytics/sendAnylysisData';
import { createStores } from '#/app/createStores';
import { events } from '#/core/state/events';
import { stores } from '#/core/state/stores';
import { newRouteTo } from '#/navigation/newRouteTo';
import { type TabName, tabRoutes } from '#/navigation/tabs';
import { offerBadgeText } from './offerBadgeText';
import { pressTab } from './pressTab';

jest.mock('#/api/analytics/sendAnylysisData', () => ({ sendAnylysisData: jest.fn() }));
jest.mock('#/navigation/newRouteTo', () => ({ newRouteTo: jest.fn() }));

type Press = {
  tab: TabName;
  isStudent?: boolean;
  /** The server's setting. */
  login?: number | string;
  isFocused?: boolean;
};

test.each<[press: Press, happened: string]>([
  [{ tab: 'me', login: 1 }, 'me, button 10 on 1, login, page 5'],
  [{ tab: 'me', login: '1' }, 'me, button 10 on 1, login, page 5'],
  [{ tab: 'me', login: 0 }, 'me, button 10 on 1, page 5'],
  [{ tab: 'me' }, 'me, button 10 on 1, page 5'],
  [{ tab: 'me', login: 1, isStudent: true }, 'me, button 10 on 1, page 5'],
  [{ tab: 'home', login: 1 }, 'home, button 3 on 1, page 1'],
  [{ tab: 'apply', login: 0 }, 'apply, button 8 on 1, page 2'],
  [{ tab: 'course', login: 0, isFocused: true }, 'button 407 on 1, view 140, page 140'],
  [{ tab: 'square', login: 0 }, 'square, button 287 on 1, view 64, page 64'],
  [{ tab: 'square', isStudent: true }, 'square, button 287 on 1, view 64, squarerefresh, page 64'],
])('%j', ({ tab, isStudent = false, login, isFocused = false }, expected) => {
  jest.useFakeTimers();
  const { appStore, userStore } = createStores();
  const log: string[] = [];
  jest.mocked(newRouteTo).mockImplementation((name) => void log.push(String(name)));
  jest.mocked(sendAnylysisData).mockImplementation(async ({ type, page, button_id }) => {
    log.push(type === 1 ? `button ${button_id} on ${page}` : `view ${page}`);
    return undefined;
  });
  jest.spyOn(stores.onePassStore, 'login').mockImplementation(async () => void log.push('login'));
  runInAction(() => {
    appStore.config = { config: { 'login-setup': login }, html: {} };
    if (isStudent) userStore.info = { id_guest: 1, token: 't' };
  });
  const stop = events.on('eventEmitter', ({ type }) => void log.push(type));

  const route = tabRoutes.find(({ name }) => name === tab);
  if (route) pressTab(route, isFocused);
  jest.advanceTimersByTime(0);
  stop();
  expect([...log, `page ${appStore.bottomBar}`].join(', ')).toBe(expected);
});

test.each([
  [12, 3, '七日新增offer 12枚'],
  [12, 10, '新增offer 10枚'],
  [0, 15, ''],
])('%d offers in a week and %d yesterday: %s', (sevendays_count, yesterday_count, text) => {
  expect(offerBadgeText({ sevendays_count, yesterday_count })).toBe(text);
});
