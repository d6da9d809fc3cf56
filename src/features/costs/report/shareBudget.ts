/*
 * Sends the given link to WeChat with a fixed text, title and logo, waits for the native share's
 * answer and tells the user in a toast whether it went through.
 */
import { contentUrl } from '#/core/addresses/contentUrl';
import { toast } from '#/core/toast/toast';
import { nativeShare } from '#/navigation/share/nativeShare';
import { sharedPicture } from '#/navigation/share/pictureAddress';
import { ShareChannel } from '#/navigation/share/ShareParams';

/** Straight into a WeChat chat, without the share sheet. */
export async function shareBudget(link: string) {
  const isShared = await nativeShare.link(ShareChannel.wechat, {
    text: '你的梦校要花多少？来算算 →',
    picture: sharedPicture(contentUrl('orv-app/share-logo.png')),
    link,
    title: '我刚算了一下我的留学所需费用',
  });
  if (isShared) toast.text('分享成功！');
  else toast.error('分享失败！');
}
