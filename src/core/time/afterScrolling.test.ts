import { afterScrolling } from './afterScrolling';

test.each([
  ['without a scroll', [], 3000],
  ['after an early scroll', [500], 3000],
  ['after a scroll that goes on', [2500, 3200, 3900], 4900],
])('work that can wait runs once %s', (_case, scrolls, expected) => {
  jest.useFakeTimers({ now: 0 });
  const page = new EventTarget();
  Object.assign(globalThis, { document: page });
  const times: number[] = [];
  afterScrolling(3000, () => times.push(Date.now()));
  for (const time of [...scrolls, 9000]) {
    setTimeout(() => page.dispatchEvent(new Event('scroll')), time);
  }
  jest.runAllTimers();
  expect(times).toEqual([expected]);
  jest.useRealTimers();
});
