/*
 * Sets a name and a rank chip side by side on one line. The chip appears for a real rank, or
 * whenever the caller keeps it.
 */
import { View } from 'react-native';
import { adaptW, createAdaptiveStyleSheet } from '#/core/device/layout';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

type Props = {
  name?: string | null;
  /**
   * Null, 0, an empty text and '0' all count as no rank; '0' needs its own test because a
   * non-empty text is truthy.
   */
  qs?: number | string | null;
  /**
   * Scaled with adaptW at render, since it doesn't pass through the adaptive style sheet.
   */
  size?: number;
  /** The chip stands even without a rank. */
  keepsChip?: boolean;
};

/** A university's name with its QS rank. */
export const SchoolLine = ({ name, qs, size = 15, keepsChip = false }: Props) => (
  <View style={styles.line}>
    <Text numberOfLines={1} style={[styles.name, { fontSize: adaptW(size) }]}>
      {name}
    </Text>
    {(keepsChip || (!!qs && qs !== '0')) && (
      <Text style={styles.chip}>
        QS第<Text style={styles.rank}>{qs}</Text>名
      </Text>
    )}
  </View>
);

/**
 * Only the name shrinks, so a long one is cut and the chip stays whole.
 */
const styles = createAdaptiveStyleSheet({
  line: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  name: { flexShrink: 1, lineHeight: 21, fontWeight: '500', color: colors.title },
  chip: {
    flexShrink: 0,
    paddingHorizontal: 4,
    overflow: 'hidden',
    borderRadius: 2,
    fontSize: 10,
    lineHeight: 14,
    color: '#7F3505',
    backgroundColor: '#FFEDDE',
  },
  rank: { fontWeight: '600' },
});
