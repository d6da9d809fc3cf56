import { observer } from 'mobx-react-lite';
import { type Ref, useImperativeHandle } from 'react';
import { EventTypes, type PageFields, postClick } from '#/api/analytics';
import { escapeAddress } from '#/core/addresses/escapeAddress';
import { stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';
import { copyLink } from '#/navigation/share/copyLink';
import { ShareChannel, type ShareParams } from '#/navigation/share/ShareParams';
import { shareClickOf } from '#/navigation/share/shareClicks';
import { CollectionType } from '../detail/CollectionType';
import { Layer } from '../layers/Layer';
import { useLayer } from '../layers/useLayer';
import { useModalLock } from '../layers/useModalLock';
import { ChannelPanel } from './ChannelPanel';
import { channelOrders } from './channelOrders';
import { sendFromSheet } from './sendFromSheet';

export type ShareModalHandle = { open(): void; close(): void };

type Props = {
  ref: Ref<ShareModalHandle>;
  shareOption: ShareParams;
  /** The page in the records of what is chosen; without `pageId` there are none. */
  pageData?: PageFields & { pageId?: number };
  /** Shows the poster that the screen has drawn. */
  openPosterModal?: () => void;
  /** The picture of a mini-program card, in place of the icon. */
  getWxSharePicture?: () => Promise<string | null | undefined>;
};

const { wechat, moments, weibo, copyLink: link, poster } = ShareChannel;
const USUAL = [wechat, moments, weibo, link];

/** The poster's sheet comes when this one has left. */
const POSTER_DELAY = 300;

/** The share sheet of a single screen, which shares by itself. Most screens use `appStore.showShareMenu`. */
export const ShareModal = observer(function ShareModal({
  ref,
  shareOption,
  pageData,
  openPosterModal = () => {},
  getWxSharePicture,
}: Props) {
  const { isOpen, open, close } = useLayer();
  useModalLock('legacy-share-modal', isOpen);
  useImperativeHandle(ref, () => ({ open: () => open(), close }), [open, close]);

  const { shareTypeArr = USUAL, shareLink = '', shareCollectType } = shareOption;
  const isArticle = shareCollectType === CollectionType.文章;

  const showPoster = () => {
    const isGuest = !stores.userStore.info?.token;
    if (isGuest && shareOption.sharePosterNeedLogin) void stores.onePassStore.login();
    else clock.after(POSTER_DELAY, openPosterModal);
  };
  const choose = (channel: number) => {
    close();
    if (pageData?.pageId) {
      void postClick(EventTypes.ButtonEvent, pageData.pageId, pageData, shareClickOf(channel));
    }
    if (channel === link) void copyLink(escapeAddress(shareLink));
    else if (channel === poster) showPoster();
    else void sendFromSheet(channel, shareOption, getWxSharePicture);
  };

  return (
    <Layer isOpen={isOpen} motion="rise" onBackdrop={close} onBack={close}>
      <ChannelPanel
        order={channelOrders.link}
        offered={shareTypeArr}
        title="分享至"
        closing="button"
        award={isArticle ? stores.pushStore.shareCore : undefined}
        onChoose={choose}
        onClose={close}
      />
    </Layer>
  );
});
