import { useState } from 'react';
import { latestOnly } from '#/core/time/latestOnly';
import type { Changes, CountSource, ListFilterQuery } from '../types';

type Answer = ReturnType<CountSource>;

/**
 * The number on a panel's confirm button. It starts at the list's total and follows the newest question alone.
 * @param follow whether a new `count` replaces the number while the panel is open
 */
export function useLiveCount(
  query: ListFilterQuery,
  count: number,
  source: CountSource,
  { follow = false }: { follow?: boolean } = {},
) {
  const [innerCount, setInnerCount] = useState(count);
  const [lastCount, setLastCount] = useState(count);
  if (follow && count !== lastCount) {
    setLastCount(count);
    setInnerCount(count);
  }

  const [newest] = useState(() => latestOnly(async (ask: () => Answer) => ask()));
  const queryCount = async (changes: Changes) => {
    const number = await newest(() => source(query, changes));
    if (number !== undefined) setInnerCount(number);
  };
  return { innerCount, queryCount };
}
