/*
 * Checks which ranks the trend marks, how its axis is bounded, and that its text stays harmless
 * inside the chart's page.
 */
import { chartPage } from '#/ui/chart/chartPage';
import { rankTrend } from './rankTrend';

/**
 * Years count up from 2018, one for each rank.
 */
const chartOf = (ranks: unknown[]) =>
  rankTrend(
    ranks.map((_, year) => String(2018 + year)),
    ranks,
  );

test('only ranks that there were are marked and printed', () => {
  const { series, yAxis } = chartOf([0, '', false, ' ', '0', null, '-', '50', 60]);
  // 61 is one more than the worst rank, 60.
  const mute = { value: 61, symbol: 'none', label: { show: false } };
  expect(series[0]?.data).toEqual([mute, null, null, mute, null, null, null, 50, 60]);
  expect(series[1]).toMatchObject({ symbol: 'none', data: [...Array(8).fill(50), null] });
  expect(series[1]).not.toHaveProperty('label');
  expect(yAxis).toMatchObject({ min: 50, max: 61 });
});

// With 7 and 100 the axis ends at 101, and three digits widen the margin to 40.
test.each([
  [[], 0, 2, 30],
  [[99], 99, 100, 30],
  [[7, 100], 7, 101, 40],
])('the axis of %j', (ranks, min, max, left) => {
  expect(chartOf(ranks)).toMatchObject({ yAxis: { min, max }, grid: { left } });
});

test('a year cannot end the script', () => {
  expect(chartPage({ options: rankTrend(['</script><b>'], [1]) })).not.toContain('<b>');
});
