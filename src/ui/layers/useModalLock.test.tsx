import { renderHook } from '@testing-library/react-native';
import { createStores } from '#/app/createStores';
import { getGlobalModalLockNames } from '#/core/state/modalLocks';
import { stores } from '#/core/state/stores';
import { useModalLock } from './useModalLock';

type Props = { name: string; held: boolean };
const hold = (name: string, held = true) =>
  renderHook((props: Props) => useModalLock(props.name, props.held), {
    initialProps: { name, held },
  });

beforeEach(() => {
  createStores();
});

test('a lock is free again when its last holder has closed or gone', () => {
  const first = hold('follow-alert');
  const second = hold('follow-alert');
  hold('follow-alert', false).unmount();
  first.rerender({ name: 'follow-alert', held: false });
  expect(getGlobalModalLockNames()).toEqual(['follow-alert']);
  second.unmount();
  expect(getGlobalModalLockNames()).toEqual([]);
});

test('a lock moves with its name, and no pop-up slips in between', () => {
  const scheduler = stores.popupSchedulerStore;
  const { rerender, unmount } = hold('pick-year');
  scheduler.enqueue({
    id: 'guide',
    type: 'guide',
    category: 'function',
    priority: 1,
    scope: { type: 'global' },
  });
  rerender({ name: 'pick-country', held: true });
  expect(getGlobalModalLockNames()).toEqual(['pick-country']);
  unmount();
  expect(scheduler.activeId).toBe('guide');
});

test('layers that can be up together count their instances', () => {
  const numbered = () =>
    renderHook(() => useModalLock('adviser-call-modal', true, { numbered: true }));
  numbered();
  const second = numbered();
  expect(getGlobalModalLockNames()).toEqual(['adviser-call-modal-1', 'adviser-call-modal-2']);
  second.unmount();
  expect(getGlobalModalLockNames()).toEqual(['adviser-call-modal-1']);
});
