import { type ComponentRef, useEffect, useEffectEvent, useRef } from 'react';
import { type RefreshControlProps, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { TurningDots } from '../loading/TurningDots';
import { colors } from '../theme';
import { PULLED, watchPull } from './watchPull';

const SIZE = 40;

/**
 * The toolkit's control is empty in a browser. This one stands around its scroller in the same way, and a
 * disc comes down with the finger.
 */
export function PullRefresh({
  refreshing,
  onRefresh,
  enabled = true,
  progressViewOffset = 0,
  style,
  children,
}: RefreshControlProps) {
  const frame = useRef<ComponentRef<typeof View>>(null);
  const pulled = useSharedValue(0);

  const refresh = useEffectEvent(() => {
    if (enabled && !refreshing) onRefresh?.();
  });
  const follow = useEffectEvent((distance: number) => {
    if (enabled && !refreshing) pulled.set(distance || withTiming(0));
  });
  useEffect(() => {
    const element: unknown = frame.current;
    const scroller = element instanceof HTMLElement && element.firstElementChild;
    if (!(scroller instanceof HTMLElement)) return;
    return watchPull(scroller, {
      onMove: (distance) => follow(distance),
      onRefresh: () => refresh(),
    });
  }, []);
  useEffect(() => {
    pulled.set(withTiming(refreshing ? PULLED : 0));
  }, [refreshing, pulled]);

  const disc = useAnimatedStyle(() => ({
    // Turning behind the list, it would slow every scroll down.
    display: pulled.get() ? 'flex' : 'none',
    // Where it waits it may lie on the page's ground, under a clear header.
    opacity: Math.min(1, pulled.get() / SIZE),
    transform: [{ translateY: Math.min(pulled.get(), PULLED * 1.5) }],
  }));
  return (
    <View ref={frame} style={[style, styles.frame]}>
      {children}
      <Animated.View
        role={refreshing ? 'progressbar' : undefined}
        aria-label={refreshing ? '刷新中' : undefined}
        style={[styles.disc, { top: progressViewOffset - SIZE - 8 }, disc]}
      >
        <TurningDots size={18} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  disc: {
    position: 'absolute',
    alignSelf: 'center',
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: colors.white,
    boxShadow: '0 2px 8px #00000026',
    pointerEvents: 'none',
  },
});
