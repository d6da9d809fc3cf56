/*
 * Ties the page's scrolling to the section menu and to the card's compact form. The scroll handler
 * stores the offset in a shared value and hands it to the throttled `follow`, which finds the
 * section through `sectionAt`.
 */
import { useState } from 'react';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useSectionMark } from '#/ui/scroll/useSectionMark';
import { useThrottle } from '#/ui/scroll/useThrottle';
import { BASICS, type Section, sectionAt } from './sections';
import { CARD_HEIGHT, COMPACT_HEIGHT, MENU_HEIGHT } from './sides';

const CARD_GONE = CARD_HEIGHT - COMPACT_HEIGHT;

/** Keeps the menu's mark on the section on show, and scrolls to a tapped one. */
export function useSectionSpy(menu: readonly Section[], onMark: (id: number) => void) {
  const [isCompact, setCompact] = useState(false);
  const offset = useSharedValue(0);

  const { place, scroller, follow, goTo } = useSectionMark<number>({
    sectionAt: (y, { places }) => sectionAt(y, menu, places)?.id,
    // A section's top should come to rest below the compact card and the menu, so both heights are
    // taken off; the first section goes to the very top.
    offsetOf: (id, { places }) =>
      id === BASICS.id ? 0 : (places.get(id)?.top ?? 0) - COMPACT_HEIGHT - MENU_HEIGHT,
    onMark,
  });
  const calculatePostion = useThrottle(follow, 100);

  const onScroll = useAnimatedScrollHandler(({ contentOffset: { y } }) => {
    // Compares with the previous offset, so React is told just when the limit is crossed. This has
    // to come before `offset.set`, or both sides would be equal.
    if (y > CARD_GONE !== offset.get() > CARD_GONE) scheduleOnRN(setCompact, y > CARD_GONE);
    offset.set(y);
    scheduleOnRN(calculatePostion, y);
  });

  return { scroller: { ...scroller, onScroll }, place, isCompact, goTo };
}
