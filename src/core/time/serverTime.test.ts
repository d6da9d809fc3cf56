import { parseServerTime } from './serverTime';

test.each([
  ['2026-03-01 09:30:00', '2026-03-01T01:30:00.000Z'],
  ['2026-3-1 9:30', '2026-03-01T01:30:00.000Z'],
  ['2026-03-01', '2026-02-28T16:00:00.000Z'],
])('%s is Beijing time wherever the device is', (text, instant) => {
  expect(new Date(parseServerTime(text)).toISOString()).toBe(instant);
});

test('other texts are no time', () => {
  expect(parseServerTime('刚刚')).toBeNaN();
});
