import { colors } from '#/ui/theme';
import type { Series } from './rankSeries';

const WINDOW = 6;

/** Years from edge to edge, the best rank at the top. */
export const rankAxes = (years: readonly unknown[], min: number, max: number) => ({
  xAxis: { type: 'category', data: years, boundaryGap: false, axisLine: { onZero: false } },
  yAxis: {
    type: 'value',
    inverse: true,
    min,
    max,
    minInterval: 1,
    axisLine: { show: false },
    axisTick: { show: false },
  },
});

/** Opens on the last six years; a finger pans and zooms. Up and down it still scrolls the page. */
export const lastYears = (count: number) => [
  {
    type: 'inside',
    startValue: Math.max(0, count - WINDOW),
    endValue: count - 1,
    preventDefaultMouseMove: false,
  },
];

/** A line of ranks over an area that fades from the first colour of `fade` to the second. */
export function rankLine(data: Series, color: string, fade: [string, string], isDashed = false) {
  const colorStops = fade.map((stop, offset) => ({ offset, color: stop }));
  return {
    type: 'line',
    data,
    symbol: isDashed ? 'none' : 'circle',
    symbolSize: 8,
    lineStyle: { color, width: 2, type: isDashed ? 'dashed' : 'solid' },
    itemStyle: { color },
    emphasis: { itemStyle: { color, borderColor: colors.white, borderWidth: 2 } },
    areaStyle: { origin: 'end', color: { type: 'linear', x: 0, y: 0, x2: 0, y2: 1, colorStops } },
  };
}
