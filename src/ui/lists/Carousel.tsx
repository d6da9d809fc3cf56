import { useIsFocused } from '@react-navigation/native';
import {
  type ComponentRef,
  type ReactNode,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react';
import { type ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { WIDTH } from '#/core/device/layout';
import { clock } from '#/core/time/clock';
import { useScrollPhases } from '../scroll/useScrollPhases';
import { colors } from '../theme';
import { SnapStrip } from './SnapStrip';

type Props<Item> = {
  data: readonly Item[];
  renderItem: (item: Item, index: number) => ReactNode;
  /** Of the window, and of an item; a narrower one stands in the middle between its neighbours. */
  width?: number;
  itemWidth?: number;
  neighbourScale?: number;
  firstIndex?: number;
  /** Turns by itself, and has dots this far from its lower edge: for banners. */
  autoplay?: boolean;
  dotsBottom?: number;
  /** Follows the strip, in items with fractions. */
  progress?: SharedValue<number>;
  onSettled?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
};

const TURN = 3800;

/** Items side by side, of which one at a time stands in the window. */
export function Carousel<Item>({
  data,
  renderItem,
  width = WIDTH,
  itemWidth = width,
  neighbourScale = 1,
  firstIndex = 0,
  autoplay = false,
  dotsBottom,
  progress,
  onSettled,
  style,
}: Props<Item>) {
  const strip = useRef<ComponentRef<typeof ScrollView>>(null);
  const ownProgress = useSharedValue(firstIndex);
  const place = progress ?? ownProgress;
  const [index, setIndex] = useState(firstIndex);
  const [isTouched, setTouched] = useState(false);
  const [isDragged, setDragged] = useState(false);
  const hasBegun = useRef(false);

  const { phases, scrollTo } = useScrollPhases({
    ref: strip,
    onDragBegin: () => setDragged(true),
    onSettled() {
      setDragged(false);
      onSettled?.(index);
    },
  });

  const turns = useIsFocused() && autoplay && data.length > 1 && !isTouched && !isDragged;
  const turn = useEffectEvent(() =>
    scrollTo({ x: ((index + 1) % data.length) * itemWidth, animated: true }),
  );
  useEffect(() => (turns ? clock.every(TURN, () => turn()) : undefined), [turns]);

  return (
    <View style={[{ width }, style]}>
      <SnapStrip
        {...phases}
        interval={itemWidth}
        disableIntervalMomentum
        scrollEventThrottle={16}
        contentContainerStyle={{ paddingHorizontal: (width - itemWidth) / 2 }}
        onContentSizeChange={(length) => {
          if (hasBegun.current || length === 0) return;
          hasBegun.current = true;
          // Browsers can only rest there once the strip has marked its places.
          if (firstIndex > 0) {
            requestAnimationFrame(() =>
              strip.current?.scrollTo({ x: firstIndex * itemWidth, animated: false }),
            );
          }
        }}
        onScroll={({ nativeEvent }) => {
          const at = nativeEvent.contentOffset.x / itemWidth;
          place.set(at);
          setIndex(Math.min(Math.max(Math.round(at), 0), data.length - 1));
        }}
        onTouchStart={() => setTouched(true)}
        onTouchEnd={() => setTouched(false)}
        onTouchCancel={() => setTouched(false)}
      >
        {data.map((item, at) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a slide is its place
          <Slide key={at} at={at} place={place} width={itemWidth} scale={neighbourScale}>
            {renderItem(item, at)}
          </Slide>
        ))}
      </SnapStrip>
      {dotsBottom !== undefined && data.length > 1 && (
        <View style={[styles.dots, { bottom: dotsBottom }]}>
          {data.map((_, at) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: and so is its dot
            <View key={at} style={[styles.dot, at === index && styles.currentDot]} />
          ))}
        </View>
      )}
    </View>
  );
}

type SlideProps = {
  at: number;
  place: SharedValue<number>;
  width: number;
  scale: number;
  children: ReactNode;
};

function Slide({ at, place, width, scale, children }: SlideProps) {
  const shrunk = useAnimatedStyle(() => ({
    transform: [{ scale: interpolate(Math.abs(place.get() - at), [0, 1], [1, scale], 'clamp') }],
  }));
  return <Animated.View style={[{ width }, scale !== 1 && shrunk]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  dots: {
    position: 'absolute',
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    gap: 5,
    pointerEvents: 'none',
  },
  dot: { width: 4, height: 4, borderRadius: 3, backgroundColor: '#FFFFFF80' },
  currentDot: { width: 6, height: 6, backgroundColor: colors.white },
});
