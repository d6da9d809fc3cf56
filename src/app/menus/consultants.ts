import type { AppStore } from '#/app/AppStore';

export function getCustomerAcquisition(_store: AppStore): Promise<void> {
  throw new Error('not built yet');
}

export function getKyAdviser(_store: AppStore): Promise<void> {
  throw new Error('not built yet');
}
