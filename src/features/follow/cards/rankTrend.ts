import { rankAxes, rankLine } from '#/ui/chart/rankOptions';
import { rankSeries } from '#/ui/chart/rankSeries';

const BLUE = '#2272FF';
const FADE: [string, string] = ['rgba(59, 130, 246, 0.5)', 'rgba(59, 130, 246, 0.1)'];

/** The server writes a year without a rank in many ways: false, 0, "", "0", "-". */
const rankIn = (value: unknown) => (Number.isFinite(Number(value)) && Number(value)) || null;

/** The chart's options. Only ranks that there were get a marker and a number; what fills gaps stays mute. */
export function rankTrend(datax: readonly string[], datay: readonly unknown[]) {
  const ranks = datay.map(rankIn);
  const known = ranks.filter((rank) => rank !== null);
  const [min, max] = known.length > 0 ? [Math.min(...known), Math.max(...known)] : [0, 1];
  const { data, dataDashed } = rankSeries(ranks, max);
  const { xAxis, yAxis } = rankAxes(datax, min, max + 1);
  return {
    backgroundColor: '#F6F7FC',
    silent: true,
    xAxis,
    // The margin keeps the axis' numbers clear of the first year's own.
    yAxis: { ...yAxis, axisLabel: { showMaxLabel: false, margin: 13 } },
    grid: { left: max > 99 ? 40 : 30, right: 40, top: 30, bottom: 30, containLabel: false },
    series: [
      {
        ...rankLine(data, BLUE, FADE),
        data: data.map((value, year) =>
          ranks[year] === value ? value : { value, symbol: 'none', label: { show: false } },
        ),
        showAllSymbol: true,
        label: { show: true, position: 'top' },
      },
      rankLine(dataDashed, BLUE, FADE, true),
    ],
  };
}
