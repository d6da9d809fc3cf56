import type { ActiveRoute, PopupCategory, PopupRequest, PopupScope } from './PopupRequest';

const RANKS: Record<PopupCategory, number> = {
  system: 4,
  serviceInterrupt: 3,
  function: 2,
  activity: 1,
};

/** Hosted pages file requests as plain JSON, so a scope may be missing or make no sense. */
export function isScope(scope: Partial<PopupScope> | null | undefined): scope is PopupScope {
  if (!scope) return false;
  if (scope.type === 'global') return true;
  if (scope.type === 'routeKey') return typeof scope.routeKey === 'string';
  return scope.type === 'routeName' && typeof scope.routeName === 'string';
}

export function matchesRoute(scope: PopupScope, route: ActiveRoute | null): boolean {
  if (scope.type === 'global') return true;
  if (!route) return false;
  return scope.type === 'routeKey' ? scope.routeKey === route.key : scope.routeName === route.name;
}

/** For a pop-up that belongs to the screen on show. Before the first screen there is none. */
export const routeScope = (routeKey: string | undefined): PopupScope =>
  routeKey ? { type: 'routeKey', routeKey } : { type: 'global' };

/** A predicate that is missing allows; one that throws forbids. */
export function allows<Args extends unknown[]>(
  test: ((...args: Args) => boolean | undefined) | undefined,
  ...args: Args
): boolean {
  if (typeof test !== 'function') return true;
  try {
    return test(...args) !== false;
  } catch {
    return false;
  }
}

/** Category, then priority, then age. */
export const byUrgency = (a: PopupRequest, b: PopupRequest) =>
  RANKS[b.category] - RANKS[a.category] || b.priority - a.priority || a.createdAt - b.createdAt;

export const isExpired = ({ expiresAt }: PopupRequest, now: number) =>
  expiresAt !== undefined && expiresAt <= now;
