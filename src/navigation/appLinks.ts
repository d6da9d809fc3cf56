import { config } from '#/core/settings/config';

export const APP_SCHEME = 'pathar://';
/** Links of the main web site do what the scheme does, for places that only take web addresses. */
const APP_LINK = `${config.mainSite}/patharapp/`;

const WRAPPERS = [
  { prefix: `${APP_LINK}h5?url=`, isWebPage: true },
  { prefix: APP_LINK, isWebPage: false },
  { prefix: `${APP_SCHEME}h5?url=`, isWebPage: true },
  { prefix: `${APP_SCHEME}h5?`, isWebPage: true },
  { prefix: APP_SCHEME, isWebPage: false },
] as const;

/** This one opens the screen of admission reports in place of the web page that it names. */
export const REPORT_LINK = `${APP_LINK}h5?url=${encodeURIComponent(
  `${config.webHost}/report/index?code=960&t=303`,
)}`;

/**
 * What an app link stands for: the address of a screen or, encoded as a whole, of a web page (which may
 * be an app link again). Nothing for other addresses.
 */
export function unwrapAppLink(address: string) {
  const wrapper = WRAPPERS.find(({ prefix }) => address.startsWith(prefix));
  return wrapper && { text: address.slice(wrapper.prefix.length), isWebPage: wrapper.isWebPage };
}

/** A text that isn't encoded, or badly, stays as it is. */
export function decodeText(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
