import { type ComponentProps, type ComponentRef, type RefObject, useRef } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import type { Scroller } from './ScrollPhases';
import { useContentMotion } from './useContentMotion';

export type PinnedBarProps = {
  /** The list that it lies over, and that list's offset. */
  scroller: RefObject<Scroller | null>;
  scrollY: SharedValue<number>;
  /** Its place in the list's content, which leaves its height free there. */
  top: number;
  /** Where on the page it stops. */
  pinnedTop: number;
};

type Props = PinnedBarProps & Omit<ComponentProps<typeof Animated.View>, 'ref'>;

/**
 * A bar that scrolls with a list until it is pinned. It is a child of the page and not of the list: phones feel no touch
 * on what was moved out of its parent.
 */
export function PinnedBar({ scroller, scrollY, top, pinnedTop, style, ...others }: Props) {
  const bar = useRef<ComponentRef<typeof Animated.View>>(null);
  const place = useAnimatedStyle(() => ({
    transform: [{ translateY: Math.max(pinnedTop, top - scrollY.get()) }],
  }));
  useContentMotion(bar, { scroller, top, pinnedTop });
  return <Animated.View {...others} ref={bar} style={[styles.bar, style, place]} />;
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0 },
});
