import { runInAction, when } from 'mobx';
import { PageNames } from '#/api/analytics';
import { api } from '#/api/catalogue';
import type { AppStore } from '#/app/AppStore';
import { isHarmonyOsNext } from '#/core/native/harmonyOs';
import { stores } from '#/core/state/stores';
import { toast } from '#/core/toast/toast';
import { cardPath, sourceOfPage } from '#/navigation/share/cardPath';
import { copyLink } from '#/navigation/share/copyLink';
import { nativeShare } from '#/navigation/share/nativeShare';
import { overHttps, sharedPicture } from '#/navigation/share/pictureAddress';
import { recordPageClick } from '#/navigation/share/recordPageClick';
import {
  ShareChannel,
  type SharePageInfo,
  type ShareParams,
  type ShareResult,
} from '#/navigation/share/ShareParams';
import { isCardShare, shareClickOf } from '#/navigation/share/shareClicks';
import { shareDefaults } from './shareDefaults';

/** What is sent, with the app's own words where the page gives none. */
const contentOf = (params: ShareParams) => ({
  text: params.shareText || shareDefaults.text,
  title: params.shareTitle ?? '',
  icon: params.shareIcon || shareDefaults.icon,
  link: params.shareLink || shareDefaults.link,
});

const shareLink = (code: number, params: ShareParams) => {
  const { icon, ...content } = contentOf(params);
  return nativeShare.link(code, { ...content, picture: sharedPicture(icon) });
};

const shareCard = (params: ShareParams, pageInfo: SharePageInfo) => {
  const { icon, ...content } = contentOf(params);
  const userId = stores.userStore.info?.id_guest;
  return nativeShare.card(
    { ...content, picture: sharedPicture(params.shareWxMinIcon || icon) },
    cardPath(params.shareWXMinPath, sourceOfPage(pageInfo.page), userId),
  );
};

const shareWeibo = (params: ShareParams) => {
  const { text, title, icon, link } = contentOf(params);
  return nativeShare.link(ShareChannel.weibo, {
    text: params.shareWbText || title || text,
    picture: params.shareImage || sharedPicture(icon),
    link: params.shareWbText ? '' : link,
    title,
  });
};

const shareXiaohongshu = (params: ShareParams) => {
  const { title, icon } = contentOf(params);
  return nativeShare.xiaohongshu({
    text: params.shareXhsText ?? '',
    picture: overHttps((params.shareImage || icon).replaceAll('file:///', '')),
    title: params.shareXhsTitle || title,
  });
};

/**
 * The server draws the poster; the sheet then shows it with the channels for pictures. Who has closed the sheet
 * or shares something else by then doesn't want it any more.
 */
async function showPoster(store: AppStore, params: ShareParams): Promise<false | undefined> {
  if (params.sharePosterNeedLogin && !stores.userStore.info?.token) {
    void stores.onePassStore.login();
    store.setShareVisible(false);
    return undefined;
  }
  const { shareParams: request, showShare: wasOpen } = store;
  const pageOnShow = () => stores.popupSchedulerStore.currentRoute?.key;
  const page = pageOnShow();
  const isDropped = () =>
    store.shareParams !== request || (wasOpen && !store.showShare) || pageOnShow() !== page;
  toast.loading('获取分享海报中...');
  const stopWatching = when(isDropped, toast.hide);
  const { code, message, data } = await api.getPoster<string>({
    template: params.sharePosterId,
    url: params.sharePosterLink,
    text: params.sharePosterParams,
  });
  stopWatching();
  if (isDropped()) return undefined;
  toast.hide();
  if (code !== 0 || !data) {
    toast.error(`获取分享海报失败:${message}`);
    store.setShareVisible(false);
    return false;
  }
  runInAction(() => {
    store.shareModal = 'poster';
    store.shareImage = data;
    store.shareParams = {
      ...request,
      shareTypeArr: params.sharePosterTypeArr ?? request.shareTypeArr,
    };
    store.setShareVisible(true);
  });
  return undefined;
}

/** Only sharing apps that HarmonyOS NEXT lacks are refused. */
const UNSUPPORTED: Record<number, string> = {
  [ShareChannel.xiaohongshu]: '小红书分享功能不支持鸿蒙系统',
  [ShareChannel.weibo]: '微博分享功能不支持鸿蒙系统',
};

function send(code: number, params: ShareParams, pageInfo: SharePageInfo): Promise<boolean> {
  const isCard =
    code === ShareChannel.miniProgram ||
    isCardShare(code, params, stores.pushStore.minProgramShare);
  if (isCard && !isHarmonyOsNext) return shareCard(params, pageInfo);
  if (code === ShareChannel.xiaohongshu) return shareXiaohongshu(params);
  return code === ShareChannel.weibo ? shareWeibo(params) : shareLink(code, params);
}

/**
 * One share to one channel. Answers whether it went out; nothing when a login, a poster or an
 * unsupported system came in between.
 */
export async function share(
  store: AppStore,
  code: number,
  params: ShareParams,
  pageInfo: SharePageInfo,
  resultCallback: ShareResult | null,
): Promise<boolean | undefined> {
  if (code !== ShareChannel.poster) store.setShareVisible(false);
  store.pageInfo = pageInfo;
  store.shareResultCallback = resultCallback;
  const isCard = isCardShare(code, params, stores.pushStore.minProgramShare);
  store.postShareClickMsg(isCard ? ShareChannel.miniProgram : code);

  const tell = (succeeded: boolean) => resultCallback?.(code, succeeded);
  if (code === ShareChannel.copyLink) {
    const copied = await copyLink(contentOf(params).link);
    tell(copied);
    return copied;
  }
  if (code === ShareChannel.poster) return showPoster(store, params);
  const refusal = isHarmonyOsNext ? UNSUPPORTED[code] : undefined;
  if (refusal) {
    toast.error(refusal);
    return undefined;
  }

  const succeeded = await send(code, params, pageInfo);
  tell(succeeded);
  if (!succeeded) {
    toast.error('分享失败！');
    return false;
  }
  void store.shareSuccess(pageInfo, code);
  if (code === ShareChannel.moments && pageInfo.page === PageNames.Article) {
    stores.pushStore.markDailyShareDone();
  }
  return true;
}

/** Shares the sheet's picture: no reward, and nobody is told. */
export async function shareImg(store: AppStore, code: number, imageUri: string): Promise<boolean> {
  store.postShareClickMsg(code);
  store.setShareVisible(false);
  const succeeded = await nativeShare.picture(code, imageUri);
  if (succeeded) toast.text('分享成功');
  else toast.error('分享失败');
  return succeeded;
}

export const postShareClickMsg = ({ pageInfo }: AppStore, code: number): void =>
  recordPageClick(pageInfo, shareClickOf(code));
