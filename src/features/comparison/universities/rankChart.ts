/*
 * Builds the options of a line chart for two schools, with a script that goes along as text. Both
 * schools share one axis of years and one range of ranks. Each gets two lines, a solid one and a
 * dashed one, in the colour of its side. The order of the series matters, since the script
 * addresses them by index.
 */
import { lastYears, rankAxes, rankLine } from '#/ui/chart/rankOptions';
import { rankSeries } from '#/ui/chart/rankSeries';
import type { UnivPkItem } from './records';
import { LEFT, RIGHT } from './sides';

type School = Pick<UnivPkItem, 'univ_cname' | 'chart'>;

const SIDES: { color: string; fade: [string, string] }[] = [
  { color: LEFT.color, fade: ['rgba(34,114,255,0.26)', 'rgba(34,114,255,0)'] },
  { color: RIGHT.color, fade: ['rgba(214,190,184,0.4)', 'rgba(255,107,11,0)'] },
];

/**
 * Runs as text beside the chart, so it can't reach this module's variables: `options`, `chart`,
 * `escapeHtml` and `report` have to exist where it runs. The tooltip cuts a name over 6 characters
 * to 5 and an ellipsis, and shows "-" for a rank that is no positive number within the axis. The
 * window is reported in years: of 8 years, a range from 25 to 100 percent is slice(2, 8), the last
 * six.
 */
const SCRIPT = `
options.tooltip.formatter = function (rows) {
  return rows.map(function (row) {
    var series = options.series[row.seriesIndex];
    var name = series.name.length > 6 ? series.name.slice(0, 5) + '…' : series.name;
    var isRank = typeof row.value === 'number' && row.value > 0 &&
      row.value >= options.yAxis.min && row.value <= options.yAxis.max;
    return '<div style="display:flex;justify-content:space-between;font-size:11px;font-weight:bold">' +
      '<span>' + escapeHtml(name) + '：</span>' +
      '<span style="color:' + series.lineStyle.color + '">' + (isRank ? row.value : '-') + '</span></div>';
  }).join('');
};
chart.on('datazoom', function (change) {
  var shown = chart.getOption().dataZoom[0];
  var indices = [];
  for (var index = shown.startValue; index <= shown.endValue; index++) indices.push(index);
  chart.dispatchAction({ type: 'downplay' });
  chart.dispatchAction({ type: 'highlight', seriesIndex: [0, 1], dataIndex: indices });

  var range = change.batch ? change.batch[0] : change;
  var all = options.xAxis.data;
  var years = all.slice(Math.floor(range.start * all.length / 100), Math.ceil(range.end * all.length / 100));
  report('chart_window', { startYear: years[0], endYear: years[years.length - 1] });
});`;

/** The ranks of two schools over the years; null when neither has a year. */
export function rankChart(left?: School, right?: School) {
  const years = left?.chart?.year_list ?? right?.chart?.year_list ?? [];
  if (years.length === 0) return null;
  const max = Math.max(left?.chart?.max ?? 0, right?.chart?.max ?? 0);
  // A side without a minimum counts as 0: one school from 5 gives an axis from 0, while minimums
  // of 5 and 20 give 5.
  const min = Math.min(left?.chart?.min ?? 0, right?.chart?.min ?? 0);

  const sides = SIDES.map((side, index) => {
    const school = index === 0 ? left : right;
    // A null has to stay null, as Number(null) would make it a rank of 0.
    const ranks = (school?.chart?.ranks ?? []).map((rank) => rank && Number(rank));
    return { ...side, name: school?.univ_cname ?? '', ...rankSeries(ranks, max) };
  });
  // Solid lines come first and take the indices 0 and 1, which the script highlights. The dashed
  // ones follow at 2 and 3, without a tooltip, so that no school is listed twice.
  const options = {
    ...rankAxes(years, min, max),
    grid: { left: 30, right: 16, top: 20, bottom: 20 },
    dataZoom: lastYears(years.length),
    tooltip: { trigger: 'axis', confine: true },
    series: [
      ...sides.map(({ name, data, color, fade }) => ({ name, ...rankLine(data, color, fade) })),
      ...sides.map(({ name, dataDashed, color, fade }) => ({
        name,
        ...rankLine(dataDashed, color, fade, true),
        tooltip: { show: false },
      })),
    ],
  };
  return { options, script: SCRIPT };
}
