import type { ApiResponse } from '#/api/types';
import type { AppStore } from '#/app/AppStore';

export function startCidReportPolling(_store: AppStore, _force: boolean): void {
  throw new Error('not built yet');
}

export function stopCidReportPolling(_store: AppStore): void {
  throw new Error('not built yet');
}

export function updataCid(_store: AppStore, _force: boolean): Promise<ApiResponse> {
  throw new Error('not built yet');
}
