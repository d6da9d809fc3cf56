import { useQuery } from '@tanstack/react-query';
import type { envelopeQuery, PagedQuery } from '#/api/envelopeQuery';
import { queryClient } from '#/core/cache/queryClient';
import { usePagedQuery } from '#/ui/lists/usePagedQuery';
import type { LoadingStatus } from '#/ui/loading/LoadingView';
import { statusOf } from '#/ui/loading/statusOf';

/**
 * A library's filter options and its rows, which wait and fail together. A closed list asks for nothing and has
 * no rows, though the cache, which all students share, may hold some.
 */
export function useLibraryList<Options, Row, Data>(
  optionsQuery: ReturnType<typeof envelopeQuery<Options>>,
  listQuery: PagedQuery<Row, Data>,
  isClosed = false,
) {
  const options = useQuery(optionsQuery, queryClient);
  const rows = usePagedQuery(listQuery, {
    enabled: !isClosed,
    keepPrevious: true,
    quiet: true,
    failsWhole: true,
  });

  const statuses: LoadingStatus[] = [
    options.isError && !options.isFetching ? 'error' : statusOf(options),
    isClosed ? 'success' : rows.status,
  ];
  const status = (['error', 'loading'] as const).find((one) => statuses.includes(one));

  return {
    options: options.data?.data,
    list: {
      ...rows,
      ...(isClosed && { items: [], hasFailed: false, more: async () => {} }),
      status: status ?? ('success' as LoadingStatus),
      async reload() {
        await Promise.all([options.refetch(), isClosed || rows.reload()]);
      },
    },
  };
}
