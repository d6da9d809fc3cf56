/*
 * Calls the handlers of `ScrollWatch` by hand, with fake timers for its waits, and compares the
 * reported phases with the expected order.
 */
import { ScrollWatch } from './ScrollWatch';

const calls: unknown[] = [];
const phases = {
  onDragBegin: () => calls.push('drag'),
  onFlingBegin: () => calls.push('fling'),
  onSettled: (flung: boolean) => calls.push(flung),
};

beforeEach(() => {
  jest.useFakeTimers();
  calls.length = 0;
});
afterEach(() => jest.useRealTimers());

test('phones: every movement ends once, also one that the system keeps silent about', () => {
  const { props, scrollTo } = new ScrollWatch({ current: phases });
  props.onScrollBeginDrag();
  props.onScrollEndDrag();
  props.onMomentumScrollBegin();
  props.onMomentumScrollEnd();
  jest.runAllTimers();
  // `splice(0)` also empties the list for the next movement.
  expect(calls.splice(0)).toEqual(['drag', 'fling', true]);

  props.onScrollBeginDrag();
  props.onScrollEndDrag();
  jest.runAllTimers();
  expect(calls.splice(0)).toEqual(['drag', false]);

  // The momentum's end cancels the wait of the first call, so that one settles once; the second
  // settles by its timer.
  scrollTo({ y: 100 });
  props.onMomentumScrollEnd();
  scrollTo({ y: 100 });
  jest.runAllTimers();
  expect(calls).toEqual([true, true]);
});
