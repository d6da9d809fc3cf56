/*
 * Ties the page's scroll view to an `AutoScroll`, which computes the offsets while the page's
 * scroll events report where it stands.
 */
import { useEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { adaptW, HEIGHT_HEADER } from '#/core/device/layout';
import { clock } from '#/core/time/clock';
import { topOf } from '#/ui/scroll/topOf';
import type { PageScroller } from '../CostPage';
import { AutoScroll } from './AutoScroll';

/**
 * Keeps a block clear of the floating bar.
 */
const ROOM_ABOVE = HEIGHT_HEADER + adaptW(6);

/** Scrolls the questionnaire to its blocks, each known by a key. */
export function useQuestionScroll() {
  const page = useRef<PageScroller>(null);
  // Holds functions, not numbers, so a block's place is looked up when the scroll starts.
  const [tops] = useState(() => new Map<string, () => number>());
  // `animated` is off because the easing is already in the offsets.
  const [auto] = useState(
    () => new AutoScroll((y) => page.current?.scrollTo({ y, animated: false })),
  );
  // Leaving the screen stops the scroll and runs what was waiting for it.
  useEffect(() => () => auto.stop(), [auto]);

  const scrollToKey = (key: string) => {
    // An unknown key counts as 0, and the negative target that follows ends at the top.
    if (page.current) auto.smoothScrollTo((tops.get(key)?.() ?? 0) - ROOM_ABOVE);
  };

  return {
    page,
    scrollToKey,
    afterwards: (run: () => void) => auto.afterwards(run),
    onScroll: (offset: number) => {
      auto.offset = offset;
    },
    /** A block's `onLayout`. */
    place:
      (key: string) =>
      ({ nativeEvent }: LayoutChangeEvent) => {
        tops.set(key, () => topOf(nativeEvent) ?? nativeEvent.layout.y);
      },
    /** Two frames let the choice be drawn first. */
    scrollSoon: (key: string, pause: number) =>
      requestAnimationFrame(() =>
        requestAnimationFrame(() => clock.after(pause, () => scrollToKey(key))),
      ),
  };
}
