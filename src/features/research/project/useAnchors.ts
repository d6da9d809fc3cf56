import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { usePostAnalysisData } from '#/api/analytics';
import { readingProgress } from '#/ui/scroll/readingProgress';
import { useScrollPhases } from '#/ui/scroll/useScrollPhases';
import { useSectionPlaces } from '#/ui/scroll/useSectionPlaces';
import { anchorAt, anchorOffsets } from './anchors';

/** A project's tabs, and how far its page was read. Both are decided when a fling has ended. */
export function useAnchors({
  analyticsRef,
  setCurrentRef,
}: ReturnType<typeof usePostAnalysisData>) {
  const [current, setCurrent] = useState(0);
  const { places, place, measureAgain } = useSectionPlaces<'schedule'>();
  const scheduleTop = () => places.get('schedule')?.top ?? 0;
  const last = useRef<{ offset: number; content: number; view: number }>(null);

  const { phases, scrollTo } = useScrollPhases({
    onSettled(flung) {
      if (!flung || !last.current) return;
      const { offset, content, view } = last.current;
      setCurrent(anchorAt(offset, scheduleTop()));
      setCurrentRef({
        scroll_top: offset,
        content_height: content,
        browse_progress: Math.max(
          analyticsRef.current.browse_progress,
          readingProgress(offset, content, view),
        ),
      });
    },
  });

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    last.current = {
      offset: contentOffset.y,
      content: contentSize.height,
      view: layoutMeasurement.height,
    };
  };

  return {
    current,
    schedule: place('schedule'),
    scroller: { ...phases, onScroll, scrollEventThrottle: 16, onContentSizeChange: measureAgain },
    select(index: number) {
      setCurrent(index);
      scrollTo({ y: anchorOffsets(scheduleTop())[index], animated: true });
    },
  };
}
