import { DEVICE_INFO } from '#/core/globals';
import { stores } from '#/core/stores';
import { isOwnPage, ownOrigins } from './isOwnPage';

/** Who uses the app. Pages of others are told nothing of it. */
function identityFor(isOwn: boolean) {
  const { info, integral, defaultAddress } = stores.userStore;
  const user = isOwn ? info : null;
  return {
    uid: user?.id_guest || null,
    token: user?.token || null,
    birth: user?.birth || null,
    level_id: user?.level_id || null,
    contribute: user?.contribute || null,
    address: isOwn ? defaultAddress : null,
    integral: isOwn ? integral : null,
    avatar: user?.avatar || null,
    isign: user?.isign || null,
    mobile: user?.mobile || null,
    flag_noneed: user?.flag_noneed,
  };
}

export type AppMessage = { msgType: string; payload?: unknown };

/** A message for the page at an address. What the app has to say in it is for the service's pages alone. */
export function pageMessage(
  { msgType, payload }: AppMessage,
  address: string,
  isPushOpen: boolean,
): string {
  const isOwn = isOwnPage(address);
  const { flag_noneed, ...identity } = identityFor(isOwn);
  return JSON.stringify({
    msgType,
    payload: isOwn ? payload : undefined,
    ...identity,
    isPushOpen,
    flag_noneed,
    ...DEVICE_INFO,
  });
}

/** What views inside other screens tell their page: less, in the same form. */
export function shortPageMessage({ msgType, payload }: AppMessage, address: string): string {
  const isOwn = isOwnPage(address);
  const { uid, token } = identityFor(isOwn);
  return JSON.stringify({
    msgType,
    payload: isOwn ? payload : undefined,
    uid,
    token,
    ...DEVICE_INFO,
  });
}

/** The object that every page can read before its scripts run, as JSON text. */
export function injectedAppObject(isOwn: boolean): string {
  const { mobile, flag_noneed, ...identity } = identityFor(isOwn);
  return JSON.stringify({ ...identity, ...DEVICE_INFO });
}

/**
 * Marks a page as running in the app and hands it the object. The script may meet any document, so it looks
 * where it is. It is strict because pages may have replaced what it calls, and could read a caller's source
 * otherwise.
 */
export function appObjectScript(): string {
  const isOwn = [...ownOrigins].map((origin) => `location.origin === ${JSON.stringify(origin)}`);
  const [own, foreign] = [true, false].map((isOwn) => JSON.stringify(injectedAppObject(isOwn)));
  return `(function () {
  'use strict';
  var text = ${isOwn.join(' || ')} ? ${own} : ${foreign};
  window.isNativeApp = true;
  window.ReactNativeWebView = window.ReactNativeWebView || {};
  // The web view assigns an empty one later, which must have no effect.
  Object.defineProperty(window.ReactNativeWebView, 'injectedObjectJson', {
    writable: false,
    value: function () { return text; }
  });
})();`;
}
