import { isRecord } from '#/core/values/isRecord';

export type ArticlePageMessage =
  | { type: 'resize'; height: number }
  | { type: 'click' | 'openwx' | 'rankdetail'; href: string }
  | { type: 'imageView'; url: string; list: { url: string }[] };

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

/** A body may bring scripts of its own, so whatever the page says is brought into form first. */
export function readPageMessage(text: string): ArticlePageMessage | undefined {
  const message = parse(text);
  if (!isRecord(message)) return undefined;
  const { type, height, href, url, list } = message;
  switch (type) {
    case 'resize':
      // A page that is hidden measures nothing.
      return typeof height === 'number' && height > 0 ? { type, height } : undefined;
    case 'imageView': {
      const images = Array.isArray(list) ? list.filter(isRecord) : [];
      return { type, url: textOf(url), list: images.map((one) => ({ url: textOf(one.url) })) };
    }
    case 'click':
    case 'openwx':
    case 'rankdetail':
      return { type, href: textOf(href) };
    default:
      return undefined;
  }
}
