import { useEffect } from 'react';
import { toast } from '#/core/toast/toast';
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
  const lists = [
    useCategory(store, 1208),
    useCategory(store, 1209),
    useCategory(store, 1210),
  ] as const;

  const failed = [filters, top].filter(
    (one) => one.isError && one.isFetchedAfterMount && !one.isFetching,
  );
  const failures = [...failed.map(({ error }) => error), ...lists.map(({ failure }) => failure)];
  const first = failures.find(Boolean);
  useEffect(() => {
    if (first) toast.error(first.message);
  }, [first]);

  return {
    newest: top.data,
    options: getFilterOptions(filters.data?.[store.selectFilterIds], store.values),
    lists,
    /** Asks again for all that has failed. */
    refresh() {
      for (const query of failed) void query.refetch();
      for (const list of lists) if (list.status === 'error') void list.reload();
    },
  };
}
