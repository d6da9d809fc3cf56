import { clock } from '#/core/time/clock';
import type { Scroller, ScrollPhases, ScrollTarget } from './ScrollPhases';

/** Where the browser doesn't say that a movement has ended, this long without one means it. */
const REST = 120;
/** A busy page begins a movement late, but within its next frames. */
const FRAMES = 8;
const SAYS_END = 'onscrollend' in globalThis;
/** The last movement of a finger is reported after it has left the glass. */
const LATE_MOVE = 50;
/** Content follows a push within this time. What moves without one was moved by a change of layout. */
const PUSH_ACTS = 500;

/** Runs `action` after a time and some frames more, which a busy page needs to catch up. */
function afterFrames(ms: number, action: () => void) {
  let frame = 0;
  let framesLeft = FRAMES;
  const step = () => {
    framesLeft -= 1;
    if (framesLeft > 0) frame = requestAnimationFrame(step);
    else action();
  };
  const cancelTimer = clock.after(ms, step);
  return () => {
    cancelTimer();
    cancelAnimationFrame(frame);
  };
}

/**
 * Follows one scroller in a browser, where the toolkit reports movements but no phases. It listens at the
 * element itself, so the scroller's own handlers stay free.
 */
export class ScrollWatch {
  readonly props = {};
  private readonly phases: { readonly current: ScrollPhases };
  private scroller: Scroller | null = null;
  private detach = () => {};
  private cancelRest = () => {};

  private phase: 'rest' | 'drag' | 'fling' = 'rest';
  private isTouched = false;
  private releasedAt = 0;
  private isPushed = false;
  private cancelPush = () => {};

  constructor(phases: { readonly current: ScrollPhases }) {
    this.phases = phases;
  }

  readonly attach = (scroller: Scroller | null) => {
    this.detach();
    this.scroller = scroller;
    // Here the scrollable node is the element, not a number.
    const element = scroller?.getScrollableNode() as HTMLElement | undefined;
    if (!element) return;
    const listening = new AbortController();
    const options = { passive: true, signal: listening.signal };
    element.addEventListener('touchstart', this.onTouch, options);
    element.addEventListener('touchend', this.onTouch, options);
    element.addEventListener('touchcancel', this.onTouch, options);
    element.addEventListener('touchmove', this.onPush, options);
    element.addEventListener('wheel', this.onPush, options);
    element.addEventListener('pointerdown', this.onPointer, options);
    element.addEventListener('scroll', this.onScroll, options);
    element.addEventListener('scrollend', this.rest, options);
    this.detach = () => {
      listening.abort();
      this.cancelRest();
      this.cancelPush();
      this.isPushed = false;
    };
  };

  readonly scrollTo = (target: ScrollTarget) => {
    this.scroller?.getScrollResponder()?.scrollTo(target);
    this.phase = 'fling';
    this.awaitRest();
  };

  private readonly onTouch = ({ touches }: TouchEvent) => {
    const isReleased = this.isTouched && touches.length === 0;
    this.isTouched = touches.length > 0;
    if (!isReleased) return;
    this.releasedAt = clock.now();
    if (!SAYS_END) this.awaitRest();
  };

  private readonly onPush = () => {
    this.isPushed = true;
    this.cancelPush();
    this.cancelPush = afterFrames(PUSH_ACTS, () => {
      this.isPushed = false;
    });
  };

  /** A mouse may have taken hold of the scroll bar. */
  private readonly onPointer = ({ pointerType }: PointerEvent) => {
    if (pointerType === 'mouse') this.onPush();
  };

  private readonly onScroll = () => {
    const { onDragBegin, onFlingBegin } = this.phases.current;
    const now = clock.now();
    if (this.phase === 'rest') {
      if (!this.isPushed) return;
      this.phase = 'drag';
      onDragBegin?.();
    }
    if (this.phase === 'drag' && !this.isTouched && now - this.releasedAt > LATE_MOVE) {
      this.phase = 'fling';
      onFlingBegin?.();
    }
    this.cancelRest();
    if (!SAYS_END) this.awaitRest();
  };

  private awaitRest() {
    this.cancelRest();
    // A finger that holds the content still keeps it from resting.
    this.cancelRest = afterFrames(REST, () => !this.isTouched && this.rest());
  }

  private readonly rest = () => {
    const { phase } = this;
    this.phase = 'rest';
    if (phase !== 'rest') this.phases.current.onSettled?.(phase === 'fling');
  };
}
