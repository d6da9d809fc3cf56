/*
 * Draws a row of chips that scrolls sideways and reports the pressed one through `onChoose`. It
 * holds no state: the caller owns the choice and passes it back as an index, which decides the
 * look, the pointer and the list's `selectedIndex`.
 */
import { StyleSheet } from 'react-native';
import { PD_14 } from '#/core/device/layout';
import { AutoScrollFilterList } from '#/ui/lists/AutoScrollFilterList';
import { Pointer } from '#/ui/Pointer';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';

/**
 * Labels are used as keys, so no two chips of a row may share one.
 */
type Props<Chip> = {
  chips: readonly Chip[];
  /** Below 0: none. */
  chosen: number;
  /**
   * Gets the chip itself and not its index. A press on the chosen chip is reported too.
   */
  onChoose: (chip: Chip) => void;
};

/**
 * The chip's 30 with the row's padding of 4 above and 12 below. A change to one of these must be
 * made here as well.
 */
export const POINTED_CHIPS_HEIGHT = 46;

/**
 * Shared by the chip and its pointer, so that the two look like one shape.
 */
const CHOSEN = '#E5EEFF';

/** Filters of a list. The chosen one points at the rows under it. */
export function PointedChips<Chip extends { label: string; count?: number }>({
  chips,
  chosen,
  onChoose,
}: Props<Chip>) {
  return (
    <AutoScrollFilterList
      data={chips}
      selectedIndex={chosen}
      extraData={chosen}
      keyExtractor={({ label }) => label}
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.row}
      renderItem={({ item, index }) => (
        <Touchable
          role="radio"
          aria-checked={index === chosen}
          onPress={() => onChoose(item)}
          style={[styles.chip, index === chosen && styles.chosen]}
        >
          <Text style={[styles.label, index === chosen && styles.chosenLabel]}>
            {item.count === undefined ? item.label : `${item.label}(${item.count})`}
          </Text>
          {index === chosen && <Pointer color={CHOSEN} />}
        </Touchable>
      )}
    />
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0, height: POINTED_CHIPS_HEIGHT },
  row: { gap: 8, paddingHorizontal: PD_14, paddingTop: 4, paddingBottom: 12 },
  chip: {
    minWidth: 90,
    height: 30,
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderRadius: radii.s,
    backgroundColor: '#F0F3F8',
  },
  chosen: { backgroundColor: CHOSEN },
  label: { fontSize: 13, lineHeight: 18, textAlign: 'center', color: colors.text },
  chosenLabel: { fontWeight: '600', color: colors.brand },
});
