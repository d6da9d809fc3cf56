import { TOPICS } from '../store/searchAll';

export const BAND = 10;
export const TITLE = 46;
/** The section bar with the room around it. */
export const SECTION_BAR = 43;

/** A title that has come so near to the top begins the section that is being read. */
const PROBE = 120;

/**
 * Which section the guesses follow, and which is stretched so that it can be scrolled to the top. On a page of
 * two sections or fewer, the guesses are stretched instead.
 */
export function blockPlan(types: readonly number[], hasGuesses: boolean) {
  const listed = (type?: number) => (type === TOPICS ? undefined : type);
  return {
    guessesAfter: hasGuesses ? listed(types[1] ?? types[0]) : undefined,
    stretched: hasGuesses && types.length <= 2 ? undefined : listed(types.at(-1)),
  };
}

type Scroll = { offset: number; screenHeight: number; contentHeight: number; isAndroid: boolean };

/** The section that is being read. `titles` holds where each one's title stands. */
export function sectionAt(
  types: readonly number[],
  titles: Partial<Record<number, number>>,
  { offset, screenHeight, contentHeight, isAndroid }: Scroll,
) {
  if (offset < 0) return types[0];
  if (offset + screenHeight - PROBE + (isAndroid ? 60 : 0) > contentHeight) return types.at(-1);
  const below = types.findIndex((type) => (titles[type] ?? Infinity) > offset + PROBE);
  return below < 0 ? types.at(-1) : types[Math.max(0, below - 1)];
}
