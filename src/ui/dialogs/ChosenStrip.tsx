/*
 * Draws a caption and a sideways scrolling row of chips, one for each chosen item, and keeps no
 * state of its own. A press anywhere on a chip hands the whole item to `onRemove`; the chip goes
 * only when the caller renders again with a `chosen` that lacks it.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { PD_14 } from '#/core/device/layout';
import { X } from '../icons';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors, radii } from '../theme';

type Props<Choice> = {
  /**
   * Chips stand in this order. An empty list still draws the caption and the strip's full height.
   */
  chosen: readonly Choice[];
  /**
   * Becomes the chip's React key, so it must differ between the items of `chosen`.
   */
  keyOf: (choice: Choice) => number | string;
  onRemove: (choice: Choice) => void;
};

/** What is ticked in a sheet's list, between the list and the sheet's button. */
export const ChosenStrip = <Choice extends { name?: string | null }>({
  chosen,
  keyOf,
  onRemove,
}: Props<Choice>) => (
  <View style={styles.strip}>
    <Text style={styles.caption}>已选</Text>
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.chips}
    >
      {chosen.map((choice) => (
        <Touchable
          key={keyOf(choice)}
          aria-label={`移除${choice.name}`}
          onPress={() => onRemove(choice)}
          style={styles.chip}
        >
          <Text style={styles.name}>{choice.name}</Text>
          <X size={12} color={colors.brand} />
        </Touchable>
      ))}
    </ScrollView>
  </View>
);

/**
 * The top padding of 12 leaves about 28 of the strip's 40 for a chip of 26, so a taller chip needs
 * a taller strip.
 */
const styles = StyleSheet.create({
  strip: {
    height: 40,
    paddingLeft: PD_14,
    paddingTop: 12,
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  caption: {
    flexShrink: 0,
    paddingRight: 10,
    borderRightWidth: 1,
    borderColor: colors.line,
    fontSize: 13,
    color: colors.text,
  },
  chips: { gap: 8, paddingHorizontal: 10 },
  chip: {
    height: 26,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    borderRadius: radii.s,
    backgroundColor: colors.brandSoft,
  },
  name: { fontSize: 12, color: colors.brand },
});
