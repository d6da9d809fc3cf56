import type { AppStore } from '#/app/AppStore';

export function postInit(_store: AppStore): Promise<void> {
  throw new Error('not built yet');
}
