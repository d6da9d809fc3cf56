import { runInAction } from 'mobx';
import type { AppStore } from '#/app/AppStore';
import { appStorage } from '#/core/storage/appStorage';

export async function init(store: AppStore): Promise<boolean | null> {
  if (store.isAgreement) return true;
  const stored = await appStorage.getItem('isAgreeAgreement');
  runInAction(() => {
    store.isAgreement = stored.value === true;
  });
  return store.isAgreement;
}

export function loadNewUserCreativeConfig(_store: AppStore): Promise<boolean> {
  throw new Error('not built yet');
}
