import { type RefObject, useLayoutEffect, useRef } from 'react';
import type { Scroller } from '#/ui/scroll/ScrollPhases';

/** Browsers hold the view only while it is away from the top, so here the offset is always ours to correct. */
export function useStillView(scroller: RefObject<Scroller | null>, unshown: number): object {
  const before = useRef(unshown);
  useLayoutEffect(() => {
    const added = before.current - unshown;
    before.current = unshown;
    const element = scroller.current?.getScrollableNode();
    if (!(element instanceof HTMLElement)) return;
    element.style.overflowAnchor = 'none';
    const formerFirst = element.firstElementChild?.children[added];
    if (added > 0 && formerFirst instanceof HTMLElement) element.scrollTop += formerFirst.offsetTop;
  }, [scroller, unshown]);
  return {};
}
