/*
 * Draws a sideways-scrolling band of chips and marks the one whose key equals `current`. It holds
 * no state: a press hands the chip's key to `onPress`, and the mark moves only when the parent
 * passes a new `current`.
 */
import { ScrollView, StyleSheet } from 'react-native';
import type { CaseInfo } from '#/account/types';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';

/**
 * A `current` that matches no chip leaves them all unmarked, and an empty `chips` leaves just the
 * padded band.
 */
type Props = { chips: CaseInfo['subfilter']; current: string; onPress: (key: string) => void };

/** What narrows the recommended cases. */
export const Subfilters = ({ chips, current, onPress }: Props) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.band}
    contentContainerStyle={styles.row}
  >
    {chips.map(({ key, name }) => (
      <Touchable
        key={key}
        role="radio"
        aria-checked={key === current}
        onPress={() => onPress(key)}
        style={[styles.chip, key === current && styles.current]}
      >
        <Text style={[styles.name, key === current && styles.currentName]}>{name}</Text>
      </Touchable>
    ))}
  </ScrollView>
);

/**
 * `flexGrow: 0` keeps the band as tall as its chips, 30 plus 5 above and below; a ScrollView would
 * otherwise grow to fill its column.
 */
const styles = StyleSheet.create({
  band: { flexGrow: 0, backgroundColor: colors.page },
  row: { gap: 8, paddingHorizontal: 15, paddingVertical: 5 },
  chip: {
    height: 30,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: radii.s,
    backgroundColor: colors.white,
  },
  current: { backgroundColor: '#DFEAFF' },
  name: { fontSize: 12, lineHeight: 17, color: colors.text },
  currentName: { fontWeight: '600', color: colors.brand },
});
