/*
 * Keeps the scroll state of the square's page: its offset, its sizes, and the offset at which the
 * model bar is pinned. The caller puts `scroller` on the scroll view and `caseArea` on the section
 * whose top is the pin; a new layout of that section or a new content size leads to `measure`,
 * which moves the pin. The pin is kept twice, in `size` for handlers that need it at once and in
 * state for rendering.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { clock } from '#/core/time/clock';
import { restsNearEnd } from '#/ui/scroll/restsNearEnd';
import { useIsPast } from '#/ui/scroll/useIsPast';
import { useScrollPhases } from '#/ui/scroll/useScrollPhases';
import { useSectionPlaces } from '#/ui/scroll/useSectionPlaces';

const NEAR_END = 260;
/** Far enough beyond the pin that no rounding leaves the bar loose. */
const BEYOND = 2;
/** For so long a move to the pin follows it when a late board pushes it down. */
const FOLLOWS_PIN = 1000;
/**
 * Stands in for the pin until the first measurement; it lies so far down that the bar doesn't
 * count as pinned meanwhile.
 */
const UNMEASURED = 100_000;

export type SquareScroll = ReturnType<typeof useSquareScroll>;

/** The square's page, and the offset at which its model bar is pinned. */
export function useSquareScroll(onRest: (isNearEnd: boolean) => void) {
  const scrollY = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y));
  // One object for the hook's whole life: callbacks from earlier renders still read current sizes,
  // and writing to it renders nothing.
  const size = useRef({ contentHeight: 0, viewHeight: 0, pinAt: 0 }).current;
  const { phases, scrollTo } = useScrollPhases({
    onSettled: () => onRest(restsNearEnd({ ...size, offset: scrollY.get() }, NEAR_END)),
  });

  const [pinAt, setPinAt] = useState(UNMEASURED);
  const { places, place, measureAgain } = useSectionPlaces<'cases'>(() => measure());
  const followsUntil = useRef(0);
  function scrollToPin() {
    followsUntil.current = clock.now() + FOLLOWS_PIN;
    scrollTo({ y: size.pinAt + BEYOND, animated: true });
  }
  function measure() {
    measureAgain();
    const top = places.get('cases')?.top;
    // A top of 0 counts as not yet measured, and an unchanged one needs neither a render nor a
    // scroll.
    if (!top || top === size.pinAt) return;
    size.pinAt = top;
    setPinAt(top);
    // The pin must be stored first, since `scrollToPin` reads it from `size`. It also starts the
    // time anew, so several late shifts in a row are all followed.
    if (clock.now() < followsUntil.current) scrollToPin();
  }

  const cancelWaiting = useRef(() => {});
  useEffect(() => () => cancelWaiting.current(), []);
  /** One move at a time waits: the newest. */
  const later = useCallback((ms: number, move: () => void) => {
    cancelWaiting.current();
    cancelWaiting.current = clock.after(ms, move);
  }, []);
  const jump = useCallback(
    (y: number) => {
      cancelWaiting.current();
      // Ends the following of the pin; otherwise a late layout could pull the page away from `y`.
      followsUntil.current = 0;
      scrollTo({ y, animated: false });
      // Set by hand, so that readers have the new offset without waiting for a scroll event.
      scrollY.set(y);
    },
    [scrollTo, scrollY],
  );

  return {
    scrollY,
    pinAt,
    isMeasured: pinAt !== UNMEASURED,
    isPinned: useIsPast(scrollY, pinAt - 1),
    later,
    jump,
    jumpToPin: () => jump(size.pinAt + BEYOND),
    scrollToPin,
    caseArea: place('cases'),
    scroller: {
      ...phases,
      onScroll,
      scrollEventThrottle: 16,
      onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
        size.viewHeight = layout.height;
      },
      onContentSizeChange(_: number, height: number) {
        size.contentHeight = height;
        measure();
      },
    },
  };
}
