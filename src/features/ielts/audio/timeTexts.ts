/**
 * Writes lengths of time as short texts, from milliseconds or from seconds, with fractions of a
 * second dropped.
 */
const twoDigits = (number: number) => String(number).padStart(2, '0');

/** "02:59" */
export function clockText(milliseconds: number) {
  const seconds = Math.floor(milliseconds / 1000);
  return `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`;
}

/** A recording's length: 45", 60", 1'05". */
export function durationLabel(length?: number | null) {
  // Null, undefined and NaN count as 0. Rounding comes before the comparison, so 60.4 still reads
  // 60".
  const seconds = Math.floor(Number(length) || 0);
  return seconds <= 60 ? `${seconds}"` : `${Math.floor(seconds / 60)}'${twoDigits(seconds % 60)}"`;
}
