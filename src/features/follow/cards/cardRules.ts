import { isSet } from '#/core/values/isSet';

type Figure = number | string | null | undefined;

export const isGiven = (figure: Figure) => figure != null && figure !== '';

export const figureText = (figure: Figure, unit = '') => (isSet(figure) ? `${figure}${unit}` : '/');

export function comparisonText(change: Figure, unit = '') {
  const by = Number(change);
  return by ? ` ${by > 0 ? '+' : '-'}${Math.abs(by)}${unit}` : ' 持平';
}

export function roundText(place: number, dates: number, round: Figure) {
  if (place === 0) return '开放申请';
  return dates > 2 ? `Round${round ?? ''}截止申请` : '截止申请';
}

/** So many lines, less the room for the dots and the link. Half an emoji goes too. */
export const cutText = (lines: readonly string[], most: number) =>
  `${lines
    .slice(0, most)
    .join('')
    .trim()
    .slice(0, -4)
    .replace(/[\uD800-\uDBFF]$/, '')}... `;
