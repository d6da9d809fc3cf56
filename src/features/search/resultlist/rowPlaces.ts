import { SEEN_DIVIDER_HEIGHT } from '#/cards/SeenDivider';
import { KINDS, type ListKind, type Rows } from '../store/listKinds';

type Measures<Row> = {
  height: (row: Row) => number;
  /** What a row keeps free beside its height. */
  margin: number;
  /** How far below the list's top the last row that was seen comes to rest. */
  restsAt: number;
};

export const MEASURES: { [Kind in ListKind]: Measures<Rows[Kind]> } = {
  univ: { height: ({ univ_tag }) => (univ_tag?.length ? 112 : 90), margin: 0, restsAt: 10 },
  major: { height: () => 134, margin: 0, restsAt: 35 },
  case: { height: () => 122, margin: 10, restsAt: 1 },
  info: { height: () => 90, margin: 2, restsAt: 15 },
};

/** Where each row of a result list stands, so that none has to be measured. */
export function rowPlaces<Kind extends ListKind>(
  kind: Kind,
  rows: readonly Rows[Kind][],
  hasDivider: boolean,
) {
  const { height, margin } = MEASURES[kind];
  let end = 0;
  return rows.map((row, index) => {
    const isMarked = hasDivider && index === KINDS[kind].shown - 1;
    const length = height(row) + margin + (isMarked ? SEEN_DIVIDER_HEIGHT : 0);
    end += length;
    return { index, length, offset: end - length };
  });
}
