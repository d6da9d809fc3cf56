import { DEVICE_INFO } from '#/core/settings/globals';
import { ownOrigins } from '#/navigation/web/isOwnPage';
import { pageIdentity } from './pageIdentity';

/** The object that every page can read before its scripts run, as JSON text. */
export function injectedAppObject(isOwn: boolean): string {
  const { mobile, flag_noneed, ...identity } = pageIdentity(isOwn);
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
  var text = ${isOwn.join(' || ') || false} ? ${own} : ${foreign};
  window.isNativeApp = true;
  window.ReactNativeWebView = window.ReactNativeWebView || {};
  // The web view assigns an empty one later, which must have no effect.
  Object.defineProperty(window.ReactNativeWebView, 'injectedObjectJson', {
    writable: false,
    value: function () { return text; }
  });
})();`;
}
