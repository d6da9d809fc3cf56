export type Route = {
  key?: string;
  name: string;
  params?: Record<string, unknown>;
  state?: NavigationState;
};

export type NavigationState = { index?: number; routes?: Route[]; routeNames?: string[] };

/** The deepest route on show. A state without an index shows its first route. */
export function getActiveRoute(state: NavigationState | null | undefined): Route | undefined {
  const route = state?.routes?.[state.index ?? 0];
  return route?.state ? (getActiveRoute(route.state) ?? route) : route;
}
