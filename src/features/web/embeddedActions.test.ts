/*
 * Sends messages through the real receiveMessage into embeddedActions, with a fake screen around
 * them and fresh stores before each test. It checks which messages count as failures and when the
 * dot of a tab changes.
 */
import { createStores } from '#/app/createStores';
import { stores } from '#/core/state/stores';
import { receiveMessage } from './bridge/receiveMessage';
import { embeddedActions } from './embeddedActions';

const OWN = 'http://localhost:4102';
const OUTSIDE = 'http://localhost:4103';

const reply = jest.fn();
const onFailure = jest.fn();
const screen = {
  close: jest.fn(),
  stopLoading: jest.fn(),
  changeHeader: jest.fn(),
  share: jest.fn(),
  askForPicture: jest.fn(),
};

const ask = (message: object | string, origin = OWN) =>
  receiveMessage(typeof message === 'string' ? message : JSON.stringify(message), origin, {
    actions: embeddedActions(screen),
    reply: () => reply,
    onFailure,
  });

beforeEach(() => {
  createStores();
  jest.clearAllMocks();
});

// Each message is sent twice, first from the other origin and then from the own one, so the single
// failure counted at the end belongs to the second sending. The linking request lacks its url, the
// dva request its number of dots.
test.each([
  'no JSON',
  { route: 'webView' },
  { route: 'linking' },
  { route: 'dva', type: 'app/setBottomBarDots' },
])('%j of the service is a failure, of others it is nothing', async (message) => {
  await ask(message, OUTSIDE);
  expect(onFailure).not.toHaveBeenCalled();
  await ask(message);
  expect(onFailure).toHaveBeenCalledTimes(1);
});

test('the dot of a tab can only go down', async () => {
  const setDots = (course: number) =>
    ask({ route: 'dva', type: 'app/setBottomBarDots', payload: { course } });
  stores.appStore.bottomBarDots = { home: 0, apply: 0, course: 2, me: 0 };
  await setDots(5);
  expect(stores.appStore.bottomBarDots.course).toBe(2);
  await setDots(0);
  expect(stores.appStore.bottomBarDots.course).toBe(0);
});
