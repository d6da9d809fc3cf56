import { stores } from '#/core/state/stores';
import { toast } from '#/core/toast/toast';
import { openContactLink } from './openContactLink';

test.each([
  [1, [['https://a.b']]],
  [2, []],
  [3, []],
])('contact %i opens only with an address', (id, opened) => {
  const refuse = jest.spyOn(toast, 'error').mockReset().mockImplementation();
  const openHiddenWebview = jest.fn();
  const customerAcquisition = [
    { id: '1', url: 'https://a.b' },
    { id: 2, url: null },
  ];
  Object.assign(stores, { appStore: { customerAcquisition, openHiddenWebview } });
  expect(openContactLink(id)).toBe(opened.length > 0);
  expect(openHiddenWebview.mock.calls).toEqual(opened);
  expect(refuse).toHaveBeenCalledTimes(1 - opened.length);
});
