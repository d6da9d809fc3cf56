import { useEffect, useLayoutEffect, useMemo, useRef, useState, useSyncExternalStore } from 'react';
import type { ApiResponse } from '#/api/types';
import { type PagedRows, PageLoader, type PagingOptions } from './PageLoader';
import { type Page, readPage, type ServerPage } from './readPage';

type Load<Data> = (page: number) => Promise<ApiResponse<Data>>;
type Read<Row, Data> = { read: (data: Data, page: number) => Page<Row> };

/**
 * A list that loads page by page: `usePagedList({ keyword, area }, (page) => api.…({ …, page }))`. It starts
 * again whenever `key` has another value; while that is null there is nothing to ask yet. Answers in another
 * shape than the usual one need `read`.
 */
export function usePagedList<Row>(
  key: unknown,
  load: Load<ServerPage<Row>>,
  options?: PagingOptions<ServerPage<Row>>,
): PagedRows<Row>;
export function usePagedList<Row, Data>(
  key: unknown,
  load: Load<Data>,
  options: PagingOptions<Data> & Read<Row, Data>,
): PagedRows<Row>;
export function usePagedList<Row, Data extends ServerPage<Row>>(
  key: unknown,
  load: Load<Data>,
  { read = readPage, onAnswer, ...options }: PagingOptions<Data> & Partial<Read<Row, Data>> = {},
): PagedRows<Row> {
  const latest = useRef({ load, read, onAnswer });
  useLayoutEffect(() => {
    latest.current = { load, read, onAnswer };
  });

  const [loader] = useState(
    () =>
      new PageLoader<Row, Data>({
        ...options,
        load: (page) => latest.current.load(page),
        read: (data, page) => latest.current.read(data, page),
        onAnswer: (data, page) => latest.current.onAnswer?.(data, page),
      }),
  );
  // Before the screen is drawn, so that rows of the last question don't show up under the new one.
  useLayoutEffect(() => {
    if (key !== null) loader.show(key);
  });
  useEffect(() => loader.leave, [loader]);

  const state = useSyncExternalStore(loader.subscribe, loader.snapshot);
  const { more, reload, edit } = loader;
  return useMemo(() => ({ ...state, more, reload, edit }), [state, more, reload, edit]);
}
