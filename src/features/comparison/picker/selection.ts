import type { PkItem } from '#/cards/compare/records';
import { isSameId, MOST_PROGRAMMES } from '../PkStore';

export type Choice = Pick<PkItem, 'id' | 'univ_name' | 'major_cname'>;

export const isChosen = (selection: readonly Choice[], id: Choice['id'] | null) =>
  selection.some((choice) => isSameId(choice.id, id));

/** The selection after a tap on a programme's box, in the order of choosing. Null when there is no room. */
export function toggled(selection: readonly Choice[], row: Choice): readonly Choice[] | null {
  if (isChosen(selection, row.id)) return selection.filter(({ id }) => !isSameId(id, row.id));
  return selection.length < MOST_PROGRAMMES ? [...selection, row] : null;
}
