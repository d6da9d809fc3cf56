import { useEffect } from 'react';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';

/** The offset of a board's page, and what its scroller takes. After a failure it begins at the top again. */
export function useBoardScroll(isShown: boolean) {
  const scrollY = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y));
  useEffect(() => {
    if (!isShown) scrollY.set(0);
  }, [isShown, scrollY]);
  const scroller = {
    onScroll,
    scrollEventThrottle: 16,
    bounces: false,
    showsVerticalScrollIndicator: false,
  };
  return { scrollY, scroller };
}
