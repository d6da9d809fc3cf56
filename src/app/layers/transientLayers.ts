import type { AppStore } from '#/app/AppStore';
import type { SharePageInfo } from '#/navigation/share/ShareParams';

export function openTopMenu(_store: AppStore, _show: boolean, _pageInfo: SharePageInfo): void {
  throw new Error('not built yet');
}

export function openClueForm(_store: AppStore, _show: boolean): void {
  throw new Error('not built yet');
}

export function setShareVisible(_store: AppStore, _show: boolean): void {
  throw new Error('not built yet');
}

export function closeFullScreenAd(_store: AppStore): void {
  throw new Error('not built yet');
}

export function closeTransientGlobalModals(_store: AppStore): void {
  throw new Error('not built yet');
}
