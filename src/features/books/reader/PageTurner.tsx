import { memo, type Ref, useImperativeHandle, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, {
  cancelAnimation,
  Easing,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { IS_IOS, WIDTH } from '#/core/device/layout';
import { Picture } from '#/ui/pictures/Picture';
import { pageStyle, restingPage } from './pageTurn';

/** Pages that are mounted on each side of the shown one. */
const REACH = 3;
const TURN = { duration: 350, easing: Easing.out(Easing.cubic) };

export type PageTurnerHandle = { turnBy(pages: number): void; jumpTo(index: number): void };

type Props = {
  ref: Ref<PageTurnerHandle>;
  pictures: readonly string[];
  firstIndex: number;
  /** After a swipe, a turn and a jump. A turn that another one overtakes has no rest. */
  onRest: (index: number) => void;
  onPress: (picture: string) => void;
};

/** A book's pages on top of each other, of which one at a time is seen. */
export function PageTurner({ ref, pictures, firstIndex, onRest, onPress }: Props) {
  const last = pictures.length - 1;
  const position = useSharedValue(firstIndex);
  /** The page at which the running turn ends. */
  const aim = useSharedValue(firstIndex);
  const origin = useSharedValue(firstIndex);
  const wasDragged = useSharedValue(false);

  const [middle, setMiddle] = useState(firstIndex);
  useAnimatedReaction(
    () => Math.round(position.get()),
    (index, before) => {
      if (index !== before) scheduleOnRN(setMiddle, index);
    },
  );

  const turnTo = (index: number) => {
    'worklet';
    aim.set(index);
    position.set(
      withTiming(index, TURN, (finished) => {
        if (finished) scheduleOnRN(onRest, index);
      }),
    );
  };

  useImperativeHandle(ref, () => ({
    turnBy(pages) {
      const index = aim.get() + pages;
      if (index >= 0 && index <= last) turnTo(index);
    },
    jumpTo(index) {
      aim.set(index);
      position.set(index);
      setMiddle(index);
      onRest(index);
    },
  }));

  const pan = usePanGesture({
    activeOffsetX: [-10, 10],
    onBegin: () => {
      'worklet';
      wasDragged.set(false);
    },
    onActivate: () => {
      'worklet';
      cancelAnimation(position);
      wasDragged.set(true);
      origin.set(position.get());
    },
    onUpdate: ({ translationX }) => {
      'worklet';
      position.set(Math.min(Math.max(origin.get() - translationX / WIDTH, 0), last));
    },
    onDeactivate: ({ velocityX }) => {
      'worklet';
      turnTo(restingPage(position.get(), -velocityX / WIDTH));
    },
  });

  const press = () => {
    const picture = pictures[middle];
    // In browsers a drag ends in a click.
    if (picture && !wasDragged.get()) onPress(picture);
  };

  const first = Math.max(0, middle - REACH);
  return (
    <GestureDetector gesture={pan}>
      <View collapsable={false} style={styles.frame}>
        <Pressable
          role="button"
          aria-label={`第${middle + 1}页`}
          onPress={press}
          style={styles.stack}
        >
          {pictures.slice(first, middle + REACH + 1).map((picture, at) => {
            const index = first + at;
            return <Leaf key={index} index={index} picture={picture} position={position} />;
          })}
        </Pressable>
      </View>
    </GestureDetector>
  );
}

type LeafProps = { index: number; picture: string; position: SharedValue<number> };

const Leaf = memo(function Leaf({ index, picture, position }: LeafProps) {
  const order = useAnimatedStyle(() => ({
    zIndex: pageStyle(index - position.get(), WIDTH, IS_IOS).zIndex,
  }));
  const turn = useAnimatedStyle(() => {
    const { shift, angle } = pageStyle(index - position.get(), WIDTH, IS_IOS);
    return {
      transform: [{ translateX: shift }, { perspective: 1500 }, { rotateY: `${angle}deg` }],
    };
  });
  // Without a flat view around it, an iPhone lets a turning page cut through the one below.
  return (
    <Animated.View collapsable={false} style={[styles.place, order]}>
      <Animated.View style={[styles.leaf, turn]}>
        <Picture
          source={picture || undefined}
          contentFit="contain"
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  frame: { flex: 1, paddingVertical: 5, overflow: 'hidden' },
  stack: { flex: 1 },
  place: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  leaf: { flex: 1, borderRadius: 20, overflow: 'hidden', backgroundColor: 'black' },
});
