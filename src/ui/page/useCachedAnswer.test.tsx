/*
 * Runs the hook against the app's one query client, with a first load that brings data and later
 * ones that succeed without any. It shows which copy stays on screen, which failure is told, and
 * what a second mount sees.
 */
import { renderHook } from '@testing-library/react-native';
import { envelopeQuery } from '#/api/envelopeQuery';
import type { ApiResponse } from '#/api/types';
import { queryClient } from '#/core/cache/queryClient';
import { wait } from '#test/steps';
import { useCachedAnswer } from './useCachedAnswer';

test.each([
  [false, { data: 'first', status: 'success' }, '获取失败'],
  [true, { data: null, status: 'success' }, undefined],
])(
  'a reload without data over a good copy, where mayBeEmpty is %p',
  async (mayBeEmpty, shown, told) => {
    jest.useFakeTimers();
    const good: ApiResponse<string> = { code: 0, message: 'ok', data: 'first' };
    const load = jest.fn(async () => ({ ...good, data: null }) as typeof good);
    // Only the first call gets the good answer; each later one falls back to code 0 with null
    // data.
    load.mockResolvedValueOnce(good);
    const query = envelopeQuery({ queryKey: ['record'], load, refusal: '获取失败', mayBeEmpty });
    const { result, unmount } = renderHook(() => useCachedAnswer(query));
    await wait(10);
    void result.current.reload();
    await wait(10);
    expect(result.current).toMatchObject(shown);
    expect(result.current.failure?.message).toBe(told);

    // The next visit hears nothing of it before it has asked again.
    unmount();
    const next = renderHook(() => useCachedAnswer(query));
    expect(next.result.current).toMatchObject({ ...shown, failure: null });
    next.unmount();
    // Both cases share the client and the key 'record', so a copy left here would reach the next
    // one.
    queryClient.clear();
    jest.useRealTimers();
  },
);
