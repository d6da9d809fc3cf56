import { useRef } from 'react';
import type { WebPage, WebViewProps } from './WebViewProps';

/** Tells the owner of a web view about the page on show, once for every change. */
export function useShownPage(onPage: WebViewProps['onPage']) {
  const shown = useRef<WebPage>({ url: '', canGoBack: false, canGoForward: false });

  return (change: Partial<WebPage>) => {
    const { url, canGoBack, canGoForward } = { ...shown.current, ...change };
    const isSame =
      url === shown.current.url &&
      canGoBack === shown.current.canGoBack &&
      canGoForward === shown.current.canGoForward;
    if (isSame) return;
    shown.current = { url, canGoBack, canGoForward };
    onPage?.(shown.current);
  };
}
