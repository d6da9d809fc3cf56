/*
 * Checks both directions between browser addresses and navigation states: the screens that
 * `stateAt` builds, and the address that `addressOf` writes.
 */
import { addressOf, stateAt } from './browserAddress';

test.each([
  ['/', [{ name: 'tab' }]],
  ['/nonsense?id=1', [{ name: 'tab' }]],
  ['/me', [{ name: 'tab', state: { routes: [{ name: 'me', params: {} }] } }]],
  [
    '/majorcourse?id=5&platform=ios',
    [{ name: 'tab' }, { name: 'majorcourse', params: { id: '5' } }],
  ],
])('%s opens its screens', (address, routes) => {
  expect(stateAt(address, true)).toEqual({ routes });
});

test('an address tells what the screen was opened with, but nothing personal', () => {
  const params = {
    id: 5,
    name: '清华 & 北大',
    pageId: 35,
    phone: '13800138000',
    // Dropped for its type, as a function has no text form; `phone` is a text and dropped by its
    // key.
    callBack: () => {},
  };
  const address = addressOf({ routes: [{ name: 'tab' }, { name: 'majorcourse', params }] });
  expect(address).toBe(
    `/majorcourse?${new URLSearchParams({ id: '5', name: '清华 & 北大', pageId: '35' })}`,
  );
  // `pageId` is read back as a number, `id` stays a text.
  expect(stateAt(address, true).routes.at(-1)?.params).toEqual({
    id: '5',
    name: '清华 & 北大',
    pageId: 35,
  });
});
