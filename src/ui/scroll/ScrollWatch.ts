import { clock } from '#/core/time/clock';
import type { Scroller, ScrollPhases, ScrollTarget } from './ScrollPhases';

/** A fling follows the end of a drag at once, or not at all. */
const FLING_FOLLOWS = 120;
/** Longer than the systems take to scroll to a place. */
const LONGEST_SCROLL = 600;

/** Follows one scroller by the events that phones send. */
export class ScrollWatch {
  private readonly phases: { readonly current: ScrollPhases };
  private scroller: Scroller | null = null;
  private cancelSettling = () => {};

  constructor(phases: { readonly current: ScrollPhases }) {
    this.phases = phases;
  }

  readonly attach = (scroller: Scroller | null) => {
    this.scroller = scroller;
  };

  /** Nothing is reported when there is no way to go, so the end is settled here if the phone is silent. */
  readonly scrollTo = (target: ScrollTarget) => {
    this.scroller?.getScrollResponder()?.scrollTo(target);
    this.settleAfter(target.animated === false ? 0 : LONGEST_SCROLL, true);
  };

  readonly props = {
    onScrollBeginDrag: () => {
      this.cancelSettling();
      this.phases.current.onDragBegin?.();
    },
    onScrollEndDrag: () => this.settleAfter(FLING_FOLLOWS, false),
    onMomentumScrollBegin: () => {
      this.cancelSettling();
      this.phases.current.onFlingBegin?.();
    },
    onMomentumScrollEnd: () => {
      this.cancelSettling();
      this.phases.current.onSettled?.(true);
    },
  };

  private settleAfter(ms: number, flung: boolean) {
    this.cancelSettling();
    this.cancelSettling = clock.after(ms, () => this.phases.current.onSettled?.(flung));
  }
}
