import { usePanelKind } from '../frame/PanelKind';
import type { ListFilterQuery } from '../types';
import { useLiveCount } from './useLiveCount';

/** What a panel needs to say how many results its choice leaves. */
export type Counting = {
  query: ListFilterQuery;
  /** The list's total. */
  count: number;
  /** The word for what is listed. */
  typeName?: string;
  /** Names a list that is counted in a way of its own: see `listCount`. */
  newTypeName?: string;
};

/** The live count of a panel, asked for as its kind of screen does. `counted` is for its `PopBottom`. */
export function useQueryCount({ query, count, typeName = '专业', newTypeName = '' }: Counting) {
  const { countSource, followsTotal } = usePanelKind();
  const source = countSource(typeName, newTypeName);
  const { innerCount, queryCount } = useLiveCount(query, count, source, { follow: followsTotal });
  return { counted: { count: innerCount, typeName }, queryCount };
}
