/*
 * Shows the user's own message as a bubble on the right. A live one fades in and then reports that
 * it is shown.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { BaseStyle } from '#/core/device/layout';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { Fade } from './Fade';
import { useReveal } from './useReveal';

/**
 * Shared by the fade and the reveal, so the report comes when the bubble has fully appeared.
 */
const ENTRANCE = 1_000;

type Props = { text?: string | null; isLive: boolean; onShown: () => void };

export function MyMessage({ text, isLive, onShown }: Props) {
  // The report hangs on this hook and not on the animation's end, which may never come on a
  // covered screen.
  useReveal(1, ENTRANCE, isLive, onShown);
  return (
    <Fade isLive={isLive} duration={ENTRANCE} style={styles.place}>
      <LinearGradient
        colors={['#4A90FF', colors.brand]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={styles.bubble}
      >
        <Text style={[BaseStyle.f14, styles.text]}>{text}</Text>
      </LinearGradient>
    </Fade>
  );
}

/**
 * A short text hugs the right edge; a long one wraps at 90% of the width.
 */
const styles = StyleSheet.create({
  place: { alignSelf: 'flex-end', maxWidth: '90%' },
  bubble: {
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderRadius: radii.m,
    borderTopRightRadius: 0,
  },
  text: { color: colors.white },
});
