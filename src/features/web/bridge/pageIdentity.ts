/*
 * Gathers from the user store what page scripts and messages tell about the student, or blanks
 * when the page is foreign.
 */
import { stores } from '#/core/state/stores';

/** Who uses the app. Pages of others are told nothing of it. */
export function pageIdentity(isOwn: boolean) {
  const { info, integral, defaultAddress } = stores.userStore;
  const user = isOwn ? info : null;
  // With || a 0 becomes null, so an isign of 0 is told as null; flag_noneed keeps its 0.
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
