import { Animated, StyleSheet } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { useSwing } from '#/ui/useSwing';

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

const RADIUS = 42;
const LENGTH = 2 * Math.PI * RADIUS;
const TRACK = { cx: 50, cy: 50, r: RADIUS, fill: 'none' } as const;

/** A share of a hundred. Each new value swings in from an empty ring. */
export function ProgressRing({ value }: { value: number }) {
  const shown = useSwing(value);
  return (
    <Svg viewBox="0 0 100 100" style={styles.ring}>
      <Circle {...TRACK} stroke="#F7F7F7" strokeWidth={6} />
      <AnimatedCircle
        {...TRACK}
        stroke="#1890FF"
        strokeWidth={8}
        strokeLinecap="round"
        transform="rotate(-90 50 50)"
        strokeDasharray={[LENGTH, LENGTH]}
        strokeDashoffset={shown.interpolate({ inputRange: [0, 100], outputRange: [LENGTH, 0] })}
      />
    </Svg>
  );
}

const styles = StyleSheet.create({ ring: { alignSelf: 'center', width: 150, height: 150 } });
