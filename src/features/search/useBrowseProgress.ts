/*
 * Turns scroll events into a reading record: each event overwrites the ref, and the last one goes
 * to setCurrentRef when a flung scroll settles. The caller spreads scrolling into its list.
 */
import { useRef } from 'react';
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { usePostAnalysisData } from '#/api/analytics';
import { useScrollPhases } from '#/ui/scroll/useScrollPhases';

export type Analytics = ReturnType<typeof usePostAnalysisData>;

/**
 * A list shorter than the screen counts as read, and one that just fits as 0, which also avoids
 * dividing by zero. Offset 300 in 1000 with 400 visible gives 50.
 */
function progressOf(offset: number, content: number, visible: number) {
  if (content < visible) return 100;
  return content === visible ? 0 : (offset * 100) / (content - visible);
}

/** Keeps in a screen's records how far its list was read: `<PagedList {...scrolling} />`. */
export function useBrowseProgress({ setCurrentRef }: Analytics, onOffset?: (y: number) => void) {
  const last = useRef<Parameters<typeof setCurrentRef>[0]>({});
  const { phases, scrollTo } = useScrollPhases<FlatList>({
    onSettled: (flung) => flung && setCurrentRef(last.current),
  });

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { y } = nativeEvent.contentOffset;
    const { height } = nativeEvent.contentSize;
    const browse_progress = progressOf(y, height, nativeEvent.layoutMeasurement.height);
    last.current = { browse_progress, content_height: height, scroll_top: y };
    onOffset?.(y);
  };
  return { scrolling: { ...phases, onScroll, scrollEventThrottle: 16 }, scrollTo };
}
