/** Ranks by year; null where a year has none. */
export type Series = (number | null)[];

const LONG_GAP = 6;

/** The points of the dashed line: flat before the first rank, straight across gaps, nothing elsewhere. */
function fillArray(ranks: Readonly<Series>): Series {
  const bridges: Series = ranks.map(() => null);
  for (let index = 0; index < ranks.length; index++) {
    if (ranks[index] !== null) continue;
    const before = ranks[index - 1] ?? null;
    if (index > 0) bridges[index - 1] = before;

    const end = ranks.findIndex((rank, at) => at > index && rank);
    const after = ranks[end];
    if (!after) continue;
    const from = before ?? after;
    const step = (after - from) / (end - index + 1);
    for (let at = index; at < end; at++) bridges[at] = from + (at - index + 1) * step;
    bridges[end] = after;
    index = end;
  }
  return bridges;
}

/** Puts a 0 into the middle of every long gap, in place. Answers the last one's index, or -1. */
function fillMiddleNulls(series: Series): number {
  let mark = -1;
  let length = 0;
  series.forEach((value, index) => {
    if (value === null) length += 1;
    if (value === null && index < series.length - 1) return;
    if (length >= LONG_GAP) {
      const start = value === null ? index - length + 1 : index - length;
      mark = Math.floor((start + index - 1) / 2);
      series[mark] = 0;
    }
    length = 0;
  });
  return mark;
}

/** The library leaves out the axis of a window without any value, so long gaps get one that can't be seen. */
function withSentinel(values: Readonly<Series>, max: number): Series {
  const first = values.findIndex((value) => value !== null);
  if (first < 0) return [];
  const series = [...values];
  if (first >= LONG_GAP) series[0] = max + 1;
  const mark = fillMiddleNulls(series);
  if (mark >= 0) series[mark] = max + 1;
  return series;
}

/** The solid line of the known ranks and the dashed one across their gaps. `max` is the chart's worst rank. */
export const rankSeries = (ranks: Readonly<Series>, max: number) => ({
  data: withSentinel(ranks, max),
  dataDashed: withSentinel(fillArray(ranks), max),
});
