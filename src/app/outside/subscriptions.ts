import type { AppStore } from '#/app/AppStore';

export function subscriptions(_store: AppStore): void {
  throw new Error('not built yet');
}
