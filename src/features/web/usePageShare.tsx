/*
 * Lets a page share through the app's sheets. First ask stores the request and opens the channel
 * sheet; the chosen channel then comes back to share, which copies the link, shows the poster
 * sheet or sends the link natively. The request lives in state because the choice comes later, and
 * its reply travels with it so that the outcome reaches the page that asked.
 */
import { useRef, useState } from 'react';
import { stores } from '#/core/state/stores';
import { toast } from '#/core/toast/toast';
import { RootNavigation } from '#/navigation/RootNavigation';
import { copyLink } from '#/navigation/share/copyLink';
import { nativeShare } from '#/navigation/share/nativeShare';
import { ShareChannel, type ShareParams } from '#/navigation/share/ShareParams';
import type { Reply } from './bridge/receiveMessage';
import { WebViewPosterSheet, type WebViewPosterSheetHandle } from './bridge/WebViewPosterSheet';
import { WebViewShareSheet, type WebViewShareSheetHandle } from './bridge/WebViewShareSheet';
import { tellShareResult } from './tellShareResult';

type PageShare = { wanted: ShareParams; reply: Reply };

/** Shares for a page: `ask` keeps its request and opens the sheet. The screen draws `sheets`. */
export function usePageShare() {
  const channels = useRef<WebViewShareSheetHandle>(null);
  const posters = useRef<WebViewPosterSheetHandle>(null);
  const [latest, setLatest] = useState<PageShare>();

  const ask = ({ shareTypeArr, sharePosterTypeArr, ...wanted }: ShareParams, reply: Reply) => {
    // A page may write null for a list that it leaves out.
    const lists = {
      shareTypeArr: shareTypeArr ?? undefined,
      sharePosterTypeArr: sharePosterTypeArr ?? undefined,
    };
    // Each request replaces the one before. The lists are undefined rather than null here, so the
    // sheets can offer their usual channels.
    setLatest({ wanted: { ...wanted, ...lists }, reply });
    channels.current?.show();
  };

  const showPoster = (wanted: ShareParams) => {
    // Only a poster that asks for it needs a login. The request is not taken up again after it:
    // the student has to choose the poster once more.
    if (wanted.sharePosterNeedLogin && !stores.userStore.info?.token) {
      RootNavigation.navigate('login');
      return;
    }
    // Not awaited, so share can close the channel sheet while the poster is being fetched.
    void posters.current?.show(
      wanted.sharePosterId,
      wanted.sharePosterParams,
      wanted.sharePosterLink,
      wanted.sharePosterTypeArr,
    );
  };

  /** Only links that went to somebody are told: neither a copied one nor a poster. */
  const send = async (channel: number, { wanted, reply }: PageShare) => {
    // Whatever the page left out becomes an empty text, so the native call gets all four fields.
    const succeeded = await nativeShare.link(channel, {
      text: wanted.shareText ?? '',
      title: wanted.shareTitle ?? '',
      link: wanted.shareLink ?? '',
      picture: wanted.shareIcon ?? '',
    });
    if (succeeded) toast.text('分享成功');
    else toast.error('分享失败');
    // A failed share is told as well, with false as its state.
    tellShareResult(reply)(channel, succeeded);
  };

  const share = async (channel: number) => {
    // Before the first request there is nothing to share.
    if (!latest) return;
    const { wanted } = latest;
    if (channel === ShareChannel.copyLink) void copyLink(wanted.shareLink ?? '');
    else if (channel === ShareChannel.poster) showPoster(wanted);
    else await send(channel, latest);
    // After a sent link the sheet closes only once the native share has ended; after a copy or a
    // poster it closes at once.
    channels.current?.close();
  };

  const sheets = (
    <>
      <WebViewShareSheet ref={channels} media={latest?.wanted.shareTypeArr} share={share} />
      <WebViewPosterSheet ref={posters} />
    </>
  );
  return { ask, sheets };
}
