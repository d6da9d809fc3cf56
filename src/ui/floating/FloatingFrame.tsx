import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { events } from '#/core/state/events';
import type { DockPlace } from '../scroll/edgeDock';
import { useEdgeDock } from '../scroll/useEdgeDock';
import { dropClick } from './dropClick';

type Props = {
  /** From the left and the bottom of the screen. */
  place: DockPlace;
  /** Whether the page's list moves. */
  isScrolling?: boolean;
  /** After a drag, once it rests. */
  onRest?: (place: DockPlace) => void;
  children: ReactNode;
};

/** A button over a page. It can be dragged to either side and makes room while the page scrolls. */
export function FloatingFrame({ place, isScrolling, onRest, children }: Props) {
  const tuck = useScrollTuck(isScrolling);
  const { gesture, style } = useEdgeDock({ place, from: 'bottom', tuck, onRest });
  return (
    <GestureDetector gesture={gesture}>
      <Animated.View onTouchEnd={dropClick} style={[styles.frame, style]}>
        {children}
      </Animated.View>
    </GestureDetector>
  );
}

/**
 * The page's own list says that it moves, or the home page's recommendations, which draw nothing anew to tell
 * it: whoever spoke last.
 */
function useScrollTuck(isScrolling = false): boolean {
  const [isTucked, setTucked] = useState(isScrolling);
  useEffect(() => setTucked(isScrolling), [isScrolling]);
  useEffect(() => events.on('home_scroll_state', ({ scrolling }) => setTucked(scrolling)), []);
  return isTucked;
}

const styles = StyleSheet.create({
  frame: { position: 'absolute', zIndex: 1000, width: 60, height: 60 },
});
