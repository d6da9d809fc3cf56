import { createStores } from '#/app/createStores';
import { IS_IOS } from '#/core/device/platform';
import { globals } from '#/core/settings/globals';
import { stores } from '#/core/state/stores';
import { MeiqiaModule } from './modules';
import { openMeiqia } from './openMeiqia';

/**
 * The two systems open the chat by different operations, but both take the visitor first and the
 * text second.
 */
const chat = IS_IOS ? jest.spyOn(MeiqiaModule, 'RNOpenMQVC') : jest.spyOn(MeiqiaModule, 'show');

beforeEach(() => {
  createStores();
  stores.appStore.chatMessageNum = 2;
});
afterEach(() => jest.useRealTimers());

test('the chat learns who the student is, and gets each opening text once', async () => {
  jest.replaceProperty(globals, 'CONFIG_ONLINE', true);
  stores.userStore.info = { id_guest: 1, token: 'secret', mobile: '138', nicker: '小李' };
  for (const text of ['你好', '你好', '另一个问题']) await openMeiqia('排名库', text);

  expect(chat.mock.calls.map(([, text]) => text)).toEqual(['你好', '', '另一个问题']);
  // On iOS the visitor is already a JSON text, so a second `stringify` escapes its quotes. Without
  // the backslashes one expectation fits both systems.
  const visitor = JSON.stringify(chat.mock.calls[0]?.[0]).replaceAll('\\', '');
  expect(visitor).toContain('"tel":"138","name":"小李","getui_cid":"","comment":"排名库"');
  expect(visitor).not.toContain('secret');
  expect(stores.appStore.chatMessageNum).toBe(0);
  // Here the app runs without the chat.
  expect(stores.appStore.clueForm.show).toBe(true);
  // Puts `CONFIG_ONLINE` back too, which would otherwise stay true for the next test.
  jest.restoreAllMocks();
});

test('outside service hours the lead form opens', async () => {
  // The offset fixes the moment, whatever time zone the machine runs in.
  jest.useFakeTimers({ now: Date.parse('2026-03-01T23:00:00+08:00') });

  chat.mockClear();
  await openMeiqia();
  expect(stores.appStore.clueForm.show).toBe(true);
  expect(chat).not.toHaveBeenCalled();
});
