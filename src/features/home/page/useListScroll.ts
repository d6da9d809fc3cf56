/*
 * Turns the scroll calls of the list into a place to read, a scrolling state for listeners and the
 * flag for the arrow. The place and the timer live in refs, so scrolling doesn't draw the caller
 * again.
 */
import { useCallback, useEffect, useRef } from 'react';
import { events } from '#/core/state/events';
import { stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';

const REST = 300;
const ARROW_FROM = 100;

/** Follows the recommendations: what floats over them makes room, and the tab bar offers the way to their top. */
export function useListScroll() {
  const place = useRef({ offset: 0, contentHeight: 0 });
  const isScrolling = useRef(false);
  const stopWaiting = useRef(() => {});

  const handleScroll = useCallback((offset: number, contentHeight: number) => {
    place.current = { offset, contentHeight };
    const tell = (scrolling: boolean) => {
      // Scroll calls come in quick succession; only a change of state is emitted.
      if (isScrolling.current === scrolling) return;
      isScrolling.current = scrolling;
      events.emit('home_scroll_state', { scrolling });
    };
    tell(offset > 0);
    stores.homeStore.setShowArrayup(offset > ARROW_FROM);
    // Each call starts the 300 ms anew, so rest is told once they stop coming.
    stopWaiting.current();
    stopWaiting.current = clock.after(REST, () => tell(false));
  }, []);
  useEffect(() => () => stopWaiting.current(), []);

  return { place, handleScroll };
}
