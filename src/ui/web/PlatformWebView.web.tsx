import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { clock } from '#/core/time/clock';
import { isRecord } from '#/core/values/isRecord';
import { isOwnPage } from '#/navigation/web/isOwnPage';
import { originOf, webAddress } from '#/navigation/web/webAddress';
import { BACK_STEP } from './appBridge';
import { htmlPage } from './htmlPage';
import { useShownPage } from './useShownPage';
import type { WebViewProps } from './WebViewProps';

/** A page without the app's script never says that it is there. This long after its load that is certain. */
const SILENCE = 500;
const FILL = { flex: 1, minHeight: 0, width: '100%', border: 0 };

/** Without a sandbox, or with the app's own origin, a frame could read the stored login. */
function sandboxOf(url?: string): string {
  if (url === undefined) return 'allow-scripts';
  const hasOrigin = isOwnPage(url) && originOf(url) !== location.origin;
  return `allow-scripts allow-forms allow-popups${hasOrigin ? ' allow-same-origin' : ''}`;
}

/** A frame loads dead addresses without a word, so the address is asked once. */
async function canBeReached(url: string): Promise<boolean> {
  if (!webAddress(url)) return false;
  try {
    await fetch(url, { method: 'HEAD', mode: 'no-cors' });
    return true;
  } catch {
    return false;
  }
}

/** A page may claim any address; only its origin is certain. */
const trustedUrl = (url: string, origin: string) =>
  isOwnPage(url) && originOf(url) !== origin ? '' : url;

/** Settings of phones, request headers and the stopping of a page are unknown to frames. */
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
}: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const showPage = useShownPage(onPage);
  const [round, setRound] = useState(0);
  const url = 'url' in source ? source.url : undefined;
  /** The address of a page that can't tell its own. Only the first is known. */
  const silentUrl = useRef('');
  /** Loads that their pages have told of, and that the frame's own reports haven't caught up with. */
  const toldLoads = useRef(0);
  /** Before its first page the frame holds an empty one of the app's own origin. */
  const hasBegun = useRef(false);

  const post = (text: string, origin = '*') => {
    if (!hasBegun.current) return;
    // Sandboxed pages have no origin that could be named.
    frame.current?.contentWindow?.postMessage(text, origin === 'null' ? '*' : origin);
  };

  useImperativeHandle(ref, () => ({
    post,
    goBack: () => post(BACK_STEP),
    reload: () => setRound(round + 1),
    stop() {},
  }));

  const receive = useEffectEvent(({ source, origin, data }: MessageEvent<unknown>) => {
    if (source !== frame.current?.contentWindow || !isRecord(data) || !isRecord(data.page)) return;
    const { news, text, page } = data;
    hasBegun.current = true;
    // A page of others could press the back key with these, or keep it for itself.
    const isOwn = isOwnPage(origin);
    showPage({
      url: trustedUrl(String(page.url), origin),
      canGoBack: isOwn && page.canGoBack === true,
      canGoForward: page.canGoForward === true,
    });
    if (news === 'start') onStart?.();
    if (news === 'escape' && (isOwn || url === undefined)) {
      window.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' }));
    }
    if (news === 'message') onMessage?.(String(text), origin);
    if (news === 'load') {
      toldLoads.current += 1;
      onLoad?.();
    }
  });
  useEffect(() => {
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, []);

  const settle = useEffectEvent(() => {
    if (toldLoads.current === 0) {
      showPage({ url: silentUrl.current, canGoBack: false, canGoForward: false });
      onLoad?.(true);
    }
    toldLoads.current = Math.max(0, toldLoads.current - 1);
    silentUrl.current = '';
  });

  const fail = useEffectEvent(() => onError?.());

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new round begins anew
  useEffect(() => {
    let isCurrent = true;
    silentUrl.current = url ?? '';
    hasBegun.current = false;
    if (url !== undefined) {
      canBeReached(url).then((answers) => {
        if (isCurrent && !answers) fail();
      });
    }
    return () => {
      isCurrent = false;
    };
  }, [url, round]);

  if (url !== undefined && !webAddress(url)) return null;

  return (
    <iframe
      key={round}
      ref={frame}
      title="网页"
      style={FILL}
      sandbox={sandboxOf(url)}
      allow="fullscreen"
      {...('html' in source ? { srcDoc: htmlPage(source.html, before, after) } : { src: url })}
      onLoad={() => clock.after(SILENCE, settle)}
    />
  );
}
