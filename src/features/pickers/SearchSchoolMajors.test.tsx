/*
 * Runs the school step against requests that stay open until a test answers them, so answers can
 * arrive in any order. Each request is recorded with its path and its resolver, and the tests pick
 * one by path and position. Fake timers move the waiting before a search and before the loading
 * toast.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { post } from '#/api/client/post';
import { NO_REPLY } from '#/api/noReply';
import type { ApiResponse } from '#/api/types';
import { events } from '#/core/state/events';
import { loadingToast } from '#/core/toast/toast';
import { navigateReplace } from '#/navigation/newRouteTo';
import type { SchoolMajorPickParams } from '#/navigation/schoolMajorPick';
import { SearchSchoolMajors } from './SearchSchoolMajors';

/**
 * The factory below reads this only when the hook is called, by which time it has been assigned.
 */
const mockNavigation = { isFocused: jest.fn(), addListener: jest.fn() };

jest.mock('@react-navigation/native', () => ({
  useNavigation: () => mockNavigation,
  useIsFocused: () => true,
}));
// Replaced at the lowest step, so the real catalogue functions still choose the paths the tests
// look for.
jest.mock('#/api/client/post', () => ({ post: jest.fn() }));
jest.mock('#/navigation/newRouteTo', () => ({ navigateReplace: jest.fn() }));
jest.mock('#/ui/header/HeaderV2', () => ({ HeaderV2: () => null }));
jest.mock('#/ui/page/BottomSafeSpacer', () => ({ BottomSafeSpacer: () => null }));

const NANJING = { id: 6, college_name: '南京大学' };
const [SEARCH, CHECK] = ['colleges/list', 'ai/schoolchoice/checkcollegeranklib'];

/**
 * Filled in the order of sending and emptied before each test.
 */
let calls: { path: string; resolve: (answer: ApiResponse) => void }[];
const sent = (path: string) => calls.filter((call) => call.path === path);
/**
 * The index counts only requests to the same path. An index that was never sent resolves nothing,
 * and the test then fails at a later expectation.
 */
const answer = (path: string, index: number, code: number, data: unknown = null) =>
  act(async () => sent(path)[index]?.resolve({ code, message: '', data }));

/**
 * Without a type in the params the screen opens on the school step.
 */
const open = (params: SchoolMajorPickParams) =>
  render(<SearchSchoolMajors route={{ key: '', name: 'searchschoolmajors', params }} />);

/**
 * The clock moves on 600 ms so that the search for this text is sent before the helper returns.
 */
async function type(text: string) {
  fireEvent.changeText(screen.getByPlaceholderText('请输入学校名称'), text);
  await act(() => jest.advanceTimersByTimeAsync(600));
}

// Clearing the mocks forgets their calls, not their implementations.
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  calls = [];
  jest
    .mocked(post)
    .mockImplementation((path) => new Promise((resolve) => calls.push({ path, resolve } as never)));
});

// No search goes out while the refusal stands. Clearing the box sends none either, since a blank
// keyword is answered locally, so the first recorded search is the one for the typed letter.
test('a refused opening check stands in place of the search until the student types', async () => {
  open({ college_id: '60', college_name: '成都理工大学' });
  await answer(CHECK, 0, 1);
  await act(() => jest.advanceTimersByTimeAsync(600));
  expect(screen.getByText('暂时无法选择，请稍后重试')).toBeTruthy();
  expect(sent(SEARCH)).toHaveLength(0);
  fireEvent.press(screen.getByLabelText('清除'));
  await type('南');
  await answer(SEARCH, 0, 1);
  expect(screen.getByText('刷新')).toBeTruthy();
});

// The second search is answered before the first, and the opening check is refused after typing.
// Neither late answer may remove the school that is already listed.
test.each([true, false])(
  'late answers are dropped; a pick counts while on top: %s',
  async (isOnTop) => {
    const heard = jest.fn();
    const stop = events.on('PickSchoolMajors:pick', heard);
    open({ college_id: '60' });
    await type('北');
    await type('南');
    await answer(SEARCH, 1, 0, [NANJING]);
    await answer(SEARCH, 0, 0, []);
    await answer(CHECK, 0, 1);

    fireEvent.press(screen.getByText('南京大学'));
    fireEvent.press(screen.getByText('南京大学'));
    // One is the opening check and one the pick, so the second tap sent nothing.
    expect(sent(CHECK)).toHaveLength(2);
    mockNavigation.isFocused.mockReturnValue(isOnTop);
    await answer(CHECK, 1, 0);
    stop();
    expect(heard.mock.calls).toEqual(isOnTop ? [[{ type: 1, item: NANJING }]] : []);
    // One move to the next step when on top, none otherwise.
    expect(navigateReplace).toHaveBeenCalledTimes(Number(isOnTop));
  },
);

// The first check is the opening one, which passes silently without a reply. The second belongs to
// the first tap and ends in one toast with the list still there; the third is refused and its
// verdict replaces the list.
test('without a reply the list stays, and another tap asks again', async () => {
  const told = jest.fn();
  const stop = events.on('toast', told);
  open({ college_id: '60' });
  await answer(CHECK, 0, NO_REPLY);
  await type('南');
  await answer(SEARCH, 0, 0, [NANJING]);
  fireEvent.press(screen.getByText('南京大学'));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(loadingToast.shown?.text).toBe('加载中...');
  await answer(CHECK, 1, NO_REPLY);
  stop();
  expect([loadingToast.shown, told.mock.calls.length]).toEqual([null, 1]);

  fireEvent.press(screen.getByText('南京大学'));
  await answer(CHECK, 2, 1);
  expect(screen.queryByText('南京大学')).toBeNull();
  expect(screen.getByText('暂时无法选择，请稍后重试')).toBeTruthy();
});
