import { useLayoutEffect, useState } from 'react';
import type { FlatList } from 'react-native';
import {
  scrollTo,
  useAnimatedReaction,
  useAnimatedRef,
  useDerivedValue,
  useSharedValue,
} from 'react-native-reanimated';
import { BLOCK_HEIGHT, SECTION_OFFSET } from './sizes';

const useScroller = () => ({ ref: useAnimatedRef<FlatList>(), offset: useSharedValue(0) });

export type ListScroller = ReturnType<typeof useScroller>;

/** Three lists under one head: while some of it is seen, the hidden lists follow the shown one. */
export function useListsInStep(shownIndex: number) {
  const [scrollers] = useState([useScroller(), useScroller(), useScroller()] as const);
  const shown = useSharedValue(shownIndex);
  useLayoutEffect(() => shown.set(shownIndex), [shown, shownIndex]);

  const scrollY = useDerivedValue(() => scrollers[shown.get()]?.offset.get() ?? 0);
  useAnimatedReaction(
    () => scrollY.get(),
    (y, before) => {
      if (before === null || y >= BLOCK_HEIGHT) return;
      for (const [index, { ref }] of scrollers.entries()) {
        if (index !== shown.get()) scrollTo(ref, 0, y, false);
      }
    },
  );

  /** @param onlyToPin a list whose head is out of sight stays where it is */
  const scrollToSection = (onlyToPin = true, index = shownIndex) => {
    const scroller = scrollers[index];
    if (!scroller || (onlyToPin && scroller.offset.get() >= BLOCK_HEIGHT)) return;
    scroller.ref.current?.scrollToOffset({ offset: SECTION_OFFSET, animated: true });
  };
  return { scrollers, scrollY, scrollToSection };
}
