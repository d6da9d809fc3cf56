import type { AppStore } from '#/app/AppStore';

export function refreshCaid(_store: AppStore): Promise<boolean> {
  throw new Error('not built yet');
}

export function refreshOaid(_store: AppStore): Promise<boolean> {
  throw new Error('not built yet');
}

export function waitAdvertisingIdReady(_store: AppStore, _timeout: number): Promise<boolean> {
  throw new Error('not built yet');
}
