/*
 * Runs page messages through the real receiveMessage into pageActions and openPageActions, with a
 * fake screen and fake records. Answers are collected in replies together with the origin that
 * asked, so a test can check both what was said and to whom. Stores are made anew before each
 * test, which lets a test replace one of them without touching the next.
 */
import { ClickTypes, PageNames } from '#/api/analytics';
import { createStores } from '#/app/createStores';
import { events } from '#/core/state/events';
import { stores } from '#/core/state/stores';
import * as router from '#/navigation/newRouteTo';
import { receiveMessage } from './bridge/receiveMessage';
import { openPageActions, pageActions } from './pageActions';

// Copying succeeds here without the native clipboard, so the clipboard request reaches its success
// message.
jest.mock('expo-clipboard', () => ({ setStringAsync: async () => true }));

const OWN = 'http://localhost:4102';
const OUTSIDE = 'http://localhost:4103';

const replies = jest.fn();
const records = {
  postAnalyticsData: jest.fn(),
  setCurrentRef: jest.fn(),
  analyticsRef: { current: { browse_progress: 0 } },
};
const screen = {
  startUrl: `${OWN}/bridge`,
  goBack: jest.fn(),
  close: jest.fn(),
  stopLoading: jest.fn(),
  changeBar: jest.fn(),
  showTitle: jest.fn(),
  askForPicture: jest.fn(),
  records: records as never,
};

/** What the app answers to a page's message. */
async function ask(message: object | string, origin = OWN) {
  // Text goes out as it is, so that a test can send what is no JSON or no object.
  const text = typeof message === 'string' ? message : JSON.stringify(message);
  await receiveMessage(text, origin, {
    actions: pageActions(screen),
    openActions: openPageActions(screen),
    // The origin is put first among the arguments, which is why expected replies begin with OWN.
    reply: (asker) => (msgType, payload) => replies(asker, msgType, payload),
  });
  return replies.mock.calls;
}

let open: jest.SpyInstance;
beforeEach(() => {
  createStores();
  jest.clearAllMocks();
  // No real navigation happens; the spy only keeps the arguments with which a page's address would
  // have been opened.
  open = jest.spyOn(router, 'newRouteTo').mockImplementation(() => {});
});
afterEach(() => jest.restoreAllMocks());

// The last request repeats the first one from the own origin, which shows that the origin made the
// difference and not the message.
test('pages of others are only asked how they are read', async () => {
  await ask({ route: 'webView-close' }, OUTSIDE);
  await ask({ route: 'dva', type: 'store/appStore/setHomeDot', payload: 3 }, OUTSIDE);
  await ask({ route: 'pageScrollTitle', showTitle: true }, OUTSIDE);
  expect(screen.close).not.toHaveBeenCalled();
  expect(stores.appStore.bottomBarDots.home).toBe(0);
  expect(replies).not.toHaveBeenCalled();
  expect(screen.showTitle).toHaveBeenCalledWith(true);
  await ask({ route: 'webView-close' });
  expect(screen.close).toHaveBeenCalledTimes(1);
});

// The name toString is inherited by every plain object and must not pass for an action. The share
// request lacks its list of channels, so it ends before the share menu opens.
test.each([
  'no JSON',
  '5',
  'null',
  { route: 'toString' },
  { route: 'share' },
  { route: 'linking' },
])('%j ends without an answer', async (message) => {
  expect(await ask(message)).toEqual([]);
  expect(stores.appStore.showShare).toBe(false);
});

describe('a store call', () => {
  const call = (type: string, payload?: unknown) => ask({ route: 'dva', type, payload });

  // A list is spread into the arguments of the operation, while anything else becomes its one
  // argument, even undefined. What follows the method name, here "/more", does not change the call
  // but comes back in the type of the answer.
  test.each([
    ['a list', [1, 2], [1, 2]],
    ['one thing', { id: 1 }, [{ id: 1 }]],
    ['nothing', undefined, [undefined]],
  ])('with %s is answered with its result', async (_, payload, args) => {
    const operation = jest.fn(async () => 'done');
    stores.homeStore = { init: operation } as never;
    expect(await call('store/homeStore/init/more', payload)).toEqual([
      [OWN, 'dvaCallback', { type: 'store/homeStore/init/more', data: 'done' }],
    ]);
    expect(operation.mock.calls).toEqual([args]);
  });

  // Neither an unknown store nor an unknown method may be reached. The login of onePassStore does
  // exist, since the route "login" uses it, but a store call does not get to it, nor to an
  // inherited constructor.
  test.each(['noStore/init', 'onePassStore/login', 'appStore/nothing', 'appStore/constructor'])(
    'of %s is ignored',
    async (name) => {
      expect(await call(`store/${name}`)).toEqual([]);
    },
  );

  test('that throws is not answered', async () => {
    const init = async () => {
      throw new Error('offline');
    };
    stores.homeStore = { init } as never;
    expect(await call('store/homeStore/init')).toEqual([]);
  });
});

// The channels 0 and 10001 are added at the end: [2, 3] becomes [2, 3, 0, 10001]. In [2, 0] the 0
// is there already and is not doubled, and a list with 10001 stays as the page wrote it.
test.each([
  [
    [2, 3],
    [2, 3, 0, 10001],
  ],
  [
    [2, 0],
    [2, 0, 10001],
  ],
  [
    [2, 10001],
    [2, 10001],
  ],
])('sharing to %j offers %j and tells the result', async (shareTypeArr, offered) => {
  await ask({ route: 'share', shareTypeArr, shareTitle: '时间表', pageData: { pageId: 5 } });
  const { showShare, shareParams, pageInfo, shareResultCallback } = stores.appStore;
  expect(showShare).toBe(true);
  expect(shareParams).toMatchObject({ shareTypeArr: offered, shareTitle: '时间表' });
  // The page's own pageId takes the place of the usual page name.
  expect(pageInfo).toEqual({ page: 5, module_name: screen.startUrl });
  // Plays the part of the share menu, which reports the channel and the outcome once the share has
  // ended.
  shareResultCallback?.(2, true);
  expect(replies).toHaveBeenCalledWith(OWN, 'shareMsg', { shareType: 2, shareState: true });
  expect(records.postAnalyticsData).toHaveBeenCalledWith({ button_id: ClickTypes.ShareRt });
});

// An object as the tip gives way to the usual words, and an object as the title is dropped before
// the bar is changed.
test('what is no text is not shown', async () => {
  const toasted = jest.fn();
  const stop = events.on('toast', toasted);
  await ask({ route: 'clipboard', text: 'A', tip: {} });
  stop();
  expect(toasted).toHaveBeenCalledWith(expect.objectContaining({ text: '复制成功' }));
  await ask({ route: 'customNaviParams', title: {}, textColor: 'light' });
  expect(screen.changeBar.mock.lastCall[0]).not.toHaveProperty('title');
});

// The columns are the request, the arguments for newRouteTo (undefined if it is not called) and
// how often the screen closes. The second argument is the reverse of isReplace. Without an address
// the screen closes only when giftBag is set.
test.each([
  [{ url: 'univ?id=5' }, ['univ?id=5', true], 0],
  [{ url: 'univ?id=5', isReplace: true }, ['univ?id=5', false], 0],
  [{ url: 'undefined' }, undefined, 0],
  [{ url: 'tabs', giftBag: 'giftBag' }, undefined, 1],
  [{ url: null, giftBag: 'giftBag' }, undefined, 1],
  [{ url: 'case?id=5', giftBag: 'giftBag' }, ['case?id=5', true], 0],
])('a page opens %j', async (request, opened, closed) => {
  const refreshed = jest.fn();
  const stop = events.on('eventEmitter', refreshed);
  await ask({ route: 'webView', ...request });
  stop();
  expect(open.mock.lastCall).toEqual(opened);
  expect(screen.close).toHaveBeenCalledTimes(closed);
  expect(refreshed).toHaveBeenCalledTimes('giftBag' in request ? 1 : 0);
});

// The null at the end stands where a callback for the result would go, so the page gets no
// shareMsg.
test('a poster is shared from the page without telling it how', async () => {
  const share = jest.fn();
  stores.appStore = { share } as never;
  await ask({ route: 'dva', type: 'posterShare', payload: { sharePosterId: 1 } });
  expect(share).toHaveBeenCalledWith(
    10002,
    { sharePosterId: 1 },
    { page: PageNames.WebViewPage },
    null,
  );
});
