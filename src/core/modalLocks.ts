import { clock } from './clock';
import { stores } from './stores';

type Lock = { acquiredAt: number; blockScheduler: boolean };
type LockChange = { at: number; name: string; visible: boolean; activeNames: string[] };
type FlagWrite = { at: number; value: boolean; lockNames: string[] };

const UNNAMED = 'unnamed-modal';
/** Reported, never stored: the flag was set by somebody who holds no lock. */
const UNTRACKED = 'legacy-untracked-lock';
const KEPT_CHANGES = 20;
const KEPT_WRITES = 12;

const locks = new Map<string, Lock>();
const history: LockChange[] = [];
let flag = false;

/** Who wrote `SHOW_MODAL`, for the touch diagnostics. */
export const flagWrites: FlagWrite[] = [];

const keep = <T>(list: T[], entry: T, most: number) => {
  list.push(entry);
  if (list.length > most) list.shift();
};

const blockScheduler = (name: string, blocked: boolean) =>
  stores.popupSchedulerStore.setBlocked(`modal:${name}`, blocked);

/** True while a full-screen layer is up. Reach it as `globals.SHOW_MODAL`. */
export const readShowModal = () => flag;

export function writeShowModal(value: boolean): void {
  flag = Boolean(value);
  keep(
    flagWrites,
    { at: clock.now(), value: flag, lockNames: getGlobalModalLockNames() },
    KEPT_WRITES,
  );
}

function recordChange(name: string, visible: boolean) {
  keep(history, { at: clock.now(), name, visible, activeNames: [...locks.keys()] }, KEPT_CHANGES);
}

/**
 * Every full-screen layer holds a lock while it is visible, so that nothing else opens over it. Locks
 * are not counted: layers that can be up together need names of their own.
 */
export function setGlobalModalLock(
  name: string,
  visible: boolean,
  options: { blockScheduler?: boolean } = {},
): void {
  const lockName = name || UNNAMED;
  const held = locks.get(lockName);
  if (visible === Boolean(held)) return;

  const blocks = held ? held.blockScheduler : options.blockScheduler !== false;
  if (visible) locks.set(lockName, { acquiredAt: clock.now(), blockScheduler: blocks });
  else locks.delete(lockName);
  if (blocks) blockScheduler(lockName, visible);
  writeShowModal(locks.size > 0);
  recordChange(lockName, visible);
}

export function clearGlobalModalLocks(reason: string): void {
  const names = getGlobalModalLockNames();
  const released = [...locks];
  locks.clear();
  writeShowModal(false);
  for (const [name, lock] of released) if (lock.blockScheduler) blockScheduler(name, false);
  if (names.length > 0) recordChange(reason, false);
}

export function getGlobalModalLockNames(): string[] {
  return locks.size === 0 && flag ? [UNTRACKED] : [...locks.keys()];
}

export function getGlobalModalLockSnapshot() {
  const now = clock.now();
  const active = getGlobalModalLockNames().map((name) => {
    const acquiredAt = locks.get(name)?.acquiredAt ?? null;
    return { name, acquiredAt, acquiredAgo: acquiredAt === null ? null : now - acquiredAt };
  });
  return { active, history: history.slice(-8) };
}
