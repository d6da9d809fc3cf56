import { type Ref, useCallback, useLayoutEffect, useRef, useState } from 'react';
import type { Scroller, ScrollPhases } from './ScrollPhases';
import { ScrollWatch } from './ScrollWatch';

/**
 * Tells when a scroller is dragged, flung and at rest, on phones and in browsers alike:
 * `const { phases, scrollTo } = useScrollPhases({ onSettled })`, `<ScrollView {...phases}>`. Its `scrollTo`
 * ends in `onSettled` even if nothing moved. A ref of your own goes in as `ref`.
 */
export function useScrollPhases<S extends Scroller = Scroller>({
  ref: ownRef,
  ...phases
}: ScrollPhases & { ref?: Ref<S> }) {
  const latest = useRef<ScrollPhases>(phases);
  useLayoutEffect(() => {
    latest.current = phases;
  });

  const [watch] = useState(() => new ScrollWatch(latest));
  const ref = useCallback(
    (scroller: S | null) => {
      if (typeof ownRef === 'function') ownRef(scroller);
      else if (ownRef) ownRef.current = scroller;
      watch.attach(scroller);
    },
    [ownRef, watch],
  );

  return { phases: { ...watch.props, ref }, scrollTo: watch.scrollTo };
}
