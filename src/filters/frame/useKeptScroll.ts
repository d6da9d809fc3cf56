/*
 * Writes a scroll view's vertical offset into the caller's record under `key` at each scroll
 * event, and jumps back to it at the first content size report after mounting.
 */
import { type ComponentRef, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import type { PanelMemory } from '../types';

export type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** For `<ScrollView {...kept}>`: keeps how far it is scrolled in `previous`, and begins there. */
export function useKeptScroll(previous: PanelMemory, key: string) {
  const ref = useRef<ComponentRef<typeof ScrollView>>(null);
  const isLaidOut = useRef(false);
  return {
    ref,
    scrollEventThrottle: 16,
    onContentSizeChange() {
      // Without this guard, content that grows later would throw the reader back to the stored
      // offset.
      if (isLaidOut.current) return;
      isLaidOut.current = true;
      ref.current?.scrollTo({ y: previous[key] ?? 0, animated: false });
    },
    onScroll({ nativeEvent }: ScrollEvent) {
      previous[key] = nativeEvent.contentOffset.y;
    },
  };
}
