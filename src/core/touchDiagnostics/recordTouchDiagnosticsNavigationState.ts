/*
 * Turns a navigator state into an entry of the route log that names both the active route and its
 * root.
 */
import { getActiveRoute, type NavigationState } from '#/core/state/activeRoute';
import { clock } from '#/core/time/clock';
import { records } from './records';

/** Call it when the navigator is ready and on each change of its state. */
export function recordTouchDiagnosticsNavigationState(
  state: NavigationState | null | undefined,
): void {
  const route = getActiveRoute(state);
  const root = state?.routes?.[state.index ?? 0];
  if (!route || !root) return;
  const { name, key = '', params } = route;
  // The page id falls back to the root's: for `me` without params inside a `tab` with pageId 1, it
  // is 1.
  records.routes.add({
    at: clock.now(),
    routeName: name,
    routeKey: key,
    rootRouteName: root.name,
    pageId: params?.pageId || root.params?.pageId,
    ...(params && { params: { id: params.id, pageId: params.pageId, wxPath: params.wxPath } }),
  });
}
