/*
 * Turns a school's yearly ranks into chart options, with the axes, the line and the zoom taken
 * from the shared rank options.
 */
import { lastYears, rankAxes, rankLine } from '#/ui/chart/rankOptions';
import type { RankChartData } from '../records';

export const LINE_COLOR = '#2272FF';

/** The chart of a school's ranks, or none without any. A year without a rank is a gap. */
export function historyChart(data?: RankChartData | null) {
  const points = data?.list ?? [];
  // A rank that is missing, 0 or not a number becomes null, which keeps its place so that ranks
  // and years stay aligned.
  const ranks = points.map(({ rank }) => Number(rank) || null);
  const known = ranks.filter((rank) => rank !== null);
  if (known.length === 0) return null;

  const years = points.map(({ year }) => String(Number(year)));
  // The added 1 keeps the bounds apart when all ranks are equal: 5 and 5 give 5 and 6.
  const { xAxis, yAxis } = rankAxes(years, Math.min(...known), Math.max(...known) + 1);
  const line = rankLine(ranks, LINE_COLOR, ['rgba(59, 130, 246, 0.5)', 'rgba(59, 130, 246, 0.1)']);
  return {
    xAxis: { ...xAxis, axisLine: { ...xAxis.axisLine, lineStyle: { color: '#9a9b9c' } } },
    yAxis,
    series: [{ ...line, label: { show: true, position: 'top' } }],
    tooltip: { trigger: 'axis', confine: true },
    grid: { left: 35, right: 16, bottom: 20, top: 20, containLabel: false },
    dataZoom: lastYears(points.length),
  };
}
