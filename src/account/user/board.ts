/*
 * Turns what the server says of a student's board into the full `Dashboard` that the app works
 * with. `boardOf` lays the answer over the empty board, then sets both id lists through `idsOf`,
 * since they may arrive as text.
 */
import type { Id } from '#/api/catalogue/Id';
import { withoutNulls } from '#/core/values/withoutNulls';
import type { CaseInfo, Dashboard } from '../types';

export const NO_BOARD: Dashboard = {
  is_abroad: 0,
  college_id: 0,
  college_name: '',
  major_id: 0,
  major_name: '',
  intention_area: [],
  intention_area_title: '',
  id_clss: [],
  id_clss_title: '',
  loaded: false,
};

export const NO_CASE_INFO: CaseInfo = {
  recommend_case: null,
  dreamschool_case: null,
  sameschool_case: null,
  subfilter: [],
  loaded: false,
};

/** Ids come as one text, or as a list. */
export type ServerBoard = Partial<Omit<Dashboard, 'intention_area' | 'id_clss' | 'loaded'>> & {
  intention_area?: string | readonly Id[] | null;
  id_clss?: string | readonly Id[] | null;
};

/**
 * A list goes through text as well: [7, '11'] becomes '7,11' and then [7, 11]. The filter drops
 * the '' that splitting an empty text leaves, yet keeps '0', which is a non-empty text.
 */
const idsOf = (ids: ServerBoard['id_clss']) =>
  String(ids ?? '')
    .split(',')
    .filter(Boolean)
    .map(Number);

export const boardOf = (board: ServerBoard): Dashboard => ({
  ...NO_BOARD,
  ...withoutNulls(board),
  intention_area: idsOf(board.intention_area),
  id_clss: idsOf(board.id_clss),
  loaded: true,
});
