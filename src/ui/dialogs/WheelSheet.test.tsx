/*
 * Checks which row a wheel sheet confirms after presses, scrolls, redraws and reopening. Each test
 * renders one wheel of three years that begins on row 1, moves it by events and reads the rows
 * from the latest `onConfirm` call.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createStores } from '#/app/createStores';
import { OverlayHost } from '../layers/OverlayHost';
import { forgetLayers } from '../layers/shownLayers';
import { WheelSheet } from './WheelSheet';

const onConfirm = jest.fn();
const sheet = (isVisible: boolean, keepsPlace = false) => (
  <>
    <WheelSheet
      isVisible={isVisible}
      keepsPlace={keepsPlace}
      columns={[{ options: ['2024', '2025', '2026'], index: 1 }]}
      onClose={() => {}}
      onConfirm={onConfirm}
    />
    <OverlayHost />
  </>
);
/**
 * Rows are 42 high by default, so 84 is row 2, and -30 rounds to row -1, which the sheet raises to
 * 0.
 */
const turnTo = (y: number) =>
  fireEvent.scroll(screen.getByText('2025'), { nativeEvent: { contentOffset: { y } } });
/**
 * `onClose` does nothing here, so the sheet stays visible after this until a test rerenders it.
 */
function confirm() {
  fireEvent.press(screen.getByText('确定'));
  return onConfirm.mock.lastCall?.[0];
}

beforeEach(() => {
  jest.useFakeTimers();
  createStores();
  forgetLayers();
});

test.each([
  [false, 1],
  [true, 2],
])(
  'a redraw leaves the wheel alone; with keepsPlace %p it opens again on row %d',
  async (keepsPlace, row) => {
    render(sheet(true, keepsPlace));
    fireEvent.press(screen.getByText('2026'));
    turnTo(84);
    screen.rerender(sheet(true, keepsPlace));
    expect(confirm()).toEqual([2]);

    screen.rerender(sheet(false, keepsPlace));
    // Gives the closing time to finish before the sheet opens again.
    await act(() => jest.advanceTimersByTimeAsync(1000));
    screen.rerender(sheet(true, keepsPlace));
    expect(confirm()).toEqual([row]);
  },
);

test('only a student turns it to another row', () => {
  render(sheet(true));
  // The phone tells later where this has moved it.
  fireEvent(screen.getByText('2025'), 'contentSizeChange', 40, 300);
  act(() => jest.runAllTimers());
  expect(confirm()).toEqual([1]);
});

// The drag never ends, so the row can come only from what the wheel reported in passing.
test('确定 during a turn takes the row in the middle', () => {
  render(sheet(true));
  fireEvent(screen.getByText('2025'), 'scrollBeginDrag');
  turnTo(-30);
  expect(confirm()).toEqual([0]);
});
