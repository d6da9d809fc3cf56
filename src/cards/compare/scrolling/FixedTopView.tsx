import type { ComponentProps } from 'react';
import { StickyHeader } from '#/ui/scroll/StickyHeader';

export type FixedTopProps = ComponentProps<typeof StickyHeader> & {
  /** How far below the scroller's top it rests. */
  line: number;
};

/** A row that stays on its line while a `TableScroller` moves on. */
export const FixedTopView = ({ line: _line, ...others }: FixedTopProps) => (
  <StickyHeader {...others} />
);
