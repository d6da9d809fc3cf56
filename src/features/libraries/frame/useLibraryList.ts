import type { envelopeQuery, PagedQuery } from '#/api/envelopeQuery';
import { usePagedQuery } from '#/ui/lists/usePagedQuery';
import type { LoadingStatus } from '#/ui/loading/LoadingView';
import { useCachedAnswer } from '#/ui/page/useCachedAnswer';

/**
 * A library's filter options and its rows, which wait and fail together. A closed list asks for nothing and has
 * no rows, though the cache, which all students share, may hold some.
 */
export function useLibraryList<Options, Row, Data>(
  optionsQuery: ReturnType<typeof envelopeQuery<Options>>,
  listQuery: PagedQuery<Row, Data>,
  isClosed = false,
) {
  const options = useCachedAnswer(optionsQuery);
  const rows = usePagedQuery(listQuery, {
    enabled: !isClosed,
    keepPrevious: true,
    quiet: true,
    failsWhole: true,
  });

  const statuses: LoadingStatus[] = [
    options.failure ? 'error' : options.status,
    isClosed ? 'success' : rows.status,
  ];
  const status = (['error', 'loading'] as const).find((one) => statuses.includes(one));

  return {
    options: options.data,
    list: {
      ...rows,
      ...(isClosed && { items: [], hasFailed: false, more: async () => {} }),
      status: status ?? ('success' as LoadingStatus),
      async reload() {
        await Promise.all([options.reload(), isClosed || rows.reload()]);
      },
    },
  };
}
