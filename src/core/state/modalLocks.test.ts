import { createStores } from '#/app/createStores';
import { globals } from '#/core/settings/globals';
import {
  clearGlobalModalLocks,
  getGlobalModalLockNames,
  getGlobalModalLockSnapshot,
  setGlobalModalLock,
} from './modalLocks';
import { stores } from './stores';

const blockers = () => stores.popupSchedulerStore.blockers;
const changes = () =>
  getGlobalModalLockSnapshot().history.map(({ name, visible }) => [name, visible]);

beforeEach(() => {
  createStores();
});
afterEach(() => clearGlobalModalLocks('test'));

test('a lock is taken once, blocks the scheduler and leaves with its first release', () => {
  setGlobalModalLock('rating-modal', true);
  setGlobalModalLock('rating-modal', true, { blockScheduler: false });
  expect(globals.SHOW_MODAL).toBe(true);
  expect(blockers()).toEqual(['modal:rating-modal']);

  setGlobalModalLock('rating-modal', false);
  expect(globals.SHOW_MODAL).toBe(false);
  expect(blockers()).toEqual([]);
  expect(changes().slice(-2)).toEqual([
    ['rating-modal', true],
    ['rating-modal', false],
  ]);
});

test('an exempt lock sets the flag but leaves the scheduler alone', () => {
  setGlobalModalLock('', true, { blockScheduler: false });
  expect(getGlobalModalLockNames()).toEqual(['unnamed-modal']);
  expect(blockers()).toEqual([]);
});

test('clearing frees every lock, and a flag that nobody holds', () => {
  setGlobalModalLock('a', true);
  setGlobalModalLock('b', true, { blockScheduler: false });
  stores.popupSchedulerStore.setBlocked('share', true);
  clearGlobalModalLocks('close-all');
  expect(blockers()).toEqual(['share']);

  globals.SHOW_MODAL = true;
  expect(getGlobalModalLockNames()).toEqual(['legacy-untracked-lock']);
  clearGlobalModalLocks('again');
  expect(globals.SHOW_MODAL).toBe(false);
  expect(changes().slice(-2)).toEqual([
    ['close-all', false],
    ['again', false],
  ]);
});
