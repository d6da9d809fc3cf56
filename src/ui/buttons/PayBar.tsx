/*
 * Lays out a white bar with free content on the left and an orange pill button on the right,
 * followed by the spacer for the bottom safe area. The bar knows no prices itself: its caller
 * composes them as children, for which the two small text components give a line and the figure in
 * it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BaseStyle, PD_20 } from '#/core/device/layout';
import { BottomSafeSpacer } from '../page/BottomSafeSpacer';
import { ShadowTop } from '../page/ShadowTop';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors, radii, spaces } from '../theme';

const ORANGE = '#FA6A1E';

/** A figure that stands out of its line. */
export const Figure = ({ children }: { children?: ReactNode }) => (
  <Text style={styles.figure}>{children}</Text>
);

export const PriceLine = ({ children }: { children: ReactNode }) => (
  <Text style={styles.line}>{children}</Text>
);

/**
 * `isDimmed` changes only the look. The button fades to 0.45 but still calls `onPress`, so the
 * caller decides there what a press on it does.
 */
type Props = { label: string; isDimmed?: boolean; onPress: () => void; children?: ReactNode };

/** The foot of a screen on which points are spent: what it costs, and the button. */
export function PayBar({ label, isDimmed = false, onPress, children }: Props) {
  return (
    <>
      <View style={[BaseStyle.row, styles.bar]}>
        <ShadowTop />
        <View style={styles.price}>{children}</View>
        <Touchable onPress={onPress} style={[styles.button, isDimmed && styles.dimmed]}>
          <Text style={styles.label}>{label}</Text>
        </Touchable>
      </View>
      <BottomSafeSpacer />
    </>
  );
}

const styles = StyleSheet.create({
  figure: { fontSize: 17, fontWeight: '700', color: ORANGE },
  line: { fontSize: 13, lineHeight: 22, color: colors.text },
  bar: { gap: spaces.m, height: 60, paddingHorizontal: PD_20, backgroundColor: colors.white },
  price: { flex: 1 },
  button: {
    paddingHorizontal: 26,
    paddingVertical: 9,
    borderRadius: radii.pill,
    backgroundColor: ORANGE,
  },
  dimmed: { opacity: 0.45 },
  label: { fontSize: 16, lineHeight: 22, fontWeight: '500', color: colors.white },
});
