export type Fit = {
  /** Something is cut off: the text needs its "more" button. */
  isCut: boolean;
  isMeasured: boolean;
};

type Report = {
  text: string;
  /** The laid-out lines with their texts. */
  lines: readonly string[];
  /** So many lines are shown. */
  limit: number;
  /** A text that fills its lines to the last leaves the answer as it is. */
  keepWhenFull?: boolean;
};

/**
 * Whether a text fits, from what the platform tells of its lines. Android and browsers also tell of the lines
 * that are cut off; iPhones don't, and can put all the rest into the last one.
 */
export function fitLines(before: Fit, { text, lines, limit, keepWhenFull = false }: Report): Fit {
  // Once measured, more lines only mean that the whole text is shown.
  if (lines.length > limit) return before.isMeasured ? before : { isCut: true, isMeasured: true };
  if (lines.length < limit) return { isCut: false, isMeasured: true };

  const last = lines.at(-1) ?? '';
  if (!text.endsWith(last)) return { ...before, isCut: true };

  const holdsRest = lines.slice(0, -1).every((line) => line.length < last.length);
  return { isCut: holdsRest || (keepWhenFull && before.isCut), isMeasured: true };
}
