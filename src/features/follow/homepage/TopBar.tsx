/*
 * Floats a header over the homepage and whitens its ground as `scrollY` grows. The ground follows
 * the scroll in an animated style, without a React render, while name and button are mounted only
 * once `useIsPast` reports the same threshold.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { HeaderFrame } from '#/ui/header/HeaderFrame';
import { useIsPast } from '#/ui/scroll/useIsPast';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { BackButton } from '../BackButton';

const OPAQUE_FROM = 100;

type Props = { scrollY: SharedValue<number>; name?: string | null; button: ReactNode };

/** Clear over the picture. Name and button come up when the profile has gone under it. */
export function TopBar({ scrollY, name, button }: Props) {
  const isPast = useIsPast(scrollY, OPAQUE_FROM);
  const ground = useAnimatedStyle(() => {
    // Clamped, so a pull below zero stays clear, and rounded to whole percents: an offset of 37.4
    // gives an alpha of 0.37, and 250 gives 1.
    const percent = Math.round(Math.min(1, Math.max(0, scrollY.get() / OPAQUE_FROM)) * 100);
    return { backgroundColor: `rgba(255,255,255,${percent / 100})` };
  });

  return (
    <HeaderFrame barStyle="dark-content" style={[styles.bar, ground]}>
      <BackButton />
      {isPast && (
        <>
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          {button}
        </>
      )}
    </HeaderFrame>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0 },
  name: { flex: 1, marginRight: 8, fontSize: 17, fontWeight: '600', color: colors.title },
});
