import { stores } from '#/core/state/stores';

const DEGREES = [5, 6, 7, 9, 10, 11];
const FORWARD_DEGREES = [0, 1, 3];

const codeIn = (text?: string | null) => Number.parseInt(text || '0', 10);

/** Students on these ways are consulted by whoever is on duty, not by one consultant. */
export function shouldShowOnlineConsult(): boolean {
  const { degrees, forward_degrees } = stores.userStore.info ?? {};
  return DEGREES.includes(codeIn(degrees)) && FORWARD_DEGREES.includes(codeIn(forward_degrees));
}
