import { useRef, useState } from 'react';
import { isOwnPage } from '#/navigation/web/isOwnPage';
import { originOf } from '#/navigation/web/webAddress';
import type { WebPage, WebViewHandle } from '#/ui/web/WebViewProps';
import { appObjectMessage } from './appObjectMessage';
import type { pageMessage } from './bridge/pageMessage';
import { sendToPage } from './bridge/sendToPage';

/**
 * The page that a web view shows, whether it can be shown at all, and the way to speak to it.
 * @param write the form of the messages
 */
export function usePageOnShow(address: string, write: typeof pageMessage) {
  const start: WebPage = { url: address, canGoBack: false, canGoForward: false };
  const view = useRef<WebViewHandle>(null);
  const [page, setPage] = useState(start);
  const [isFailed, setFailed] = useState(false);
  /** For messages that are on their way while the page changes. */
  const latest = useRef(start);

  const showPage = (next: WebPage) => {
    latest.current = next;
    setPage(next);
  };
  const post = (text: string, origin?: string) => view.current?.post(text, origin);

  return {
    view,
    page,
    isFailed,
    showPage,
    fail: () => setFailed(true),
    retry() {
      showPage(start);
      setFailed(false);
    },
    /** For a page that has just begun. */
    greet() {
      const { url } = latest.current;
      const isOwn = isOwnPage(url);
      const text = appObjectMessage(isOwn);
      if (text) post(text, isOwn ? originOf(url) : undefined);
    },
    tell: (msgType: string, payload?: unknown) =>
      sendToPage({ msgType, payload }, () => latest.current.url, post, write),
    replyTo: (origin: string) => (msgType: string, payload?: unknown) =>
      void sendToPage({ msgType, payload }, () => origin, post, write),
  };
}
