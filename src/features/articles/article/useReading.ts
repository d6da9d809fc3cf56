import { useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import {
  useAnimatedScrollHandler,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { usePostAnalysisData } from '#/api/analytics';
import { readingProgress } from '#/ui/scroll/readingProgress';

/** Wheel and finger over the body's frame never reach the app, so a scroll has ended when it falls silent. */
const SILENCE = 150;

/** Keeps how far an article was read in its records. `scroller` is spread on the scroll view. */
export function useReading({ setCurrentRef }: ReturnType<typeof usePostAnalysisData>) {
  const scrollY = useSharedValue(0);
  const restedAt = useSharedValue(0);
  const page = useRef({ content: 0, view: 0, furthest: 0 });

  // Until it has measured itself the body may pass for shorter than it is, so that is never kept.
  const tellProgress = () => {
    const { content, view, furthest } = page.current;
    setCurrentRef({ browse_progress: content > 0 && content <= view ? 100 : furthest });
  };
  const rest = (offset: number) => {
    const { content, view, furthest } = page.current;
    const progress = Math.min(100, readingProgress(offset, content, view));
    page.current.furthest = Math.max(furthest, progress);
    setCurrentRef({ scroll_top: offset, content_height: content });
    tellProgress();
  };
  const measure = (side: 'content' | 'view', height: number) => {
    // A screen that is covered has no size in browsers.
    if (height === 0) return;
    page.current[side] = height;
    tellProgress();
  };

  const onScroll = useAnimatedScrollHandler(({ contentOffset: { y } }) => {
    scrollY.set(y);
    const arrive = withTiming(y, { duration: 0 }, (isFinished) => {
      if (isFinished) scheduleOnRN(rest, y);
    });
    restedAt.set(withDelay(SILENCE, arrive));
  });

  return {
    scrollY,
    scroller: {
      onScroll,
      scrollEventThrottle: 16,
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => measure('view', nativeEvent.layout.height),
      onContentSizeChange: (_width: number, height: number) => measure('content', height),
    },
  };
}
