import type { AppStore } from '#/app/AppStore';

export function runIosLaunchPermissionFlow(_store: AppStore): Promise<void> {
  throw new Error('not built yet');
}

export function waitIosNetworkPermissionReady(_store: AppStore): Promise<boolean> {
  throw new Error('not built yet');
}

export function requestNotificationPermissionAfterPrivacyReady(_store: AppStore): void {
  throw new Error('not built yet');
}

export function requestIosPushAuthorizationAfterHomeReady(_store: AppStore): void {
  throw new Error('not built yet');
}

export function requestAndroidNotificationPermission(_store: AppStore): Promise<boolean> {
  throw new Error('not built yet');
}

export function isIosSimulator(_store: AppStore): boolean {
  throw new Error('not built yet');
}
