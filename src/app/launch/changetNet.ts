import type { AppStore } from '#/app/AppStore';

export function changetNet(_store: AppStore, _isConnected: boolean): void {
  throw new Error('not built yet');
}
