import type { ShareParams } from '#/navigation/share/ShareParams';

/**
 * What a page asks for: `route` names it, the other fields depend on it. Any may be missing, so each is
 * read where it is needed.
 */
export type PageToAppMessage = ShareParams & {
  route?: string;
  /** Requests of the route "dva" have a type and a payload of its kind. */
  type?: string;
  payload?: unknown;
  url?: string;
  isReplace?: boolean;
  giftBag?: string;
  redirectUrl?: string;
  /** First message of the chat. */
  preMsg?: string;
  pageData?: { pageId?: number };
  /** What a picture is uploaded for. */
  source?: string;
  text?: string;
  tip?: string;
  navBar?: string | boolean;
  gesture?: boolean;
  title?: string;
  withShare?: boolean;
  textColor?: string;
  barColor?: string;
  pageHeight?: number;
  innerHeight?: number;
  scrollTop?: number;
  showTitle?: boolean;
};

/** A field without which a request can't be done: it ends there. An empty text says as little as none. */
export function needed<T>(value: T | null | undefined): T {
  if (value === null || value === undefined || value === '') {
    throw new Error('The request lacks a field.');
  }
  return value;
}
