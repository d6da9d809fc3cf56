import type { AppStore } from '#/app/AppStore';

export function getMQUnreadMessages(_store: AppStore, _delayed: boolean): Promise<void> {
  throw new Error('not built yet');
}

export function initPrivacyDependentServices(_store: AppStore): void {
  throw new Error('not built yet');
}
