import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import {
  useAnimatedReaction,
  useAnimatedScrollHandler,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const NEAR = 10;

/** Whether a scroller shows the end of its content. Scrolling reaches the logic thread only when that changes. */
export function useIsAtEnd() {
  const offset = useSharedValue(0);
  const view = useSharedValue(0);
  const content = useSharedValue(0);
  const [isAtEnd, setAtEnd] = useState(true);

  useAnimatedReaction(
    () => offset.get() + view.get() >= content.get() - NEAR,
    (now, before) => {
      if (now !== before) scheduleOnRN(setAtEnd, now);
    },
  );
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => offset.set(contentOffset.y));
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => view.set(nativeEvent.layout.height);

  return {
    isAtEnd,
    setContentHeight: (height: number) => content.set(height),
    props: { onScroll, onLayout, scrollEventThrottle: 16 },
  };
}
