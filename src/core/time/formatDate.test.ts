import { globals } from '#/core/settings/globals';
import { isOnlineCall } from '#/core/settings/isOnlineCall';
import { formatDate, formatSecondTime, getTimeByZone } from './formatDate';

afterEach(() => jest.useRealTimers());

test('each letter stands for its field, padded when written twice', () => {
  const date = new Date(2024, 2, 5, 9, 7, 3, 45);
  expect(formatDate(undefined, date)).toBe('2024-03-05');
  expect(formatDate('yy M d HH:mm:ss S q MM', date)).toBe('24 3 5 09:07:03 45 1 MM');
});

test.each([
  [0, '00:00:00'],
  [59.9, '00:00:59'],
  [61, '00:01:01'],
  [3700, '00:61:40'],
  ['12s', '00:00:12'],
  [1e-7, '00:00:00'],
  [Number.NaN, '00:00:00'],
])('%p seconds are %s', (seconds, text) => {
  expect(formatSecondTime(seconds)).toBe(text);
});

test('a date shows the clocks of another zone', () => {
  const time = getTimeByZone(-5, Date.parse('2026-07-01T02:30:00Z'));
  expect(formatDate('d H:m', time)).toBe('30 21:30');
});

test.each([
  ['08:59:59', false],
  ['09:00:00', true],
  ['22:59:59', true],
  ['23:00:00', false],
])('at %s in Beijing consultants answer: %p', (time, online) => {
  jest.useFakeTimers({ now: Date.parse(`2026-03-01T${time}+08:00`) });
  expect(isOnlineCall()).toBe(online);
  jest.replaceProperty(globals, 'CONFIG_ONLINE', true);
  expect(isOnlineCall()).toBe(true);
  jest.restoreAllMocks();
});
