import { clock } from '#/core/time/clock';
import { RingBuffer } from '#/core/values/RingBuffer';
import { stores } from './stores';

type Lock = { acquiredAt: number; blockScheduler: boolean };
type LockChange = { at: number; name: string; visible: boolean; activeNames: string[] };

const UNNAMED = 'unnamed-modal';
/** Reported, never stored: the flag was set by somebody who holds no lock. */
const UNTRACKED = 'legacy-untracked-lock';

const locks = new Map<string, Lock>();
const history = new RingBuffer<LockChange>(20);
let flag = false;
let onWrite = (_value: boolean) => {};

const blockScheduler = (name: string, blocked: boolean) =>
  stores.popupSchedulerStore.setBlocked(`modal:${name}`, blocked);

/** True while a full-screen layer is up. Reach it as `globals.SHOW_MODAL`. */
export const readShowModal = () => flag;

export function writeShowModal(value: boolean): void {
  flag = Boolean(value);
  onWrite(flag);
}

/** Tells every write of `SHOW_MODAL`, also by code that holds no lock. There is one listener. */
export function listenToShowModal(listener: (value: boolean) => void): void {
  onWrite = listener;
}

function recordChange(name: string, visible: boolean) {
  history.add({ at: clock.now(), name, visible, activeNames: [...locks.keys()] });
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
  return { active, history: history.latest(8) };
}
