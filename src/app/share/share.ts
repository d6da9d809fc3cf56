import { runInAction } from 'mobx';
import { EventTypes, PageNames, sendAnylysisData } from '#/api/analytics';
import { api } from '#/api/catalogue';
import type { AppStore } from '#/app/AppStore';
import { clock } from '#/core/clock';
import { copyText } from '#/core/copyText';
import { globals } from '#/core/globals';
import { isHarmonyOsNext } from '#/core/native/harmonyOs';
import { RedBookShareModule, UMShareModule } from '#/core/native/modules';
import { IS_IOS } from '#/core/platform';
import { stores } from '#/core/stores';
import { toast } from '#/core/toast';
import { cardPath, sourceOfPage } from '#/navigation/share/cardPath';
import { overHttps, sharedPicture } from '#/navigation/share/pictureAddress';
import {
  ShareChannel,
  type SharePageInfo,
  type ShareParams,
  type ShareResult,
} from '#/navigation/share/ShareParams';
import { isCardShare, shareClickOf } from '#/navigation/share/shareClicks';
import { rewardShare } from '#/navigation/share/shareReward';
import { shareDefaults } from './shareDefaults';

/** The native modules' success. */
const SHARED = 200;
/** The sheet leaves first, so that its going doesn't hide the message. */
const COPY_TOAST_DELAY = 300;

/** What is sent, with the app's own words where the page gives none. */
const contentOf = (params: ShareParams) => ({
  text: params.shareText || shareDefaults.text,
  title: params.shareTitle ?? '',
  icon: params.shareIcon || shareDefaults.icon,
  link: params.shareLink || shareDefaults.link,
});

/** Waits for a module's callback and answers whether it has shared. */
const succeeds = (call: (answer: (code: number) => void) => void) =>
  new Promise<boolean>((resolve) => call((code) => resolve(code === SHARED)));

const shareLink = (code: number, params: ShareParams) => {
  const { text, title, icon, link } = contentOf(params);
  return succeeds((answer) =>
    UMShareModule.share(text, sharedPicture(icon), link, title, code, answer),
  );
};

const shareCard = (params: ShareParams, pageInfo: SharePageInfo) => {
  const { text, title, icon, link } = contentOf(params);
  const picture = sharedPicture(params.shareWxMinIcon || icon);
  const userId = stores.userStore.info?.id_guest;
  const path = cardPath(params.shareWXMinPath, sourceOfPage(pageInfo.page), userId);
  const { wechat } = ShareChannel;
  return succeeds((answer) =>
    UMShareModule.shareWX(
      text,
      picture,
      link,
      title,
      wechat,
      globals.SHARE_WX_USERNAME,
      path,
      answer,
    ),
  );
};

const shareWeibo = (params: ShareParams) => {
  const { text, title, icon, link } = contentOf(params);
  return succeeds((answer) =>
    UMShareModule.share(
      params.shareWbText || title || text,
      params.shareImage || sharedPicture(icon),
      params.shareWbText ? '' : link,
      title,
      ShareChannel.weibo,
      answer,
    ),
  );
};

const shareXiaohongshu = (params: ShareParams) => {
  const { title, icon } = contentOf(params);
  const picture = overHttps((params.shareImage || icon).replaceAll('file:///', ''));
  return succeeds((answer) =>
    RedBookShareModule.shareRedBook(
      params.shareXhsText ?? '',
      picture,
      '',
      '',
      params.shareXhsTitle || title,
      answer,
    ),
  );
};

/** The server draws the poster; the sheet then shows it with the channels for pictures. */
async function showPoster(store: AppStore, params: ShareParams): Promise<false | undefined> {
  if (params.sharePosterNeedLogin && !stores.userStore.info?.token) {
    void stores.onePassStore.login();
    store.setShareVisible(false);
    return undefined;
  }
  toast.loading('获取分享海报中...');
  const { code, message, data } = await api.getPoster<string>({
    template: params.sharePosterId,
    url: params.sharePosterLink,
    text: params.sharePosterParams,
  });
  toast.hide();
  if (code !== 0) {
    toast.error(`获取分享海报失败:${message}`);
    store.setShareVisible(false);
    return false;
  }
  runInAction(() => {
    store.shareModal = 'poster';
    store.shareImage = data;
    const { shareTypeArr } = store.shareParams;
    store.shareParams = {
      ...store.shareParams,
      shareTypeArr: params.sharePosterTypeArr ?? shareTypeArr,
    };
    store.setShareVisible(true);
  });
  return undefined;
}

async function copyLink(link: string, tell: (succeeded: boolean) => void): Promise<boolean> {
  const copied = await copyText(link);
  tell(copied);
  if (copied) clock.after(COPY_TOAST_DELAY, () => toast.text('复制成功'));
  else toast.error('分享失败！');
  return copied;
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
  if (code === ShareChannel.copyLink) return copyLink(contentOf(params).link, tell);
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
  const succeeded = await succeeds((answer) =>
    IS_IOS
      ? UMShareModule.shareImg(imageUri, code, answer)
      : UMShareModule.share('', imageUri, '', '', code, answer),
  );
  if (succeeded) toast.text('分享成功');
  else toast.error('分享失败');
  return succeeded;
}

export const shareSuccess = (
  _store: AppStore,
  pageInfo: SharePageInfo,
  code: number,
): Promise<void> => rewardShare(pageInfo, code);

export function postShareClickMsg({ pageInfo }: AppStore, code: number): void {
  const { page } = pageInfo;
  if (!page) return;
  void sendAnylysisData({
    ...pageInfo,
    page,
    type: EventTypes.ButtonEvent,
    button_id: shareClickOf(code),
  });
}
