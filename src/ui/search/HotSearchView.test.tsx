/*
 * Plays one long history through `useFoldingHistory`, `HotSearchView` and the storage together. No
 * real layout happens here, so the test sends the chip positions itself, and these decide when the
 * list folds.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createStores } from '#/app/createStores';
import { appStorage } from '#/core/storage/appStorage';
import { OverlayHost } from '../layers/OverlayHost';
import { HotSearchView } from './HotSearchView';
import { useFoldingHistory } from './useFoldingHistory';

const onEntry = jest.fn();
let history: ReturnType<typeof useFoldingHistory>;

function Host() {
  // Kept outside the component so that the test can call `addHistory` directly.
  history = useFoldingHistory('RankHistory', onEntry);
  return (
    <>
      <HotSearchView {...history.view} hideHot />
      <OverlayHost />
    </>
  );
}

const settle = () => act(() => jest.advanceTimersByTimeAsync(500));
/**
 * Joins the one-letter chips in their order on screen; the arrow has no letter and doesn't appear.
 */
const chips = () =>
  screen
    .queryAllByText(/^[a-z]$/)
    .map((chip) => chip.children.join(''))
    .join('');
const on = async (name: string, event: string, data?: object) => {
  fireEvent(screen.getByRole('button', { name }), event, data);
  await settle();
};
const layOut = (name: string, x: number, y: number) =>
  on(name, 'layout', { nativeEvent: { layout: { x, y } } });

test('a long history folds before its third row, unfolds, takes a word and is cleared', async () => {
  jest.useFakeTimers();
  createStores();
  await appStorage.setItem(
    'RankHistory',
    JSON.stringify([...'abcde'].map((keyword) => ({ keyword }))),
  );
  render(<Host />);
  await settle();
  await layOut('c', 0, 36);
  // At y 72 but not at x 0, `e` doesn't begin the third row, so nothing folds.
  await layOut('e', 90, 72);
  expect(chips()).toBe('abcde');

  // `d` begins the third row, so `c`, the last of the second, gives its place to the arrow.
  await layOut('d', 0, 72);
  expect(chips()).toBe('ab');
  await on('展开', 'press');
  // Once unfolded, the same report must not fold the list again.
  await layOut('d', 0, 72);
  expect(chips()).toBe('abcde');
  await on('收起', 'press');
  expect(chips()).toBe('ab');

  await act(() => history.addHistory({ keyword: 'z' }));
  expect(chips()).toBe('zabcde');
  expect(screen.getByRole('button', { name: '收起' })).toBeTruthy();
  await on('e', 'press');
  expect(onEntry.mock.calls).toEqual([[{ keyword: 'e' }]]);

  await on('清空搜索历史', 'press');
  await on('确定', 'press');
  // Neither the dialog's buttons nor the one for clearing are left.
  expect(screen.queryAllByRole('button')).toEqual([]);
  expect((await appStorage.getItem('RankHistory')).value).toBeNull();
  jest.useRealTimers();
});
