import { stores } from '#/core/state/stores';
import { newRouteTo } from '#/navigation/newRouteTo';

export const loginFor = (route: string) =>
  void stores.onePassStore.login(route, null, { module_tag: 2 });

/** Guests never get to these screens, but a login can end under them. */
export function openSignedIn(route: string, onOpen?: () => void) {
  if (!stores.userStore.info) return loginFor(route);
  onOpen?.();
  newRouteTo(route);
}
