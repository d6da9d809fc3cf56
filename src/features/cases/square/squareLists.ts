/*
 * Makes the loaders behind the square's lists, which differ in how they find the next page.
 * `caseList` asks for numbered pages of 20, while `focusList` sends back the cursors from the last
 * answer. Those live in a closure, so two loaders never share a position.
 */
import { api } from '#/api/catalogue';
import type { Fields } from '#/api/types';
import type { CaseRecord } from '#/cards/records';
import { PageLoader } from '#/ui/lists/PageLoader';
import { readPage, type ServerPage } from '#/ui/lists/readPage';
import type { FocusRecommendation } from './FocusRecommendation';

const FIRST_CURSORS = { college_cursor: 0, major_cursor: 0, has_college: 1, has_major: 1 };

type FocusPage = typeof FIRST_CURSORS & { list?: FocusRecommendation[] | null };

export const caseList = (model: Fields) =>
  new PageLoader<CaseRecord, ServerPage<CaseRecord>>({
    load: (page) => api.getSquareList({ page, page_size: 20, ...model }),
    read: readPage,
    quiet: true,
  });

/** Has no page numbers: each answer says where the next one begins. */
export function focusList() {
  let cursors = FIRST_CURSORS;
  return new PageLoader<FocusRecommendation, FocusPage>({
    // Page 1 ignores the kept cursors, so a reload starts at the top instead of going on where the
    // last answer stopped.
    load: (page) => api.squareFocusRecommend(page === 1 ? FIRST_CURSORS : cursors),
    // The list ends only when both flags are zero; colleges may run out while majors still go on.
    read: ({ list, has_college, has_major }) => ({
      rows: list ?? [],
      total: 0,
      end: !Number(has_college) && !Number(has_major),
    }),
    onAnswer: ({ college_cursor, major_cursor, has_college, has_major }) => {
      cursors = { college_cursor, major_cursor, has_college, has_major };
    },
    quiet: true,
  });
}
