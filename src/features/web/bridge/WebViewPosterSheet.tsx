import { NavigationContext } from '@react-navigation/native';
import { type Ref, use, useImperativeHandle, useState } from 'react';
import { api } from '#/api/catalogue';
import { latestOnly } from '#/core/time/latestOnly';
import { toast } from '#/core/toast/toast';
import { nativeShare } from '#/navigation/share/nativeShare';
import { useLayer } from '#/ui/layers/useLayer';
import { channelOrders } from '#/ui/share/channelOrders';
import { PosterFrame } from '#/ui/share/PosterFrame';

export type WebViewPosterSheetHandle = {
  /** Has the server draw a poster; the sheet comes with it, or not at all. */
  show(
    template: number | undefined,
    text: string | undefined,
    link: string | undefined,
    channels?: readonly number[],
  ): Promise<void>;
  close(): void;
};

type Shown = { poster: string; offered: readonly number[] };

/** A poster that a web page inside a screen wants to share. */
export function WebViewPosterSheet({ ref }: { ref: Ref<WebViewPosterSheetHandle> }) {
  const navigation = use(NavigationContext);
  const { isOpen, value, open, close } = useLayer<Shown>();
  const [askForPoster] = useState(() => latestOnly(api.getPoster<string>));
  const poster = value?.poster ?? '';

  useImperativeHandle(
    ref,
    () => ({
      async show(template, text, url, offered = channelOrders.picture) {
        const answer = await askForPoster({ template, url, text });
        // Drawing takes a while: the student may have gone on to another screen.
        const isWanted = answer && navigation?.isFocused() !== false;
        if (isWanted && answer.code === 0 && answer.data) open({ poster: answer.data, offered });
        else if (answer) close();
      },
      close,
    }),
    [askForPoster, navigation, open, close],
  );

  const share = async (channel: number) => {
    if (!poster) {
      toast.info('海报正在生成中');
      return;
    }
    if (await nativeShare.picture(channel, poster)) toast.text('分享成功');
    else toast.error('分享失败');
    close();
  };
  return (
    <PosterFrame
      isOpen={isOpen}
      poster={poster}
      offered={value?.offered}
      onChoose={share}
      onClose={close}
    />
  );
}
