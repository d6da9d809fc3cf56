import { act, fireEvent, render, screen } from '@testing-library/react-native';
import * as Clipboard from 'expo-clipboard';
import { createRef } from 'react';
import { ClickTypes, PageNames, sendAnylysisData } from '#/api/analytics';
import { post } from '#/api/client/post';
import { createStores } from '#/app/createStores';
import { IS_IOS } from '#/core/device/platform';
import { events } from '#/core/state/events';
import { getGlobalModalLockNames } from '#/core/state/modalLocks';
import { stores } from '#/core/state/stores';
import { nativeShare } from '#/navigation/share/nativeShare';
import type { ShareParams } from '#/navigation/share/ShareParams';
import { wait } from '#test/steps';
import { OverlayHost } from '../layers/OverlayHost';
import { shownLayers } from '../layers/shownLayers';
import { PosterModal, ShareModal } from '.';
import type { ShareModalHandle } from './ShareModal';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));
jest.mock('#/api/analytics/sendAnylysisData', () => ({ sendAnylysisData: jest.fn() }));
jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn(async () => true) }));

const toasts: string[] = [];
events.on('toast', ({ text }) => toasts.push(text));
const sendLink = jest.spyOn(nativeShare, 'link');
const sendCard = jest.spyOn(nativeShare, 'card');
const openPosterModal = jest.fn();

const press = (name: string) =>
  act(async () => void fireEvent.press(screen.getByRole('button', { name })));

function open(shareOption: ShareParams, getWxSharePicture?: () => Promise<string | null>) {
  const sheet = createRef<ShareModalHandle>();
  render(
    <>
      <ShareModal
        ref={sheet}
        shareOption={shareOption}
        pageData={{ pageId: PageNames.BrowsingHistory, f_related_id: 3 }}
        openPosterModal={openPosterModal}
        getWxSharePicture={getWxSharePicture}
      />
      <OverlayHost />
    </>,
  );
  act(() => sheet.current?.open());
  expect(getGlobalModalLockNames()).toEqual(['legacy-share-modal']);
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  toasts.length = 0;
  createStores();
  shownLayers.clear();
  stores.userStore.info = { id_guest: 7, token: 't' };
  stores.pushStore.minProgramShare = true;
  jest.mocked(post).mockResolvedValue({ code: 0, message: '', data: { msg: '积分 +5' } });
});
afterEach(() => jest.useRealTimers());

test.each([
  ['QQ', {}, true, ClickTypes.ShareQq, '分享成功！'],
  ['微博', {}, false, ClickTypes.ShareWb, '分享失败！'],
  ['朋友圈', { shareCollectType: 1 }, true, ClickTypes.ShareWxPyq, '分享成功！'],
  ['朋友圈', { shareCollectType: 7, shareCollectId: 3 }, true, ClickTypes.ShareWxPyq, '积分 +5'],
])('%s with %j, shared: %s', async (channel, params, succeeds, button_id, toast) => {
  sendLink.mockResolvedValue(succeeds);
  open({ ...params, shareIcon: 'http://a/图.png?size=1', shareTypeArr: [0, 1, 3] });
  await press(channel);
  expect(getGlobalModalLockNames()).toEqual([]);
  expect(sendLink.mock.lastCall?.[1].picture).toBe(`https://a/${encodeURI('图')}.png`);
  expect(sendAnylysisData).toHaveBeenCalledWith(
    expect.objectContaining({ page: PageNames.BrowsingHistory, f_related_id: 3, button_id }),
  );
  expect(toasts).toEqual([toast]);
});

test.each([
  ['file:///card.png', 'file:///card.png'],
  [null, 'https://a/b.png'],
])('a mini-program card with the picture %s', async (picture, sent) => {
  sendCard.mockResolvedValue(true);
  const shareWXMinPath = '/pages/x?id=1';
  open({ shareWXMinPath, shareCollectType: 2, shareIcon: 'http://a/b.png' }, async () => picture);
  await press('微信');
  expect(sendCard.mock.lastCall).toEqual([
    expect.objectContaining({ picture: sent }),
    '/pages/x?id=1&from=app&t=10900099999&u=7',
  ]);
});

test('links are copied in a form that stays usable; an empty one is no success', async () => {
  open({ shareLink: 'https://a/文章?id=1' });
  await press('复制链接');
  await wait(300);
  expect(Clipboard.setStringAsync).toHaveBeenCalledWith(`https://a/${encodeURI('文章')}?id=1`);
  open({});
  await press('复制链接');
  expect(toasts).toEqual(['复制成功', '分享失败！']);
});

test('a poster comes when the sheet has gone; a guest may have to log in first', async () => {
  const params = { shareTypeArr: [10002], sharePosterNeedLogin: true };
  open(params);
  await press('分享海报');
  expect(openPosterModal).not.toHaveBeenCalled();
  await wait(300);
  expect(openPosterModal).toHaveBeenCalledTimes(1);

  const login = jest.spyOn(stores.onePassStore, 'login').mockResolvedValue();
  stores.userStore.info = null;
  screen.unmount();
  open(params);
  await press('分享海报');
  await wait(300);
  expect([login.mock.calls.length, openPosterModal.mock.calls.length]).toEqual([1, 1]);
});

test('a poster that the screen brings goes out as a picture, and its sheet stays', async () => {
  const onClose = jest.fn();
  const sendPicture = jest.spyOn(nativeShare, 'picture').mockResolvedValue(false);
  const poster = (postImgUrl: string) => (
    <>
      <PosterModal visible postImgUrl={postImgUrl} onClose={onClose} />
      <OverlayHost />
    </>
  );
  render(poster(''));
  expect(screen.getByText('正在为您生成海报')).toBeOnTheScreen();
  screen.rerender(poster('https://a/poster.png'));
  await press('朋友圈');
  expect(sendPicture).toHaveBeenCalledWith(3, 'https://a/poster.png');
  expect(toasts).toEqual([IS_IOS ? '分享失败' : '分享取消']);
  expect(onClose).not.toHaveBeenCalled();
  await press('取消');
  expect(onClose).toHaveBeenCalledTimes(1);
});
