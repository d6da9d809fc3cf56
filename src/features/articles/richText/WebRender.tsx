/*
 * Renders an article body in a web view that takes the height its page reports. The content
 * becomes a document through htmlRender, and messages from the page pass readPageMessage before
 * they either set the height or go to the parent. In the other direction, the page is told whether
 * its screen is shown or covered.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import { HEIGHT, WIDTH } from '#/core/device/layout';
import { PlatformWebView } from '#/ui/web/PlatformWebView';
import type { PhoneSettings, WebViewHandle } from '#/ui/web/WebViewProps';
import { type ArticlePageMessage, readPageMessage } from './ArticlePageMessage';
import { htmlRender } from './htmlRender';
import { AFTER_LOAD, BEFORE_LOAD, COVERED, SHOWN } from './pageScripts';

type Props = { content: string; onPress: (message: ArticlePageMessage) => void };

/**
 * The web view does not scroll by itself: it is as high as its page, so the scrolling is left to
 * whatever surrounds it.
 */
const PHONE: PhoneSettings = {
  originWhitelist: ['*'],
  bounces: false,
  textZoom: 100,
  scalesPageToFit: true,
  scrollEnabled: false,
  allowsFullscreenVideo: false,
  allowsInlineMediaPlayback: true,
  allowsBackForwardNavigationGestures: false,
  sharedCookiesEnabled: true,
  cacheEnabled: true,
  cacheMode: 'LOAD_CACHE_ELSE_NETWORK',
  mixedContentMode: 'always',
  setDisplayZoomControls: true,
};

/** A body from the new editor, in a web view as high as its page. */
export function WebRender({ content, onPress }: Props) {
  // A first guess that holds until the page reports a size.
  const [height, setHeight] = useState(HEIGHT - 200);
  // Each reported height renders this component again; the memo hands on the same source object as
  // long as the content stays.
  const source = useMemo(() => ({ html: htmlRender(content) }), [content]);
  const view = useRef<WebViewHandle>(null);
  const place = useIsFocused() ? SHOWN : COVERED;
  useEffect(() => view.current?.post(place), [place]);
  // Stands below the hooks, which must run in the same order in every render, even for an empty
  // body.
  if (!content) return null;

  // Sizes are used up here and never reach onPress, and messages that could not be read are
  // dropped.
  const receive = (text: string) => {
    const message = readPageMessage(text);
    if (message?.type === 'resize') setHeight(message.height);
    else if (message) onPress(message);
  };
  return (
    <View style={{ width: WIDTH, height }}>
      <PlatformWebView
        ref={view}
        source={source}
        before={BEFORE_LOAD}
        after={AFTER_LOAD}
        onMessage={receive}
        // What it was told before it listened is lost.
        onLoad={() => view.current?.post(place)}
        phone={PHONE}
      />
    </View>
  );
}
