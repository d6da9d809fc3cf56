import { useEffect, useState } from 'react';
import Animated, { css } from 'react-native-reanimated';
import { events } from '#/core/state/events';
import { CalendarCheck, CalendarPlus } from '#/ui/icons';
import { colors } from '#/ui/theme';

const SIZE = 24;

/** It shakes now and then until the student has signed in for the day. */
export function SignInIcon({ isSigned }: { isSigned: boolean }) {
  // Not while the recommendations move: a browser would restyle it in each of their frames.
  const [isStill, setStill] = useState(false);
  useEffect(() => events.on('home_scroll_state', ({ scrolling }) => setStill(scrolling)), []);
  return isSigned ? (
    <CalendarCheck size={SIZE} color={colors.title} />
  ) : (
    <Animated.View style={isStill ? undefined : shaking.icon}>
      <CalendarPlus size={SIZE} color={colors.brand} />
    </Animated.View>
  );
}

const turned = (rotate: string) => ({ transform: [{ rotate }] });

const shaking = css.create({
  icon: {
    animationName: css.keyframes({
      '0%': turned('0deg'),
      '70%': turned('0deg'),
      '76%': turned('-14deg'),
      '84%': turned('14deg'),
      '92%': turned('-8deg'),
      '100%': turned('0deg'),
    }),
    animationDuration: 2400,
    animationIterationCount: 'infinite',
  },
});
