import { type RefObject, useEffect } from 'react';
import type { PinnedBarProps } from './PinnedBar';

/**
 * Browsers scroll ahead of the page, which then moves a bar too late. Those that can tie an animation to a scroller move
 * it themselves; in the others it only lags until it is pinned.
 */
export function useContentMotion(
  bar: RefObject<unknown>,
  { scroller, top, pinnedTop }: Omit<PinnedBarProps, 'scrollY'>,
) {
  useEffect(() => {
    const source = scroller.current?.getScrollableNode() as HTMLElement | undefined;
    if (!source || !('rangeEnd' in Animation.prototype) || top <= pinnedTop) return;
    const transform = [top, pinnedTop].map((y) => `translateY(${y}px)`);
    const motion = (bar.current as HTMLElement).animate(
      { transform },
      {
        fill: 'both',
        timeline: new ScrollTimeline({ source }),
        rangeStart: '0px',
        rangeEnd: `${top - pinnedTop}px`,
      },
    );
    return () => motion.cancel();
  }, [bar, scroller, top, pinnedTop]);
}
