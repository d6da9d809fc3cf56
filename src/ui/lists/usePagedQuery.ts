import { keepPreviousData, useInfiniteQuery } from '@tanstack/react-query';
import { useEffect, useMemo } from 'react';
import type { PagedQuery } from '#/api/envelopeQuery';
import { queryClient } from '#/core/cache/queryClient';
import { toast } from '#/core/toast/toast';
import { statusOf } from '../loading/statusOf';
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
  const { data, error, isFetching, isPlaceholderData, hasNextPage } = query;

  // biome-ignore lint/correctness/useExhaustiveDependencies: `read` is made anew with each query's options
  const content = useMemo(() => {
    const answers =
      data?.pages.flatMap((answer) => (answer.data == null ? [] : [answer.data])) ?? [];
    const pages = answers.map((answer, index) => read(answer, index + 1));
    return { answers, items: pages.flatMap(({ rows }) => rows), total: pages.at(-1)?.total ?? 0 };
  }, [data]);

  // The cache remembers a failure of an earlier visit until it has asked again.
  const failure = query.isFetchedAfterMount && !isFetching ? error : null;
  useEffect(() => {
    if (failure && !quiet) toast.error(failure.message);
  }, [failure, quiet]);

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
