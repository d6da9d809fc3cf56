/*
 * Mounts the hook with a store and a loader that the test controls: each load leaves its resolver
 * in `answers`, so the test decides when a record comes, before or after the change of student.
 */
import { act, renderHook } from '@testing-library/react-native';
import { observable, runInAction } from 'mobx';
import { stores } from '#/core/state/stores';
import { useOwnRecord } from './useOwnRecord';

test('what a guest has read is not what the student has saved, who logs in on the open form', async () => {
  const userStore = observable({ info: null as object | null });
  Object.assign(stores, { userStore });
  const answers: ((record: string) => void)[] = [];
  const load = () => new Promise<string>((resolve) => answers.push(resolve));
  const { result, rerender } = renderHook(() => useOwnRecord(load));
  const answer = (at: number, record: string) => act(async () => answers[at]?.(record));

  await answer(0, 'nothing saved');
  expect(result.current.value).toBe('nothing saved');

  runInAction(() => {
    userStore.info = { id_guest: 1 };
  });
  // The hook runs here outside an observer, so a changed store alone does not render it again.
  rerender(undefined);
  expect(result.current.value).toBeUndefined();
  await answer(1, 'saved');
  expect(result.current.value).toBe('saved');
});
