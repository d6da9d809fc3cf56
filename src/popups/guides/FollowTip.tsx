/*
 * Draws a speech bubble that fades in, floats up and down, and fades out again once its parent
 * says so. Two shared values drive it, one for presence and one for the float, and a single
 * animated style adds them up.
 */
import { useEffect } from 'react';
import type { ViewStyle } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { adaptW, createAdaptiveStyleSheet } from '#/core/device/layout';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

/** Where it comes from, and how far it floats: upwards. */
const COMES_FROM = adaptW(-6);
/**
 * Negative is upwards, so the bubble moves between its place and 5 design units above it.
 */
const FLOAT = adaptW(-5);

/**
 * The bubble does not remove itself: the parent has to keep it mounted for the 200 ms of leaving,
 * or the fade is cut off.
 */
type Props = { isLeaving: boolean; style: ViewStyle };

/** A bubble that floats below what it points at. */
export function FollowTip({ isLeaving, style }: Props) {
  const presence = useSharedValue(0);
  const float = useSharedValue(0);
  useEffect(
    () => presence.set(withTiming(isLeaving ? 0 : 1, { duration: isLeaving ? 200 : 250 })),
    [isLeaving, presence],
  );
  useEffect(() => {
    // -1 repeats without end and true turns each run round, so one rise and fall takes 1400 ms.
    // Setting a plain 0 on leaving ends the loop.
    if (!isLeaving) float.set(withRepeat(withTiming(FLOAT, { duration: 700 }), -1, true));
    else float.set(0);
  }, [isLeaving, float]);
  // At presence 0.5 with the float half way, the offset is -3 - 2.5 = -5.5 design units.
  const motion = useAnimatedStyle(() => ({
    opacity: presence.get(),
    transform: [{ translateY: COMES_FROM * (1 - presence.get()) + float.get() }],
  }));

  return (
    <Animated.View style={[styles.tip, style, motion]}>
      <Svg width={adaptW(134)} height={adaptW(59.01)} viewBox="0 0 134 59.01" style={styles.shape}>
        <Path
          d="M67 1l8 9h49a10 10 0 0 1 10 10v29a10 10 0 0 1-10 10H10A10 10 0 0 1 0 49V20a10 10 0 0 1 10-10h49z"
          fill={colors.brand}
        />
      </Svg>
      <Text style={styles.title}>点这里关注</Text>
      <Text style={styles.text}>新动态第一时间告诉你</Text>
    </Animated.View>
  );
}

/**
 * The shape is taken out of the layout, so the texts lie over it. Its body begins at 10 below the
 * point, and the padding of 15 keeps the title inside.
 */
const styles = createAdaptiveStyleSheet({
  tip: { width: 134, height: 59.01, paddingTop: 15, alignItems: 'center' },
  shape: { position: 'absolute', left: 0, top: 0 },
  title: { fontSize: 13, lineHeight: 19, fontWeight: '600', color: colors.white },
  text: { fontSize: 11, lineHeight: 16, color: colors.white },
});
