import { runInAction } from 'mobx';
import type { AppStore } from '#/app/AppStore';
import { DEVICE_INFO } from '#/core/globals';
import type { IosDeviceInfo } from '#/core/native/modules';
import { appStorage } from '#/core/storage/appStorage';

export async function setDeviceId(
  store: AppStore,
  id: string,
  consent: boolean,
): Promise<false | undefined> {
  if (consent) {
    await appStorage.setItem('version', DEVICE_INFO.version);
    const stored = await appStorage.setItem('isAgreeAgreement', true);
    if (stored.status !== 200) return false;
  }
  runInAction(() => {
    store.deviceId = DEVICE_INFO.deviceId = id;
    store.androidid = id;
    store.isAgreement = true;
  });
}

export function applyIosDeviceInfo(
  _store: AppStore,
  _info: IosDeviceInfo | null | undefined,
): void {
  throw new Error('not built yet');
}

export function readIosDeviceInfo(_store: AppStore): Promise<void> {
  throw new Error('not built yet');
}
