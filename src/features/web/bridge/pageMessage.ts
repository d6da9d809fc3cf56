import { DEVICE_INFO } from '#/core/settings/globals';
import { isOwnPage } from '#/navigation/web/isOwnPage';
import { pageIdentity } from './pageIdentity';

export type AppToPageMessage = { msgType: string; payload?: unknown };

/** A message for the page at an address. What the app has to say in it is for the service's pages alone. */
export function pageMessage(
  { msgType, payload }: AppToPageMessage,
  address: string,
  isPushOpen: boolean,
): string {
  const isOwn = isOwnPage(address);
  const { flag_noneed, ...identity } = pageIdentity(isOwn);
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
export function shortPageMessage({ msgType, payload }: AppToPageMessage, address: string): string {
  const isOwn = isOwnPage(address);
  const { uid, token } = pageIdentity(isOwn);
  return JSON.stringify({
    msgType,
    payload: isOwn ? payload : undefined,
    uid,
    token,
    ...DEVICE_INFO,
  });
}
