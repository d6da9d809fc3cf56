import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { usePostAnalysisData } from '#/api/analytics';
import { readingProgress } from '#/ui/scroll/readingProgress';
import { useSectionMark } from '#/ui/scroll/useSectionMark';
import { anchorAt, anchorOffsets } from './anchors';

/** A project's tabs, and how far its page was read. Both are decided when a fling has ended. */
export function useAnchors({
  analyticsRef,
  setCurrentRef,
}: ReturnType<typeof usePostAnalysisData>) {
  const [current, setCurrent] = useState(0);
  const last = useRef({ offset: 0, content: 0, view: 0 });

  const { place, scroller, follow, goTo } = useSectionMark<number>({
    sectionAt(offset, page) {
      const { content, view } = last.current;
      return anchorAt(offset, anchorOffsets(page, content - view));
    },
    offsetOf: (tab, page) => anchorOffsets(page)[tab] ?? 0,
    onMark: setCurrent,
    onSettled(flung) {
      const { offset, content, view } = last.current;
      if (!flung || content === 0) return;
      follow(offset);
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

  return { current, place, scroller: { ...scroller, onScroll }, select: goTo };
}
