import * as Clipboard from 'expo-clipboard';
import { PageNames } from '#/api/analytics/ids';
import { post } from '#/api/client/post';
import { createStores } from '#/app/createStores';
import { IS_IOS } from '#/core/device/platform';
import { UMShareModule } from '#/core/native/modules';
import { events } from '#/core/state/events';
import { stores } from '#/core/state/stores';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));
jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn(async () => true) }));

const UNIVERSITY = { page: PageNames.NewUniv, f_related_id: 3 };
const toasts: string[] = [];
events.on('toast', ({ text }) => toasts.push(text));

/** The native side's answer to every kind of share; the arguments before the callback are kept. */
function nativeAnswers(code: number) {
  const calls: Record<string, unknown[]> = {};
  for (const name of ['share', 'shareWX', 'shareImg'] as const) {
    jest.spyOn(UMShareModule, name).mockImplementation((...args: unknown[]) => {
      calls[name] = args.slice(0, -1);
      (args.at(-1) as (code: number) => void)(code);
    });
  }
  return calls;
}

const rewards = () =>
  jest
    .mocked(post)
    .mock.calls.flatMap(([path, fields]) => (path === 'info/shareintegral' ? [fields] : []));

beforeEach(() => {
  createStores();
  toasts.length = 0;
  jest
    .mocked(post)
    .mockReset()
    .mockResolvedValue({ code: 0, message: '', data: { msg: '积分 +5' } });
});

test('WeChat gets a card where the server allows it, with its origin and who shared', async () => {
  const params = {
    shareWXMinPath: '/subCollege/univ/detail?id_univ=3',
    shareIcon: 'http://a/图.png',
  };
  stores.userStore.info = { id_guest: 7, token: 't' };
  const calls = nativeAnswers(200);
  expect(await stores.appStore.share(2, params, UNIVERSITY)).toBe(true);
  expect(calls.shareWX).toBeUndefined();

  stores.pushStore.minProgramShare = true;
  const heard = jest.fn();
  expect(await stores.appStore.share(2, params, UNIVERSITY, heard)).toBe(true);
  expect(calls.shareWX?.[1]).toBe(`https://a/${encodeURI('图')}.png`);
  expect(calls.shareWX?.[6]).toBe('/subCollege/univ/detail?id_univ=3&from=app&t=10900089999&u=7');
  expect(heard).toHaveBeenCalledWith(2, true);
  await Promise.resolve();
  expect(rewards()).toEqual(Array(2).fill({ collectId: 3, collectType: 1, shareType: 2 }));
  expect(toasts).toEqual(['积分 +5', '积分 +5']);
});

test('a failed share says so, earns nothing and frees the sheet', async () => {
  nativeAnswers(-1);
  const { appStore, popupSchedulerStore } = stores;
  appStore.showShareMenu({}, UNIVERSITY);
  expect(popupSchedulerStore.blockers).toEqual(['modal:global-share-image-modal', 'share']);
  const heard = jest.fn();
  expect(await appStore.share(1, { shareWbText: '微博' }, UNIVERSITY, heard)).toBe(false);
  expect([heard.mock.lastCall, toasts, rewards()]).toEqual([[1, false], ['分享失败！'], []]);
  expect(appStore.showShare).toBe(false);
  // The sheet's own view frees the second one when it has left.
  expect(popupSchedulerStore.blockers).toEqual(['share']);
});

test('a picture goes out the way each system takes it', async () => {
  const calls = nativeAnswers(200);
  expect(await stores.appStore.shareImg(3, 'file:///a.png')).toBe(true);
  expect(IS_IOS ? calls.shareImg : calls.share).toEqual(
    IS_IOS ? ['file:///a.png', 3] : ['', 'file:///a.png', '', '', 3],
  );
});

test('a refused clipboard is a failed share', async () => {
  jest.mocked(Clipboard.setStringAsync).mockRejectedValueOnce(new Error('denied'));
  const heard = jest.fn();
  expect(await stores.appStore.share(10001, { shareLink: 'x' }, {}, heard)).toBe(false);
  expect([heard.mock.lastCall, toasts]).toEqual([[10001, false], ['分享失败！']]);
});

test('a poster takes the sheet over; one that needs a login leads there instead', async () => {
  const { appStore, onePassStore } = stores;
  const login = jest.spyOn(onePassStore, 'login').mockResolvedValue();
  appStore.showShareMenu({ shareTypeArr: [2, 10002] });
  jest.mocked(post).mockResolvedValueOnce({ code: 0, message: '', data: 'https://a/poster.png' });
  await appStore.share(10002, { sharePosterTypeArr: [2, 3] });
  expect(appStore).toMatchObject({
    showShare: true,
    shareModal: 'poster',
    shareImage: 'https://a/poster.png',
    shareParams: { shareTypeArr: [2, 3] },
  });
  expect(login).not.toHaveBeenCalled();

  const poster = appStore.share(10002);
  appStore.onCloseShare();
  await poster;
  expect(appStore.showShare).toBe(false);

  await appStore.share(10002, { sharePosterNeedLogin: true });
  expect(login).toHaveBeenCalled();
  expect(appStore.showShare).toBe(false);
});
