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

/** The server writes lists of ids as one text. */
export type ServerBoard = Partial<Omit<Dashboard, 'intention_area' | 'id_clss' | 'loaded'>> & {
  intention_area?: string | null;
  id_clss?: string | null;
};

const idsOf = (text: string | null = '') => (text ?? '').split(',').filter(Boolean).map(Number);

export const boardOf = (board: ServerBoard): Dashboard => ({
  ...NO_BOARD,
  ...withoutNulls(board),
  intention_area: idsOf(board.intention_area),
  id_clss: idsOf(board.id_clss),
  loaded: true,
});
