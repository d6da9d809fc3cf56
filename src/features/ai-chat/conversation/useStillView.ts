import type { RefObject } from 'react';
import type { Scroller } from '#/ui/scroll/ScrollPhases';

const STILL = { maintainVisibleContentPosition: { minIndexForVisible: 0 } };

/** Keeps what a scroller shows in place while `unshown` rows, fewer and fewer, are put in front of it. */
export const useStillView = (_scroller: RefObject<Scroller | null>, _unshown: number): object =>
  STILL;
