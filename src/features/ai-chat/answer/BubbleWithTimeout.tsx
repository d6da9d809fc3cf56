import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { SizedPicture } from '#/ui/pictures/SizedPicture';

/** In over 100 ms, and after three seconds out over 500. */
const COME_AND_GO = {
  animationName: {
    0: { opacity: 0 },
    0.03: { opacity: 1 },
    0.86: { opacity: 1 },
    1: { opacity: 0 },
  },
  animationDuration: 3_500,
  animationTimingFunction: 'linear',
  animationFillMode: 'both',
} as const;

/** Points at the plan button on its left. */
export const BubbleWithTimeout = () => (
  <Animated.View pointerEvents="none" style={[styles.place, COME_AND_GO]}>
    <SizedPicture
      source="orv-app/ai/schoolBubble.png"
      alt="点这里加入选校方案"
      width={155}
      height={56}
    />
  </Animated.View>
);

const styles = StyleSheet.create({ place: { position: 'absolute', left: '100%', top: -14 } });
