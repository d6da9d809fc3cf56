/*
 * Serves the boards of programmes: those ranked by applications, by offers or by a requested type,
 * and the UK boards for a direction or a whole class. The first group shares `topRows`, which
 * differs only in the type it passes on. A UK request tries the most specific board first, falls
 * back to the class, and explains the result in `tips`.
 */
import { STUDY_CLASSES } from '../data/directions.ts';
import type { Family, Fields } from '../family.ts';
import { pageOf } from '../fields/pageOf.ts';
import { BOARD_YEARS, topBoard } from '../find/topBoard.ts';
import { UK_YEARS, ukBoard } from '../rows/ukAdmissions.ts';

function topRows(fields: Fields, type: number) {
  // Ranks are given before the page is cut, so the second page continues the count instead of
  // starting again at 1.
  const rows = topBoard(Number(fields.country_id), Number(fields.aply_year), type).map(
    ({ id, university, cname, ename }, index) => ({
      major_aply: id,
      major_name: university.name + cname,
      major_ename: ename,
      logo: university.logo,
      rank: index + 1,
      apply_rank: index + 1,
    }),
  );
  // Returns the bare rows, without a total or page count.
  return pageOf(rows, fields).data;
}

const WHOLE_CLASS = 3;

/** Programmes ranked by applications and offers. */
export const programmeBoards: Family = {
  'applyoffer/rankingyears': () => BOARD_YEARS.map((id) => ({ id, name: `${id}年` })),
  'applyoffer/applyranking': ({ fields }) => topRows(fields, 1),
  'applyoffer/successfulranking': ({ fields }) => topRows(fields, 2),
  'applyoffer/dsranking': ({ fields }) => topRows(fields, Number(fields.type)),

  'applyRank/years': () => UK_YEARS,
  /** A direction without a board of its own shows that of its class. */
  'applyRank/index': ({ fields }) => {
    const id = Number(fields.relate_id);
    const isClass = Number(fields.rank_type) === WHOLE_CLASS;
    // `relate_id` names a class or a direction depending on `rank_type`. For a class no direction
    // is looked up, so a direction with the same number can't be taken by mistake.
    const direction = isClass
      ? undefined
      : STUDY_CLASSES.flatMap((one) => one.directions).find((one) => one.id === id);
    const studyClass = isClass ? STUDY_CLASSES.find((one) => one.id === id) : direction?.studyClass;
    const boardOf = (subject: Parameters<typeof ukBoard>[0]) =>
      ukBoard(subject, Number(fields.rank_year), Number(fields.rank_from));

    const own = boardOf(direction ?? studyClass);
    if (own.length > 0) return { rank_list: own, is_have: true, tips: '' };
    // For a request about a class this asks for the same empty board again, so the second tip is
    // chosen. The first tip, which names the direction, comes up only when a direction's class has
    // a board.
    const rank_list = boardOf(studyClass);
    const tips = rank_list.length
      ? `${direction?.name}方向暂无专业上榜，为你展示${studyClass?.name}的榜单`
      : '当季暂无专业符合该榜单的上榜条件';
    return { rank_list, is_have: false, tips };
  },
};
