import { useCallback } from 'react';
import type { Fields } from '#/api/types';
import { sendSearchData } from './sendSearchData';
import { useMergedRef } from './useMergedRef';

type SearchContext = { count: number | null; [field: string]: unknown };

const SEARCH = 1;

/**
 * A search screen's log. Pass `count` 1 with each click on a result: the clicks after a search are
 * numbered until the next search.
 */
export function usePostSearchData() {
  const [seacrhRef, setSearchRef] = useMergedRef<SearchContext>({ count: null });

  const postSearchData = useCallback(
    ({ type = SEARCH, count, ...fields }: Fields = {}) => {
      setSearchRef({ count: count === 1 ? (seacrhRef.current.count ?? 0) + 1 : null });
      sendSearchData({ ...seacrhRef.current, ...fields, type });
    },
    [seacrhRef, setSearchRef],
  );

  return { setSearchRef, postSearchData, seacrhRef };
}
