/*
 * Runs the loading indicator on fake timers and checks when it is on screen: not at all for brief
 * work, otherwise from 300 ms on and, once up, for 500 ms even if the work ends sooner.
 */
import { loadingToast, toast } from './toast';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** When the indicator is on screen, for work of this length. */
function shownDuring(work: number): [from: number, to: number] | null {
  const shown: number[] = [];
  toast.loading('上传中');
  for (let time = 0; time < 2000; time += 100) {
    if (time === work) toast.hide();
    if (loadingToast.shown) shown.push(time);
    jest.advanceTimersByTime(100);
  }
  const [from] = shown;
  // Samples lie 100 ms apart, so one last seen at 700 was up until 800.
  return from === undefined ? null : [from, (shown.at(-1) ?? 0) + 100];
}

test.each([
  [200, null],
  [400, [300, 800]],
  [1200, [300, 1200]],
])('work of %i ms shows its indicator during %j', (work, expected) => {
  expect(shownDuring(work)).toEqual(expected);
});

test('an indicator goes though the clock was set back', () => {
  toast.loading('上传中');
  jest.advanceTimersByTime(1000);
  jest.setSystemTime(Date.now() - 3_600_000);
  toast.hide();
  expect(loadingToast.shown).toBeNull();
});
