import { AppState } from 'react-native';
import { crashReporter } from '#/core/crashes/crashReporter';
import { totalMemory } from '#/core/device/phoneModel';
import { stores } from '#/core/state/stores';
import { appStorage } from '#/core/storage/appStorage';
import { clock } from '#/core/time/clock';

const LAST_REPORT_KEY = 'sentry-memory-warning-last-report-at';
const REPORT_INTERVAL = 7 * 24 * 3_600_000;

/** Not in every engine. */
type Heap = { usedJSHeapSize?: number; totalJSHeapSize?: number };

function memoryInUse() {
  const { memory } = performance as Performance & { memory?: Heap };
  return {
    device_memory: totalMemory,
    heap_size: memory?.totalJSHeapSize,
    heap_used: memory?.usedJSHeapSize,
  };
}

async function loadLastReport() {
  const { value } = await appStorage.getItem(LAST_REPORT_KEY);
  return typeof value === 'number' && Number.isFinite(value) ? value : 0;
}

/** Reports that the system runs short of memory, once a week at most. The answer ends it. */
export function watchMemory(): () => void {
  let lastReport = 0;
  let loading: Promise<void> | undefined;

  async function report() {
    if (!crashReporter.isAttached || stores.appStore.appState !== 'active') return;
    loading ??= loadLastReport().then((time) => {
      lastReport = time;
    });
    await loading;
    const now = clock.now();
    if (now - lastReport < REPORT_INTERVAL) return;
    lastReport = now;
    await appStorage.setItem(LAST_REPORT_KEY, now);
    crashReporter.captureMessage('memory_warning', {
      level: 'warning',
      // The system gives no severity.
      tags: { 'memory_warning.severity': 'unknown' },
      contexts: { memory_warning: memoryInUse() },
    });
  }

  // Browsers have no such event, and no subscription either.
  const subscription = AppState.addEventListener('memoryWarning', report);
  return () => subscription?.remove();
}
