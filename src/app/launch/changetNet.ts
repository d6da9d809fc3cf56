import { runInAction } from 'mobx';
import { reportDy } from '#/api/attribution/reportDy';
import type { AppStore } from '#/app/AppStore';

/** A network that is back is the occasion for what could not be reported without one. */
export function changetNet(store: AppStore, isConnected: boolean) {
  runInAction(() => {
    store.isConnected = isConnected;
  });
  const hasStarted = store.initialized === 'complete' || store.initialized === 'error';
  if (isConnected && hasStarted) void reportDy(true);
}
