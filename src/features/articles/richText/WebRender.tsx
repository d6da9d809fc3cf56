import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { HEIGHT, WIDTH } from '#/core/device/layout';
import { PlatformWebView } from '#/ui/web/PlatformWebView';
import type { PhoneSettings } from '#/ui/web/WebViewProps';
import { type ArticlePageMessage, readPageMessage } from './ArticlePageMessage';
import { htmlRender } from './htmlRender';
import { AFTER_LOAD, BEFORE_LOAD } from './pageScripts';

type Props = { content: string; onPress: (message: ArticlePageMessage) => void };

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
  const [height, setHeight] = useState(HEIGHT - 200);
  const source = useMemo(() => ({ html: htmlRender(content) }), [content]);
  if (!content) return null;

  const receive = (text: string) => {
    const message = readPageMessage(text);
    if (message?.type === 'resize') setHeight(message.height);
    else if (message) onPress(message);
  };
  return (
    <View style={{ width: WIDTH, height }}>
      <PlatformWebView
        source={source}
        before={BEFORE_LOAD}
        after={AFTER_LOAD}
        onMessage={receive}
        phone={PHONE}
      />
    </View>
  );
}
