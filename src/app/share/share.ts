import type { AppStore } from '#/app/AppStore';
import type { SharePageInfo, ShareParams, ShareResult } from '#/navigation/share/ShareParams';

export function share(
  _store: AppStore,
  _code: number,
  _params: ShareParams,
  _pageInfo: SharePageInfo,
  _resultCallback: ShareResult | null,
): Promise<boolean | undefined> {
  throw new Error('not built yet');
}

export function shareImg(_store: AppStore, _code: number, _imageUri: string): Promise<boolean> {
  throw new Error('not built yet');
}

export function shareSuccess(
  _store: AppStore,
  _pageInfo: SharePageInfo,
  _code: number,
): Promise<void> {
  throw new Error('not built yet');
}

export function postShareClickMsg(_store: AppStore, _code: number): void {
  throw new Error('not built yet');
}
