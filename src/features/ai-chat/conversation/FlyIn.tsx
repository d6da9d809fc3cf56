import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { HEIGHT, WIDTH } from '#/core/device/layout';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { useHomeInset } from './useHomeInset';

const SIZE = 30;
const FLIGHT = { duration: 1_500 };

export type FlyInHandle = {
  handleAddToCart(logo: string | null | undefined, x: number, y: number): void;
};

/** A university's logo on its way from the finger into the plan. */
export function FlyIn({ ref }: { ref: Ref<FlyInHandle> }) {
  const inset = useHomeInset();
  const [logo, setLogo] = useState<string | null>();
  const x = useSharedValue(-100);
  const y = useSharedValue(-100);
  const left = useSharedValue(0);

  useImperativeHandle(ref, () => ({
    handleAddToCart(picture, fromX, fromY) {
      setLogo(picture);
      x.set(fromX);
      y.set(fromY);
      left.set(1);
      x.set(withTiming(WIDTH - 50, { ...FLIGHT, easing: Easing.out(Easing.quad) }));
      y.set(withTiming(HEIGHT - 20 - inset, FLIGHT));
      left.set(withTiming(0, FLIGHT));
    },
  }));
  const flight = useAnimatedStyle(() => ({
    opacity: left.get(),
    transform: [
      { translateX: x.get() },
      { translateY: y.get() },
      { scale: 0.3 + 0.7 * left.get() },
    ],
  }));

  return (
    <Animated.View pointerEvents="none" style={[styles.icon, flight]}>
      {!!logo && <SizedPicture source={logo} width={SIZE} />}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  icon: {
    position: 'absolute',
    top: -SIZE / 2,
    left: -SIZE / 2,
    overflow: 'hidden',
    borderRadius: SIZE / 2,
  },
});
