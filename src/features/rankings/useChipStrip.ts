import { type ComponentRef, useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

/** A row of chips that can bring one of them to `lead` points from its left edge. */
export function useChipStrip(lead: number) {
  const ref = useRef<ComponentRef<typeof ScrollView>>(null);
  const lefts = useRef<number[]>([]).current;
  return {
    ref,
    onChipLayout: (index: number) => (event: LayoutChangeEvent) => {
      lefts[index] = event.nativeEvent.layout.x;
    },
    scrollToIndex: (index: number) =>
      ref.current?.scrollTo({ x: Math.max(0, (lefts[index] ?? 0) - lead), animated: true }),
  };
}
