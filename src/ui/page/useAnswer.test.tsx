/*
 * Drives the hook with calls whose promises the test settles by hand, so that answers can come
 * late, out of order or after the unmount. The helper keeps the resolvers in the order of asking,
 * and an index picks the one to answer.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ApiResponse } from '#/api/types';
import { useAnswer } from './useAnswer';

function open(firstId: string, options: Parameters<typeof useAnswer>[2] = {}) {
  const out: ((answer: ApiResponse<string>) => void)[] = [];
  const call = () => new Promise<ApiResponse<string>>((resolve) => out.push(resolve));
  const hook = renderHook((id: string) => useAnswer(id, call, options), { initialProps: firstId });
  return {
    ...hook,
    out,
    // The promise is dropped on purpose: it settles only once the test answers, so waiting for it
    // here would hang.
    reload: () => act(() => void hook.result.current.reload()),
    answer: (index: number, code: number, data: string | null = null) =>
      act(async () => out[index]?.({ code, message: 'refused', data })),
  };
}

test('only the newest answer is heard, and none once the screen is gone', async () => {
  const onFail = jest.fn();
  const { result, out, rerender, answer, reload, unmount } = open('', { onFail });
  // An empty id fails without a call, which leaves index 0 for '1' and index 1 for '2'.
  expect([result.current.status, out.length]).toEqual(['error', 0]);
  rerender('1');
  rerender('2');
  await answer(1, 0, 'second');
  // The older question is answered last, when its turn has passed, so 'second' stays.
  await answer(0, 1);
  expect(result.current).toMatchObject({ status: 'success', data: 'second' });
  reload();
  unmount();
  await answer(2, 1);
  expect(onFail).not.toHaveBeenCalled();
});

// The last column is read right after another reload, before any answer to it.
test.each([
  [{}, 'error', 'error'],
  [{ spinsAgain: true }, 'error', 'loading'],
  [{ keepsShown: true }, 'success', 'success'],
])('with %p a failed reload ends in %s, and 刷新 in %s', async (options, failed, retrying) => {
  const { result, answer, reload } = open('1', options);
  await answer(0, 0, 'first');
  reload();
  await answer(1, 1);
  expect(result.current.status).toBe(failed);
  reload();
  expect(result.current.status).toBe(retrying);
});

test.each([
  [{}, 'error', [['出错了，请重试']]],
  [{ mayBeEmpty: true }, 'success', []],
])('with %p a success without data ends in %s', async (options, status, told) => {
  const onFail = jest.fn();
  const { result, answer } = open('1', { ...options, onFail });
  await answer(0, 0);
  expect(result.current.status).toBe(status);
  expect(onFail.mock.calls).toEqual(told);
});
