export type ScrollPhases = {
  /** The student has begun to move the content. */
  onDragBegin?: () => void;
  /** Let go, and the content moves on. */
  onFlingBegin?: () => void;
  /** The content rests. `flung` is false when a drag was let go at a standstill. */
  onSettled?: (flung: boolean) => void;
};

export type ScrollTarget = { x?: number; y?: number; animated?: boolean };

/** What scroll views and lists have in common, also the animated ones. */
export type Scroller = {
  getScrollResponder(): { scrollTo: (target: ScrollTarget) => void } | null | undefined;
  getScrollableNode(): unknown;
};
