import type { BaseConfig } from '#/api/records/app';
import type { AppStore } from '#/app/AppStore';

export function getBaseConfig(_store: AppStore): Promise<void> {
  throw new Error('not built yet');
}

export function applyConfigData(_store: AppStore, _config: BaseConfig): void {
  throw new Error('not built yet');
}
