/*
 * Runs the scroller on fake timers and compares offsets at exact moments.
 */
import { AutoScroll } from './AutoScroll';

function page() {
  jest.useFakeTimers();
  Object.assign(globalThis, {
    // A frame takes 10 fake milliseconds, so advancing the timers also advances the scroll.
    requestAnimationFrame: (run: () => void) => setTimeout(run, 10),
    cancelAnimationFrame: clearTimeout,
  });
  // Reports each offset back at once, as the page's scroll events do.
  const scroll: AutoScroll = new AutoScroll((offset) => {
    scroll.offset = offset;
  });
  return { scroll, done: jest.fn() };
}

test('a scroll eases to its target, drops a request within 400 ms, and then lets the waiting run', () => {
  const { scroll, done } = page();
  scroll.smoothScrollTo(800);
  scroll.afterwards(done);
  jest.advanceTimersByTime(200);
  // A quarter of the 800 ms has passed: 2 × 0.25² = 0.125, and 0.125 of 800 is 100.
  expect(scroll.offset).toBe(100);
  scroll.smoothScrollTo(50);
  jest.advanceTimersByTime(590);
  expect(done).not.toHaveBeenCalled();
  jest.advanceTimersByTime(10);
  expect([scroll.offset, done.mock.calls.length]).toEqual([800, 1]);
  scroll.afterwards(done);
  expect(done).toHaveBeenCalledTimes(2);
});

test('a later request replaces it, and stops at the top of the page', () => {
  const { scroll, done } = page();
  scroll.smoothScrollTo(800);
  scroll.afterwards(done);
  jest.advanceTimersByTime(400);
  // Exactly 400 ms is enough to be accepted.
  scroll.smoothScrollTo(-50);
  expect(done).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(2000);
  expect(scroll.offset).toBe(0);
});
