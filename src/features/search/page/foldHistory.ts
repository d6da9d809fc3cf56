const LONG = 10;
/** A chip's padding and margin, and also the width of the arrow. */
const FRAME = 26;

export const chipText = (keyword: string) => {
  const letters = [...keyword];
  return letters.length < LONG ? keyword : `${letters.slice(0, LONG - 1).join('')}...`;
};

/** How many chips fit into two rows, estimated from their letters. Null when all do. */
export function foldedCount(keywords: readonly string[], screenWidth: number): number | null {
  const letter = (12 * screenWidth) / 375;
  let row = 1;
  let used = 0;
  for (const [index, keyword] of keywords.entries()) {
    const { length } = [...keyword];
    const width = (length < LONG ? length : 10.5) * letter + FRAME;
    const reserve = row === 2 && index < keywords.length - 1 ? FRAME : 0;
    used += width;
    if (used + reserve < screenWidth - 38) continue;
    if (row === 2) return index;
    row = 2;
    used = width;
  }
  return null;
}
