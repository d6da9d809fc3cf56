type Place = { top: number; height: number };

/** So much of a group counts as seeing it. */
const PART = 0.1;

/** The first group that shows in a list scrolled to `offset`; −1 for none. */
export const firstVisible = (
  places: readonly (Place | undefined)[],
  offset: number,
  viewHeight: number,
): number =>
  places.findIndex((place) => {
    if (!place) return false;
    const { top, height } = place;
    const shown = Math.min(top + height, offset + viewHeight) - Math.max(top, offset);
    return shown > 0 && (shown >= height * PART || shown >= viewHeight);
  });
