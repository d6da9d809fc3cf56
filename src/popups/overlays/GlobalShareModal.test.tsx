/*
 * Opens the share sheet through the app store, as a link or as a screenshot, and follows it to its
 * end: sent, saved, failed or closed. The real stores and layer host run, while the network, the
 * view capture, the album and the click reports are mocked. Tests read the sheet through its
 * button labels and the recorded clicks, and `wait` must stand between two taps on the same sheet.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { ClickTypes, PageNames, sendAnylysisData } from '#/api/analytics';
import { post } from '#/api/client/post';
import { createStores } from '#/app/createStores';
import { captureView } from '#/core/device/captureView';
import { saveImageToAlbum } from '#/core/native/saveImageToAlbum';
import { stores } from '#/core/state/stores';
import { nativeShare } from '#/navigation/share/nativeShare';
import { OverlayHost } from '#/ui/layers/OverlayHost';
import { shownLayers } from '#/ui/layers/shownLayers';
import { GlobalShareModal } from './GlobalShareModal';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));
jest.mock('#/api/analytics/sendAnylysisData', () => ({ sendAnylysisData: jest.fn() }));
jest.mock('#/core/native/saveImageToAlbum', () => ({ saveImageToAlbum: jest.fn() }));
jest.mock('#/core/device/captureView', () => ({ captureView: jest.fn() }));

const ARTICLE = { page: PageNames.Article, f_related_id: 3 };
const POSTER = 'https://a/poster.png';

/**
 * The async `act` also lets the promises behind a tap settle, such as the poster's request, before
 * the test goes on.
 */
const press = (name: string) =>
  act(async () => void fireEvent.press(screen.getByRole('button', { name })));
/** Until the sheet has gone, or takes the next tap. */
const wait = () => act(() => jest.advanceTimersByTimeAsync(600));
/**
 * The close button is left out, so the list holds just what the sheet offers, in order.
 */
const channels = () =>
  screen
    .getAllByRole('button')
    .map((button) => button.props.accessibilityLabel)
    .filter((name) => name !== '关闭');
const clicks = () => jest.mocked(sendAnylysisData).mock.calls.map(([{ button_id }]) => button_id);

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  createStores();
  // The set is shared by the whole module and would otherwise carry layers over from the test
  // before.
  shownLayers.clear();
  render(
    <>
      <GlobalShareModal />
      <OverlayHost />
    </>,
  );
});
afterEach(() => jest.useRealTimers());

test('a link turns into its poster in the same sheet, which holds pop-ups back until it has gone', async () => {
  const { appStore, popupSchedulerStore } = stores;
  jest.mocked(post).mockResolvedValue({ code: 0, message: '', data: POSTER });
  act(() => appStore.showShareMenu({ shareTypeArr: [10001, 1, 2, 9, 10002] }, ARTICLE));
  expect(channels()).toEqual(['分享海报', '微信', '微博', '复制链接']);
  expect(screen.UNSAFE_queryByType(Image)).toBeNull();

  await press('分享海报');
  // The poster keeps the apps that the link was offered with. The poster button and "复制链接" have
  // gone.
  expect(channels()).toEqual(['微信', '微博']);
  expect(screen.UNSAFE_getByType(Image).props.source).toMatchObject({ uri: POSTER });

  await wait();
  // Spied on after the poster has come, so the call checked below can only be the picture's.
  const sendPicture = jest.spyOn(nativeShare, 'picture').mockResolvedValue(true);
  await press('微信');
  expect(sendPicture).toHaveBeenCalledWith(2, POSTER);
  // Sending has begun the sheet's way out, but pop-ups stay held back until the wait below is
  // over.
  expect(popupSchedulerStore.blockers).toEqual(['share']);
  await wait();
  expect(popupSchedulerStore.blockers).toEqual([]);
  expect(clicks()).toEqual([ClickTypes.SharePoster, ClickTypes.ShareWx]);
});

test('a screenshot is shared as it shows, with its code', async () => {
  const { appStore } = stores;
  act(() => appStore.openShareModal('file:///screen.png', undefined, ARTICLE));
  expect(channels()).toEqual(['保存图片', '微信', '朋友圈', 'QQ', '微博']);

  // A capture that gives null leaves the sheet open, and the student can try again.
  jest.mocked(captureView).mockResolvedValue(null);
  await press('保存图片');
  expect(appStore.showShare).toBe(true);
  await wait();
  jest.mocked(captureView).mockResolvedValue('file:///shown.png');
  await press('保存图片');
  // What is saved is the capture of the sheet's view, "shown.png", not the "screen.png" that was
  // passed in.
  expect(saveImageToAlbum).toHaveBeenCalledWith('file:///shown.png');
  // One click for two taps: the attempt that failed isn't counted.
  expect([appStore.showShare, clicks()]).toEqual([false, [ClickTypes.SaveImage]]);
});

test('a picture that does not load closes the sheet; students who close it are counted', async () => {
  const { appStore } = stores;
  act(() => appStore.openShareModal('file:///gone.png', undefined, ARTICLE));
  act(() => screen.UNSAFE_getAllByType(Image)[0]?.props.onError());
  // The sheet closed by itself, so no `CloseShare` is recorded. That click is kept for the
  // student's own tap on "关闭" below.
  expect([appStore.showShare, clicks()]).toEqual([false, []]);
  await wait();
  act(() => appStore.showShareMenu({}, ARTICLE));
  await press('关闭');
  expect([appStore.showShare, clicks()]).toEqual([false, [ClickTypes.CloseShare]]);
});

test('sharing an article to 朋友圈 earns points, once a day', () => {
  const { appStore, pushStore } = stores;
  act(() => {
    // The points are a string from the push store, and the sheet puts a plus sign before them.
    pushStore.shareCore = '5';
    appStore.showShareMenu({}, ARTICLE);
  });
  expect(screen.getByText('+5')).toBeOnTheScreen();
  // Marking the day's share takes the points off the open sheet at once.
  act(() => pushStore.markDailyShareDone());
  expect(screen.queryByText('+5')).toBeNull();
});
