import { getGlobalModalLockNames, listenToShowModal } from '#/core/state/modalLocks';
import { clock } from '#/core/time/clock';
import { records } from './records';

/** Logs from now on who writes `SHOW_MODAL`: code that holds no lock can leave it true for good. */
export function installGlobalModalDiagnostics(): void {
  const { flag } = records;
  if (flag.installed) return;
  flag.installed = true;
  flag.changedAt = clock.now();
  listenToShowModal((value) => {
    flag.changedAt = clock.now();
    flag.writes.add({
      at: flag.changedAt,
      value,
      routeName: records.routes.last?.routeName ?? '',
      source: callers(new Error().stack),
      lockNames: getGlobalModalLockNames(),
    });
  });
}

/** The first lines are this file's and the lock table's own. */
const callers = (stack = '') =>
  stack
    .split('\n')
    .slice(3, 8)
    .map((line) => line.trim())
    .join(' | ');
