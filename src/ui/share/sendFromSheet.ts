import { PageNames } from '#/api/analytics';
import { contentUrl } from '#/core/addresses/contentUrl';
import { stores } from '#/core/state/stores';
import { toast } from '#/core/toast/toast';
import { cardPath, sourceOfCollectType } from '#/navigation/share/cardPath';
import { nativeShare } from '#/navigation/share/nativeShare';
import { sharedPicture } from '#/navigation/share/pictureAddress';
import { ShareChannel, type ShareParams } from '#/navigation/share/ShareParams';
import { isCardShare } from '#/navigation/share/shareClicks';
import { rewardShare } from '#/navigation/share/shareReward';
import { CollectionType } from '../detail/CollectionType';

/** Shares what a screen's own sheet offers, and says how it went. */
export async function sendFromSheet(
  channel: number,
  params: ShareParams,
  getCardPicture?: () => Promise<string | null | undefined>,
): Promise<void> {
  const { shareText = '', shareTitle = '', shareLink = '', shareCollectType } = params;
  const icon = params.shareIcon ?? contentUrl('orv-app/share-logo.png');
  const content = {
    text: shareText,
    title: shareTitle,
    link: shareLink,
    picture: sharedPicture(icon.replace(/\?.*/s, '')),
  };

  const isCard = isCardShare(channel, params, stores.pushStore.minProgramShare);
  const picture = isCard ? await getCardPicture?.() : undefined;
  const succeeded = isCard
    ? await nativeShare.card(
        { ...content, picture: picture || content.picture },
        cardPath(
          params.shareWXMinPath,
          sourceOfCollectType(shareCollectType),
          stores.userStore.info?.id_guest,
        ),
      )
    : await nativeShare.link(channel, content);

  if (!succeeded) {
    toast.error('分享失败！');
    return;
  }
  // Here only articles earn points, and only in 朋友圈.
  const earns = channel === ShareChannel.moments && shareCollectType === CollectionType.文章;
  const page = earns ? { page: PageNames.Article, f_related_id: params.shareCollectId } : {};
  await rewardShare(page, channel);
}
