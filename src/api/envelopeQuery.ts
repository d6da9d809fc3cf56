import { infiniteQueryOptions, type QueryKey, queryOptions } from '@tanstack/react-query';
import { withData } from '#/core/values/withData';
import { NO_REPLY } from './noReply';
import type { ApiResponse } from './types';

type Options = {
  queryKey: QueryKey;
  staleTime?: number;
  gcTime?: number;
  /** What students read when the server gives no reason. */
  refusal?: string;
  /** A success without data is no failure. By default only a list's page may lack them. */
  mayBeEmpty?: boolean;
  /** For what others wait for, and what has no 刷新: a refusal is asked again, too, and not only a lost request. */
  retry?: number;
};

export const RETRIES = 3;

class LostRequest extends Error {}

/** Who was refused would only look at placeholders for longer. */
const retryLost = (failures: number, error: Error) =>
  failures < RETRIES && error instanceof LostRequest;

/** The cache knows a failure only by a throw, and would keep a refusal as data. */
export function accepted<Data>(
  answer: ApiResponse<Data>,
  refusal = '出错了，请重试',
  mayBeEmpty = true,
) {
  const { code, message } = mayBeEmpty ? answer : withData(answer, refusal);
  if (code === NO_REPLY) throw new LostRequest(message || refusal);
  if (code !== 0) throw new Error(message || refusal);
  return answer;
}

/** A cached query from a wrapper. Its data is the whole answer; its error has the server's message. */
export const envelopeQuery = <Data>({
  load,
  refusal,
  mayBeEmpty = false,
  ...options
}: Options & { load: () => Promise<ApiResponse<Data>> }) =>
  queryOptions({
    retry: retryLost,
    ...options,
    queryFn: async () => accepted(await load(), refusal, mayBeEmpty),
  });

type Paging<Row, Data> = {
  load: (page: number) => Promise<ApiResponse<Data>>;
  /** Usually `readPage`. */
  read: (data: Data, page: number) => { rows: readonly Row[]; total: number; end: boolean };
};

/** The same for a list that comes in pages, from page 1 on. `usePagedQuery` shows it. */
export const pagedEnvelopeQuery = <Row, Data>({
  load,
  read,
  refusal,
  mayBeEmpty = true,
  ...options
}: Options & Paging<Row, Data>) => ({
  read,
  ...infiniteQueryOptions({
    retry: retryLost,
    ...options,
    initialPageParam: 1,
    queryFn: async ({ pageParam }) => accepted(await load(pageParam), refusal, mayBeEmpty),
    getNextPageParam: ({ data }, _, page) =>
      data == null || read(data, page).end ? undefined : page + 1,
  }),
});

export type PagedQuery<Row, Data> = ReturnType<typeof pagedEnvelopeQuery<Row, Data>>;
