import { StyleSheet, View } from 'react-native';
import { Text } from '../text/Text';
import { colors } from '../theme';

type Props = { count: number | string; top?: number };

/** From the right edge, by the number's length: longer ones reach further out. */
const RIGHT: Record<number, number> = { 1: 4, 2: 1 };

/** The small red number at the upper right corner of what has something new. */
export function CountBadge({ count, top = 4 }: Props) {
  if (!count) return null;
  const text = String(count);
  return (
    <View style={[styles.pill, { top, right: RIGHT[text.length] ?? 0 }]}>
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    minWidth: 10,
    height: 10,
    borderRadius: 5,
    paddingHorizontal: 2,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: colors.danger,
    pointerEvents: 'none',
  },
  text: { fontSize: 8, lineHeight: 10, color: colors.white },
});
