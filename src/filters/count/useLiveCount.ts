import { useState } from 'react';
import { latestOnly } from '#/core/time/latestOnly';
import type { Changes, CountSource, ListFilterQuery } from '../types';

type Answer = ReturnType<CountSource>;

/**
 * The number on a panel's confirm button: the list's total until a tap has been counted, then the answer to the
 * newest question alone.
 * @param follow whether a new `count` replaces that answer, too
 */
export function useLiveCount(
  query: ListFilterQuery,
  count: number,
  source: CountSource,
  { follow = false }: { follow?: boolean } = {},
) {
  const [counted, setCounted] = useState<number>();
  const [lastCount, setLastCount] = useState(count);
  if (follow && count !== lastCount) {
    setLastCount(count);
    setCounted(undefined);
  }

  const [newest] = useState(() => latestOnly(async (ask: () => Answer) => ask()));
  const queryCount = async (changes: Changes) => {
    const number = await newest(() => source(query, changes));
    if (number !== undefined) setCounted(number);
  };
  return { innerCount: counted ?? count, queryCount };
}
