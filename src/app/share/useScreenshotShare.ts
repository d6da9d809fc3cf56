import { reaction } from 'mobx';
import { useEffect } from 'react';
import { Dimensions } from 'react-native';
import { api } from '#/api/catalogue';
import { type CaptureTarget, captureView } from '#/core/device/captureView';
import { captureWholeScreen } from '#/core/device/captureWholeScreen';
import { HEIGHT, IS_IOS, WIDTH } from '#/core/device/layout';
import { onScreenshot } from '#/core/native/onScreenshot';
import { globals, IS_DEBUG } from '#/core/settings/globals';
import { getActiveRoute } from '#/core/state/activeRoute';
import { events } from '#/core/state/events';
import { stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';
import { toast } from '#/core/toast/toast';
import { RootNavigation } from '#/navigation/RootNavigation';
import { isShareable, screenshotScene } from './screenshotScene';

/** One press may be announced several times. */
const BURST = 600;

/** A layer over the page would be in the picture, and the sheet would open over it. */
function isCovered(): boolean {
  const covered = globals.SHOW_MODAL || stores.popupSchedulerStore.activePopup !== null;
  if (covered && IS_DEBUG()) toast.text('全局弹窗状态未关闭,禁止截图弹窗');
  return covered;
}

const capture = (page: CaptureTarget) => {
  if (IS_IOS) return captureView(page, { width: WIDTH, height: HEIGHT });
  const { width, height, scale } = Dimensions.get('window');
  return captureWholeScreen({ width: width * scale, height: height * scale });
};

/** The system may reuse a file's name, so the time sets its pictures apart. Browsers have no files. */
const pictureAddress = (file: string) =>
  file.startsWith('data:') ? file : `file://${file.replace('file://', '')}?t=${clock.now()}`;

async function offerShare(page: CaptureTarget) {
  const { appStore, userStore } = stores;
  if (appStore.appState !== 'active' || isCovered()) return;
  events.emit('screenshot');

  const route = getActiveRoute(RootNavigation.getRootState());
  const file = await capture(page);
  if (!file || !route || !isShareable(route.name)) return;
  const { scene, page: wxPage } = screenshotScene(route, userStore.info?.id_guest);
  if (isCovered()) return;

  const { code, message, data } = await api.getQrCode<string>(wxPage, scene);
  if (code !== 0 || !data) {
    if (IS_DEBUG()) toast.text(message);
    return;
  }
  // The code may come late: the sheet belongs to the page that is in the picture.
  if (getActiveRoute(RootNavigation.getRootState())?.key !== route.key || isCovered()) return;
  const { pageId, id } = route.params ?? {};
  appStore.openShareModal(pictureAddress(file), `data:image/jpeg;base64,${data}`, {
    page: Number(pageId) || undefined,
    related_id: id as number | string | undefined,
  });
}

/** Who takes a screenshot of a page worth sharing is offered to share it, with the page's code. */
export function useScreenshotShare(page: CaptureTarget) {
  useEffect(() => {
    let last = Number.NEGATIVE_INFINITY;
    const offer = () => {
      const now = clock.now();
      if (now - last < BURST) return;
      last = now;
      void offerShare(page);
    };

    let stop = () => {};
    const stopWatching = reaction(
      () => stores.appStore.deviceId !== 'unknown' && Boolean(stores.userStore.info?.token),
      (listens) => {
        stop();
        stop = listens ? onScreenshot(offer) : () => {};
      },
      { fireImmediately: true },
    );
    return () => {
      stopWatching();
      stop();
    };
  }, [page]);
}
