import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

const FADE_IN = { from: { opacity: 0 }, to: { opacity: 1 } };

type Props = {
  isLive: boolean;
  duration: number;
  delay?: number;
  style?: ViewStyle;
  children: ReactNode;
};

/** Only for the eye: on a covered screen an animation may never end, so nothing waits for it. */
export const Fade = ({ isLive, duration, delay = 0, style, children }: Props) => (
  <Animated.View
    style={[
      style,
      isLive && {
        animationName: FADE_IN,
        animationDuration: duration,
        animationDelay: delay,
        animationFillMode: 'backwards',
      },
    ]}
  >
    {children}
  </Animated.View>
);
