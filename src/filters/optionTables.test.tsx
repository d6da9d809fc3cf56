/*
 * Renders `useOptionTables` against a mocked `post`, with fake timers and the app's shared query
 * client. One test looks at how missing members are filled in, the other at which tables are
 * requested again after a refusal.
 */
import { act, renderHook } from '@testing-library/react-native';
import { post } from '#/api/client/post';
import { queryClient } from '#/core/cache/queryClient';
import { useOptionTables } from './optionTables';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));

/**
 * Even 0 ms is of use: the async form lets pending promises settle, and `act` applies the state
 * updates they cause.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  jest.useFakeTimers();
  // The client outlives a test, so replies cached by one would otherwise answer the next.
  queryClient.clear();
});
afterEach(() => jest.useRealTimers());

test('a group without members gets the empty list that the panels count on', async () => {
  jest.mocked(post).mockResolvedValue({ code: 0, message: '', data: [{ id: 1, children: null }] });
  const { result } = renderHook(useOptionTables);
  await pass(0);
  const groups = [{ id: 1, children: [] }];
  expect(result.current).toMatchObject({
    majorList: groups,
    positionPubtypes: groups,
    caseMoreOption: [{ id: 1, child: [] }],
  });
});

test('a panel has the tables that came, and asks for the others when it opens again', async () => {
  const regions = 'v2/collegeapp/getcondition';
  // The mock reads this variable at each call, so assigning it later changes the replies without a
  // new mock.
  let refused = regions;
  jest.mocked(post).mockImplementation(async (path) => ({
    code: path === refused ? 1 : 0,
    message: '',
    data: [{ key: 7 }],
  }));
  const first = renderHook(useOptionTables);
  await pass(10_000);
  expect(first.result.current).toMatchObject({ options: [], majorList: [{ key: 7 }] });
  first.unmount();

  refused = '';
  // Forgets the calls of the first rendering, so that the last check sees only what reopening asks
  // for.
  jest.mocked(post).mockClear();
  const { result } = renderHook(useOptionTables);
  await pass(0);
  expect(result.current.options).toEqual([{ key: 7 }]);
  expect(jest.mocked(post).mock.calls.map(([path]) => path)).toEqual([regions]);
});
