import type { AppStore } from '#/app/AppStore';

export function routeWhenNavigationReady(
  _store: AppStore,
  _url: string,
  _retryCount: number,
): void {
  throw new Error('not built yet');
}

export function markHomeAnalyticsReady(_store: AppStore): void {
  throw new Error('not built yet');
}

export function flushPendingPushRoute(_store: AppStore): void {
  throw new Error('not built yet');
}
