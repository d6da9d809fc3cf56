import { usePanelKind } from '../frame/PanelKind';
import type { ListFilterQuery } from '../types';
import { useLiveCount } from './useLiveCount';

/** The live count of a panel, asked for as its kind of screen does. */
export function useQueryCount(
  query: ListFilterQuery,
  count: number,
  typeName: string,
  newTypeName = '',
) {
  const { countSource, followsTotal } = usePanelKind();
  return useLiveCount(query, count, countSource(typeName, newTypeName), { follow: followsTotal });
}
