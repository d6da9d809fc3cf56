import type { AppStore } from '#/app/AppStore';

export function getSearchInfo(_store: AppStore, _preferHidden: boolean): Promise<void> {
  throw new Error('not built yet');
}
