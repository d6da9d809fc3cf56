/*
 * Runs useConsultantSlideUp under fake time with a stubbed card, and adds up how often `open` was
 * called over a row of visits.
 */
import { act, renderHook } from '@testing-library/react-native';
import { stores } from '#/core/state/stores';
import { useConsultantSlideUp } from './useConsultantSlideUp';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
afterEach(() => jest.useRealTimers());

test('the card comes at the fourth view, once a day, and only to who has stayed', async () => {
  jest.useFakeTimers({ now: new Date(2026, 5, 1, 12) });
  const userStore = { is_clue: 1, preference: { college_id: 3 } };
  Object.assign(stores, { userStore, appStore: { abtest: { univ_lib_detail: 'b' } } });
  const open = jest.fn((onOpened?: () => void) => onOpened?.());
  const read = async (ms: number) => {
    const { result, unmount } = renderHook(() => useConsultantSlideUp('MAJOR_VIEW_RECORD', 101));
    result.current.ref.current = { open, close() {} };
    await act(() => jest.advanceTimersByTimeAsync(ms));
    unmount();
    // Time goes on after the page has left, so a wait that outlived unmounting would still open
    // the card and be counted.
    await jest.advanceTimersByTimeAsync(20_000);
    return open.mock.calls.length;
  };

  await read(11_000);
  userStore.is_clue = 0;
  const opened = [];
  // The fourth view is due but leaves after 9 of the 10 seconds. The fifth opens the card, and the
  // sixth adds nothing because that day's showing is marked.
  for (const ms of [11_000, 11_000, 11_000, 9000, 11_000, 11_000]) opened.push(await read(ms));
  expect(opened).toEqual([0, 0, 0, 0, 1, 1]);
});
