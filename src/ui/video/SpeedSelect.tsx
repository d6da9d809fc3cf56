/*
 * Draws a column of playback speeds and reports the one pressed; the owner keeps the choice and
 * passes it back as `speed`.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors } from '../theme';

/**
 * Drawn from top to bottom in this order. A row is marked only when `speed` equals its number
 * exactly, so 1.25 would mark none.
 */
const SPEEDS = [2, 1.5, 1, 0.75, 0.5];

type Props = { speed: number; onSelect: (speed: number) => void; style?: StyleProp<ViewStyle> };

export function SpeedSelect({ speed, onSelect, style }: Props) {
  return (
    <View style={[styles.panel, style]}>
      {SPEEDS.map((one) => (
        <Touchable key={one} onPress={() => onSelect(one)} style={styles.row}>
          <Text style={[styles.label, one === speed && styles.chosen]}>{one}X</Text>
        </Touchable>
      ))}
    </View>
  );
}

/**
 * The panel has no height of its own: its rows split evenly what the caller's style gives.
 */
const styles = StyleSheet.create({
  panel: { width: 125, backgroundColor: colors.veil },
  row: { flex: 1, justifyContent: 'center', alignItems: 'center' },
  label: { fontSize: 14, color: colors.white },
  chosen: { fontWeight: '600', color: '#7CC4FF' },
});
