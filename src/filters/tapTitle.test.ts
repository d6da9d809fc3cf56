/*
 * Runs the bar through taps on its own and on other titles, passing `!bar.show` as the titles do,
 * so an open bar sends false.
 */
import { tapTitle } from './tapTitle';

test.each([
  ['opens its panel', { currentTab: 0, show: false }, 0, { currentTab: 0, show: true }],
  ['opens another panel', { currentTab: 0, show: false }, 2, { currentTab: 2, show: true }],
  ['changes the open panel', { currentTab: 0, show: true }, 2, { currentTab: 2, show: true }],
  ['closes its own', { currentTab: 2, show: true }, 2, { currentTab: 2, show: false }],
])('a tap on a title %s', (_, bar, index, next) => {
  expect(tapTitle(bar, !bar.show, index)).toEqual(next);
});
