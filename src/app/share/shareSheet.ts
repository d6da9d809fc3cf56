import type { AppStore } from '#/app/AppStore';
import type { SharePageInfo, ShareParams, ShareResult } from '#/navigation/share/ShareParams';

export function openShareModal(
  _store: AppStore,
  _shareImage: string,
  _shareCodeImage: string | undefined,
  _pageInfo: SharePageInfo,
): void {
  throw new Error('not built yet');
}

export function showShareMenu(
  _store: AppStore,
  _params: ShareParams,
  _pageInfo: SharePageInfo,
  _resultCallback: ShareResult | undefined,
): void {
  throw new Error('not built yet');
}
