import type { AppStore } from '#/app/AppStore';

export function beginBootSplashLaunch(_store: AppStore): void {
  throw new Error('not built yet');
}

export function hideBootSplashAfterLaunchReady(
  _store: AppStore,
  _reason: string,
): Promise<boolean> {
  throw new Error('not built yet');
}

export function performBootSplashHide(
  _store: AppStore,
  _reason: string,
  _force: boolean,
  _launchId: number,
): Promise<boolean> {
  throw new Error('not built yet');
}

export function getBootSplashRuntimeContext(_store: AppStore): Record<string, unknown> {
  throw new Error('not built yet');
}
