/** A programme's length as the filters number it: one year, up to two, two, more. */
export function durationOption(months: number): number {
  if (months <= 12) return 2;
  if (months < 24) return 3;
  return months === 24 ? 4 : 5;
}
