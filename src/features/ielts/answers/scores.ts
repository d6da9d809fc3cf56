import type { Grading, Numeric } from '../records';

export const ASPECTS = [
  { key: 'fluent', name: '流利', icon: 'pf-ll.png' },
  { key: 'vocabulary', name: '词汇', icon: 'pf-ch.png' },
  { key: 'syntax', name: '语法', icon: 'pf-yf.png' },
  { key: 'sounds', name: '发音', icon: 'pf-fy.png' },
] as const;

const bandOf = (score?: Numeric | null) => Number.parseFloat(String(score));

/** "6.0", and nothing for a score that isn't there. */
export function scoreText(score?: Numeric | null) {
  const band = bandOf(score);
  return Number.isNaN(band) ? '' : band.toFixed(1);
}

/** A fresh answer waits for them. */
export const hasScores = (grading: Grading) =>
  [...ASPECTS.map(({ key }) => grading[`${key}_score`]), grading.average_score].some(
    (score) => scoreText(score) !== '',
  );

/** There is a gauge for each half band from 0 to 9.5. */
export function bandPicture(score?: Numeric | null) {
  const band = bandOf(score);
  return Number.isInteger(band * 2) && band >= 0 && band < 10 ? `progress${band}.png` : undefined;
}
