import { useState } from 'react';
import { useSectionPlaces } from '#/ui/scroll/useSectionPlaces';
import { pinRanges } from './pinRanges';

type Id = number | 'table';

/** Follows the table and its drawn sections, each of which has `{...place(id)}`, as they move. */
export function usePinRanges(ids: readonly number[]) {
  const [tops, setTops] = useState<Partial<Record<Id, number>>>({});
  const { places, place, measureAgain } = useSectionPlaces<Id>(() => measure());

  const rangesAt = (found: typeof tops) =>
    pinRanges(
      ids.map((id) => found[id]),
      found.table ?? 0,
    );
  /** Browsers don't report moves, so whoever is about to scroll somewhere asks anew. */
  function measure() {
    measureAgain();
    const found = Object.fromEntries([...places].map(([id, { top }]) => [id, top]));
    setTops((known) => (JSON.stringify(known) === JSON.stringify(found) ? known : found));
    return rangesAt(found);
  }

  return { place, measure, ranges: rangesAt(tops), top: tops.table ?? 0 };
}
