import { stores } from './stores';

/**
 * Taken before a request, it tells when the answer comes whether the same student is still signed in.
 * What was asked for somebody else must not show.
 */
export function rememberUser(): () => boolean {
  const asker = stores.userStore.info?.id_guest;
  return () => stores.userStore.info?.id_guest === asker;
}
