import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';
import { IS_ANDROID } from '#/core/device/platform';
import { isOwnPage } from '#/navigation/web/isOwnPage';
import { originOf, webAddress } from '#/navigation/web/webAddress';
import { useShownPage } from './useShownPage';
import type { WebViewProps } from './WebViewProps';

/** Where pages listen: the two systems have always raised messages on different objects. */
const TARGET = IS_ANDROID ? 'document' : 'window';

/** From this status on an answer is no page, but what a server says when it can't give one. */
const SERVER_FAILS = 500;

/** A released app may load nothing over http. Universities' old addresses lead to the same site over https. */
const loadable = (url: string) =>
  __DEV__ || isOwnPage(url) ? url : url.replace(/^http:/i, 'https:');

/**
 * The one web view of the app, for pages by their address and for text that the app writes itself. It fills
 * what it stands in. In browsers it is a frame.
 */
export function PlatformWebView({
  ref,
  source,
  before,
  after,
  onMessage,
  onPage,
  onStart,
  onLoad,
  onError,
  phone,
}: WebViewProps) {
  const view = useRef<WebView<object>>(null);
  const showPage = useShownPage(onPage);
  const isRefused = 'url' in source && !webAddress(source.url);

  useImperativeHandle(ref, () => ({
    post(text, origin) {
      const isMeant = origin === undefined || `location.origin === ${JSON.stringify(origin)}`;
      const event = `new MessageEvent('message', { data: ${JSON.stringify(text)} })`;
      view.current?.injectJavaScript(`if (${isMeant}) ${TARGET}.dispatchEvent(${event}); true;`);
    },
    goBack: () => view.current?.goBack(),
    reload: () => view.current?.reload(),
    stop: () => view.current?.stopLoading(),
  }));

  const refuse = useEffectEvent(() => onError?.());
  useEffect(() => {
    if (isRefused) refuse();
  }, [isRefused]);
  if (isRefused) return null;

  return (
    <WebView<object>
      applicationNameForUserAgent="PatharApp"
      // Android would open a link that wants a window of its own out of sight.
      setSupportMultipleWindows={false}
      {...phone}
      ref={view}
      source={'html' in source ? source : { uri: loadable(source.url), headers: source.headers }}
      injectedJavaScriptBeforeContentLoaded={before}
      injectedJavaScript={after}
      onMessage={({ nativeEvent: { data, url, canGoBack, canGoForward } }) => {
        // To Android a page that changes its own history goes nowhere, so its messages tell.
        if (IS_ANDROID) showPage({ canGoBack, canGoForward });
        onMessage?.(data, originOf(url));
      }}
      onLoadStart={({ nativeEvent: { loading } }) => {
        // Android reports changes of the history here too.
        if (loading) onStart?.();
      }}
      onNavigationStateChange={({ url, canGoBack, canGoForward }) =>
        showPage({ url, canGoBack, canGoForward })
      }
      onLoad={({ nativeEvent: { loading } }) => {
        if (!loading) onLoad?.();
      }}
      onError={(event) => {
        // Else the library draws an error page of its own.
        event.preventDefault();
        onError?.();
      }}
      onHttpError={({ nativeEvent: { statusCode } }) => {
        if (statusCode >= SERVER_FAILS) onError?.();
      }}
      onRenderProcessGone={() => onError?.()}
      onContentProcessDidTerminate={() => view.current?.reload()}
    />
  );
}
