import { observer } from 'mobx-react-lite';
import { type Ref, useImperativeHandle } from 'react';
import { stores } from '#/core/state/stores';
import { CollectionType } from '#/ui/detail/CollectionType';
import { Layer } from '#/ui/layers/Layer';
import { useLayer } from '#/ui/layers/useLayer';
import { ChannelPanel } from '#/ui/share/ChannelPanel';
import { channelOrders } from '#/ui/share/channelOrders';

export type WebViewShareSheetHandle = { show(): void; close(): void };

type Props = {
  ref: Ref<WebViewShareSheetHandle>;
  /** The channels to offer; without it all. */
  media?: readonly number[];
  title?: string;
  /** Does all that a choice means, and closes the sheet. */
  share: (channel: number) => void;
  /** 7, an article, shows what a share to 朋友圈 earns. */
  collectType?: number;
};

/** Asks for a channel, for a web page inside a screen. */
export const WebViewShareSheet = observer(function WebViewShareSheet({
  ref,
  media,
  title = '分享到',
  share,
  collectType,
}: Props) {
  const { isOpen, open, close } = useLayer();
  useImperativeHandle(ref, () => ({ show: () => open(), close }), [open, close]);

  return (
    <Layer isOpen={isOpen} motion="rise" onBackdrop={close} onBack={close}>
      <ChannelPanel
        order={channelOrders.link}
        offered={media}
        title={title}
        closing="icon"
        award={collectType === CollectionType.文章 ? stores.pushStore.shareCore : undefined}
        onChoose={share}
        onClose={close}
      />
    </Layer>
  );
});
