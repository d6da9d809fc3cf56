import { installGlobalModalDiagnostics } from './installGlobalModalDiagnostics';
import { watchStoreSignals } from './storeSignals';
import { watchEventLoop } from './watchEventLoop';

let endWatches: (() => void)[] = [];

/** Runs while the navigator stands; the answer ends it. What was recorded stays. */
export function startTouchDiagnosticsRuntime(): () => void {
  installGlobalModalDiagnostics();
  if (endWatches.length === 0) endWatches = [watchStoreSignals(), watchEventLoop()];
  return () => {
    for (const end of endWatches) end();
    endWatches = [];
  };
}
