import { keepPreviousData, useInfiniteQuery } from '@tanstack/react-query';
import { useMemo } from 'react';
import type { PagedQuery } from '#/api/envelopeQuery';
import { queryClient } from '#/core/cache/queryClient';
import { failureOf } from '../loading/failureOf';
import { statusOf } from '../loading/statusOf';
import { useFailureToast } from '../loading/useFailureToast';
import type { PagedRows } from './PageLoader';

type Options = {
  enabled?: boolean;
  /** The rows of the last key stay while the first page of a new one is on its way. */
  keepPrevious?: boolean;
  /** Failures show no message. */
  quiet?: boolean;
  /** Any failure, also of a further page or a reload, takes the place of the rows. */
  failsWhole?: boolean;
};

/** A cached list as rows for `PagedList`. `answers` holds what else its pages have brought. */
export function usePagedQuery<Row, Data>(
  { read, ...options }: PagedQuery<Row, Data>,
  { enabled = true, keepPrevious = false, quiet = false, failsWhole = false }: Options = {},
) {
  const query = useInfiniteQuery(
    { ...options, enabled, placeholderData: keepPrevious ? keepPreviousData : undefined },
    queryClient,
  );
  const { data, isFetching, isPlaceholderData, hasNextPage } = query;

  // biome-ignore lint/correctness/useExhaustiveDependencies: `read` is made anew with each query's options
  const content = useMemo(() => {
    const answers =
      data?.pages.flatMap((answer) => (answer.data == null ? [] : [answer.data])) ?? [];
    const pages = answers.map((answer, index) => read(answer, index + 1));
    return { answers, items: pages.flatMap(({ rows }) => rows), total: pages.at(-1)?.total ?? 0 };
  }, [data]);

  const failure = failureOf(query);
  useFailureToast(quiet ? null : failure);

  const list: Omit<PagedRows<Row>, 'edit'> = {
    ...content,
    status: failsWhole && failure ? 'error' : statusOf(query),
    end: data !== undefined && !isPlaceholderData && !hasNextPage,
    isReloading: isFetching && !query.isFetchingNextPage,
    hasFailed: query.isFetchNextPageError && !isFetching,
    async more() {
      if (hasNextPage && !isPlaceholderData) await query.fetchNextPage({ cancelRefetch: false });
    },
    async reload() {
      // The cache's own reload would ask for every page that it holds.
      await queryClient.cancelQueries({ queryKey: options.queryKey, exact: true });
      await queryClient.prefetchInfiniteQuery({ ...options, pages: 1, staleTime: 0 });
    },
  };
  return { ...list, answers: content.answers, isPrevious: isPlaceholderData, failure };
}
