import { View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { paintHints } from '../paintHints';

const DOTS = [
  { top: 0, left: 0, opacity: 1 },
  { top: 0, right: 0, opacity: 0.8 },
  { bottom: 0, right: 0, opacity: 0.6 },
  { bottom: 0, left: 0, opacity: 0.4 },
];

/** The dots at the corners swing out so far. */
const ROOM = 4;

/** The app's sign that something loads. It turns on the display thread, so busy code doesn't stop it. */
export function TurningDots({ size = 23 }: { size?: number }) {
  const dot = (size * 9) / 23;
  return (
    <View
      style={[
        styles.room,
        paintHints.asleepOutOfView,
        { width: size + 2 * ROOM, height: size + 2 * ROOM },
      ]}
    >
      <Animated.View testID="spinner" style={[styles.square, { width: size, height: size }]}>
        {DOTS.map((corner) => (
          <View
            key={corner.opacity}
            style={[styles.dot, corner, { width: dot, height: dot, borderRadius: dot / 2 }]}
          />
        ))}
      </Animated.View>
    </View>
  );
}

const turn = css.keyframes({
  from: { transform: [{ rotate: '0deg' }] },
  to: { transform: [{ rotate: '360deg' }] },
});

const styles = css.create({
  square: {
    animationName: turn,
    animationDuration: 1050,
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  },
  room: { margin: -ROOM, padding: ROOM },
  dot: { position: 'absolute', backgroundColor: '#45aaf2' },
});
