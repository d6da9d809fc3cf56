/*
 * Judges from four dashboard fields whether anything is set, and picks what the card shows: null,
 * 'invitation' or two joined lines.
 */
import type { Dashboard } from '#/account/types';

export const isBoardSet = (board: Dashboard): boolean =>
  Boolean(
    board.college_name || board.major_name || board.intention_area_title || board.id_clss_title,
  );

const joined = (...texts: string[]) => texts.filter(Boolean).join(' | ');

/** What the board's card shows. A complete board needs none. */
export function boardCard(board: Dashboard) {
  const { loaded, college_name, major_name, intention_area_title, id_clss_title } = board;
  // `id_clss_title` isn't asked for here: college, major and area alone complete a board.
  if (!loaded || (college_name && major_name && intention_area_title)) return null;
  if (!isBoardSet(board)) return 'invitation';
  return {
    background: joined(college_name, major_name),
    intention: joined(intention_area_title, id_clss_title),
  };
}
