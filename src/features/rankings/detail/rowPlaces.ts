import type { Id } from '#/api/catalogue/Id';
import type { RankRow } from '../records';

export const ROW_GAP = 13;

export const rowHeight = ({ tags }: RankRow) => [92, 115][tags?.length ?? 0] ?? 135;

/** Where each row begins, counted from the first. Nothing is measured, so a far row can be reached at once. */
export function rowOffsets(rows: readonly RankRow[]): number[] {
  let end = 0;
  return rows.map((row) => {
    const start = end;
    end += rowHeight(row) + ROW_GAP;
    return start;
  });
}

/** The row that a rank badge leads to. Type 1 is a university abroad, any other one at home. */
export type RowLink = { index?: Id; indexType?: Id };

export function linkedRow(list: readonly RankRow[], { index, indexType }: RowLink) {
  if (!index || !indexType) return undefined;
  const field = Number(indexType) === 1 ? 'univ' : 'college_id';
  return list.find((row) => Number(row[field]) === Number(index));
}

/** The banner above the rows isn't counted, which leaves the row just under the pinned bar. */
export function jumpOffset(rows: readonly RankRow[], row: RankRow): number {
  const next = Math.min(rows.indexOf(row) + 1, rows.length - 1);
  return (rowOffsets(rows)[next] ?? 0) + 40;
}
