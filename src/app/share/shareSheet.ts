import type { AppStore } from '#/app/AppStore';
import { stores } from '#/core/state/stores';
import {
  ShareChannel,
  type SharePageInfo,
  type ShareParams,
  type ShareResult,
} from '#/navigation/share/ShareParams';
import { shareDefaults } from './shareDefaults';

const { savePicture, wechat, moments, weibo, qq, copyLink } = ShareChannel;

/** Opens the sheet with a picture of the page and the page's code. */
export function openShareModal(
  store: AppStore,
  shareImage: string,
  shareCodeImage: string | undefined,
  pageInfo: SharePageInfo,
): void {
  if (store.showShare) return;
  store.pageInfo = pageInfo;
  store.shareParams = { shareTypeArr: [savePicture, wechat, moments, weibo, qq] };
  store.shareModal = 'image';
  store.shareImage = shareImage;
  store.shareCodeImage = shareCodeImage ?? shareDefaults.codeImage;
  store.setShareVisible(true);
}

/** Opens the sheet with the channels of a request; one that is open takes the new request over. */
export function showShareMenu(
  store: AppStore,
  params: ShareParams,
  pageInfo: SharePageInfo,
  resultCallback: ShareResult | undefined,
): void {
  store.pageInfo = pageInfo;
  store.shareModal = 'link';
  store.shareResultCallback = resultCallback ?? null;
  store.shareParams = {
    shareTitle: shareDefaults.text,
    shareText: shareDefaults.text,
    shareIcon: shareDefaults.icon,
    shareLink: shareDefaults.link,
    ...params,
    shareTypeArr: params.shareTypeArr ?? [wechat, moments, qq, weibo, copyLink],
  };
  if (params.sharePosterNeedLogin && !stores.userStore.info?.token) {
    void stores.onePassStore.login();
    return;
  }
  store.setShareVisible(true);
}
