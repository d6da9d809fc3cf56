import { act, renderHook } from '@testing-library/react-native';
import { post } from '#/api/client/post';
import { createStores } from '#/app/createStores';
import { globals } from '#/core/settings/globals';
import { startSession } from '#/core/state/inThisSession';
import { useQuickEntries } from './useQuickEntries';
import { useShareCaptures } from './useShareCaptures';

let mockBlur = () => {};
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect(effect: () => () => void) {
    require('react').useEffect(() => {
      mockBlur = effect();
    }, [effect]);
  },
}));
jest.mock('#/api/client/post', () => ({ post: jest.fn() }));

const ROWS = { code: 0, message: '', data: { data: [{ id: 2 }] } };

function openQuickEntries() {
  const waiting: ((answer: never) => void)[] = [];
  jest.mocked(post).mockImplementation(() => new Promise((resolve) => waiting.push(resolve)));
  const record = jest.fn();
  const { result } = renderHook(() => useQuickEntries(1, 1, record));
  act(() => {
    result.current.open();
    result.current.open();
  });
  const answer = () =>
    act(async () => {
      for (const resolve of waiting) resolve(ROWS as never);
    });
  return { result, record, waiting, answer };
}

beforeEach(createStores);

test('更多 opens once and locks, without the history of a student who has gone', async () => {
  const { result, record, waiting, answer } = openQuickEntries();
  startSession();
  expect(globals.SHOW_MODAL).toBe(true);
  await answer();
  expect(waiting).toHaveLength(2);
  expect(record).toHaveBeenCalledTimes(1);
  expect(result.current.sheet?.props).toMatchObject({ nearDatas: [{ id: 2 }], historyDatas: [] });
  expect(globals.SHOW_MODAL).toBe(true);

  act(() => result.current.sheet?.props.onpenMore(false));
  expect(globals.SHOW_MODAL).toBe(false);
});

test('更多 opens nothing for a student who has left', async () => {
  const { result, record, answer } = openQuickEntries();
  act(() => mockBlur());
  expect(globals.SHOW_MODAL).toBe(false);
  await answer();
  expect([result.current.sheet, record.mock.calls, globals.SHOW_MODAL]).toEqual([
    undefined,
    [],
    false,
  ]);
});

test.each([
  ['stays', [[{ shareWxMinIcon: 'card.png', shareImage: undefined }]]],
  ['leaves', []],
])('a share tapped twice by a student who %s', async (student, shares) => {
  const [onPress, share] = [jest.fn(), jest.fn()];
  const { result } = renderHook(() => useShareCaptures(onPress, share));
  result.current.card.current = { getImageUri: async () => 'card.png' };
  result.current.picture.current = { getImageUri: async () => null };
  await act(async () => {
    result.current.openShare();
    result.current.openShare();
    if (student === 'leaves') mockBlur();
  });
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(share.mock.calls).toEqual(shares);
});
