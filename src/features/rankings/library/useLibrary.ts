/*
 * Gathers the filter trees, the newest rankings and one list for each category into a single
 * object for the screen, with the filters read from the store. They are read while rendering, so
 * the calling component must be a MobX observer to follow them.
 */
import { useFailureToast } from '#/ui/loading/useFailureToast';
import {
  useRanksV2FiltersQuery,
  useRanksV2ListInfiniteQuery,
  useRanksV2TopQuery,
} from '../queries';
import type { RankStore } from './RankStore';
import { type CategoryId, getFilterOptions } from './rankFilters';

function useCategory(store: RankStore, id: CategoryId) {
  const { yearValue, brandValue } = store[`data${id}`];
  return useRanksV2ListInfiniteQuery(id, yearValue, brandValue);
}

/** What the library shows of the server's. Of several failures the first is told. */
export function useLibrary(store: RankStore) {
  const filters = useRanksV2FiltersQuery();
  const top = useRanksV2TopQuery();
  // Written out one by one because hooks need the same order on each render.
  const lists = [
    useCategory(store, 1208),
    useCategory(store, 1209),
    useCategory(store, 1210),
  ] as const;

  // The order of the array decides which failure is first.
  useFailureToast([filters, top, ...lists].find(({ failure }) => failure)?.failure);

  return {
    newest: top.data ?? undefined,
    options: getFilterOptions(filters.data?.[store.selectFilterIds], store.values),
    lists,
    /** Asks again for all that has failed. */
    refresh() {
      for (const one of [filters, top]) if (one.failure) void one.reload();
      for (const list of lists) if (list.status === 'error') void list.reload();
    },
  };
}
