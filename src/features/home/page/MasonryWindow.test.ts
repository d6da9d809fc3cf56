/*
 * Plays scrolls against a window and its columns, with time under the test's control. Each step
 * moves the view and reads the range at once, before a batch can run, so it shows what a student
 * would see in that very frame.
 */
import { MasonryColumns } from './MasonryColumns';
import { MasonryWindow } from './MasonryWindow';

const SCREEN = 600;
const CARD = 300;
const FRAME = 16;

const keys = (count: number, name = 'card') =>
  Array.from({ length: count }, (_, index) => `${name} ${index}`);

beforeEach(() => {
  jest.useFakeTimers();
  // Frames become timers, so that advancing the fake clock runs them too. Number turns Node's
  // timer object into an id, as a frame has.
  globalThis.requestAnimationFrame = (run) => Number(setTimeout(run, FRAME));
  globalThis.cancelAnimationFrame = (frame) => clearTimeout(frame ?? undefined);
});
afterEach(() => jest.useRealTimers());

function show(count: number) {
  const columns = new MasonryColumns(CARD);
  const drawn = new MasonryWindow(columns);
  const onChange = jest.fn();
  drawn.setKeys(keys(count));
  const leave = drawn.subscribe(onChange);
  const scroll = (top: number) => {
    drawn.hurry();
    drawn.look(top, SCREEN);
    const [seen, range] = [columns.between(top, top + SCREEN), drawn.getRange()];
    // A hole is a card in view that lies outside the drawn range, at either end.
    return { hasHole: seen.from < range.from || range.to < seen.to, size: range.to - range.from };
  };
  return { drawn, onChange, leave, scroll };
}

// Steps count in hundreds of pixels; the last value is how many frames pass after each. With 0 no
// batch ever arrives, so the view has to be filled by `look` alone.
test.each([
  ['down and up again', [...Array(200).keys(), ...[...Array(200).keys()].reverse()], 1],
  ['faster than frames come', [...Array(50).keys()].map((step) => step * 4), 0],
  ['in jumps', [0, 250, 100, 0], 1],
])('a scroll %s shows no hole and leaves the far cards out', (_way, steps, frames) => {
  const { scroll } = show(200);
  for (const step of steps) {
    const { hasHole, size } = scroll(step * 100);
    expect(hasHole).toBe(false);
    expect(size).toBeLessThan(40);
    jest.advanceTimersByTime(frames * FRAME);
  }
});

test('cards come in batches, and a further page with its first', () => {
  const { drawn, onChange, scroll } = show(40);
  for (let top = 0; top <= 5400; top += 100) {
    scroll(top);
    jest.advanceTimersByTime(FRAME);
  }
  expect(drawn.getRange().to).toBe(40);
  expect(onChange.mock.calls.length).toBeLessThan(5);

  drawn.setKeys(keys(100));
  // The range grows from 40 to 60 inside setKeys, before any frame has passed.
  expect(drawn.getRange().to).toBe(60);
});

test('a list that is gone gets no further batch', () => {
  const { drawn, leave } = show(40);
  drawn.look(0, SCREEN);
  // Subscribing has already set the timer; `look` adds no second one while a batch is pending.
  expect(jest.getTimerCount()).toBe(1);
  leave();
  expect(jest.getTimerCount()).toBe(0);
});
