/*
 * Filters programmes in memory by class or direction and by a search word, then counts what is
 * left. `countRows` takes the rows and the filters from the same query object, so its number
 * always agrees with `matchingRows`.
 */
import { idsIn } from '../frame/chosen';
import type { ListFilterQuery } from '../types';

/** What is looked at of a programme. */
type Row = Partial<
  Record<'major_ids' | 'major_detail_ids' | 'major_cname' | 'major_ename', string | null>
>;

/** Filters programmes that the screen has loaded. While whole classes are chosen, no single one counts. */
export function matchingRows<Programme extends Row>(
  rows: readonly Programme[],
  { major_first_cate, major_cate_ids, keyword }: ListFilterQuery,
): Programme[] {
  const classes = idsIn(major_first_cate);
  const directions = idsIn(major_cate_ids);
  const word = String(keyword ?? '');

  const isChosen = ({ major_ids, major_detail_ids }: Row) => {
    // Ids are compared whole: class "3" matches "3,4" but not "13".
    if (classes.length > 0) return idsIn(major_ids).some((id) => classes.includes(id));
    if (directions.length === 0) return true;
    return idsIn(major_detail_ids).some((id) => directions.includes(id));
  };
  // The Chinese name must contain the word as typed; the English one ignores case.
  const isNamed = ({ major_cname, major_ename }: Row) =>
    !word || major_cname?.includes(word) || major_ename?.toLowerCase().includes(word.toLowerCase());
  return rows.filter((row) => isChosen(row) && isNamed(row));
}

/**
 * A query whose `list` isn't an array counts as 0.
 */
export const countRows = (query: ListFilterQuery): number =>
  matchingRows(Array.isArray(query.list) ? query.list : [], query).length;
