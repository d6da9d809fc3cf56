/*
 * Draws the cost screens' main button, a pill with an orange gradient that dims while it is
 * disabled.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { StyleProp, ViewStyle } from 'react-native';
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

type Props = {
  text: string;
  disabled?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/**
 * `onPress` is wrapped so that the handler gets no press event as an argument.
 */
export const WarmButton = ({ text, disabled, onPress, style }: Props) => (
  <Touchable disabled={disabled} onPress={() => onPress()} style={style}>
    <LinearGradient
      colors={['#FFA12E', '#FF6A00']}
      start={{ x: 0, y: 0.5 }}
      end={{ x: 1, y: 0.5 }}
      style={[styles.face, disabled && styles.dimmed]}
    >
      <Text style={styles.text}>{text}</Text>
    </LinearGradient>
  </Touchable>
);

/**
 * The radius of 23 is half the height of 46, which makes the ends round; change them together.
 */
const styles = createAdaptiveStyleSheet({
  face: { height: 46, justifyContent: 'center', alignItems: 'center', borderRadius: 23 },
  dimmed: { opacity: 0.55 },
  text: { fontSize: 16, fontWeight: '600', color: colors.white },
});
