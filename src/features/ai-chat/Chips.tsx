/*
 * Lays options out as a grid of checkable chips. It keeps no state: what is chosen comes in as one
 * value, each option is tested against it, and a tap only hands the option back. The caller works
 * out the new choice and passes it in again.
 */
import { StyleSheet, View } from 'react-native';
import { holds } from '#/filters/frame/chosen';
import { shareOfRow } from '#/ui/shareOfRow';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { Option } from './records';

type Props<O> = {
  options: readonly O[];
  /** The values, joined by commas. */
  chosen: unknown;
  /**
   * Called for a chosen option too, so the caller decides whether a second tap clears it.
   */
  onPress: (option: O) => void;
  perRow?: number;
};

/**
 * Option values serve as keys and have to differ within one list.
 */
export const Chips = <O extends Option>({ options, chosen, onPress, perRow = 2 }: Props<O>) => (
  <View style={styles.grid}>
    {options.map((option) => {
      const isChosen = holds(chosen, option.value);
      return (
        <View key={option.value} style={[styles.cell, { width: shareOfRow(perRow) }]}>
          <Touchable
            role="checkbox"
            aria-checked={isChosen}
            onPress={() => onPress(option)}
            style={[styles.chip, isChosen && styles.chosen]}
          >
            <Text numberOfLines={1} style={[styles.title, isChosen && styles.chosenTitle]}>
              {option.title}
            </Text>
          </Touchable>
        </View>
      );
    })}
  </View>
);

/**
 * The grid's margin of -4 takes back the cells' padding of 4 at the outer edges: chips stand 8
 * apart, yet the outer ones line up with what is around the grid.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -4 },
  cell: { padding: 4 },
  chip: {
    height: 36,
    justifyContent: 'center',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: radii.s,
    backgroundColor: colors.white,
  },
  chosen: { borderColor: colors.brand, backgroundColor: colors.brandSoft },
  title: { fontSize: 13, lineHeight: 18, color: colors.title },
  chosenTitle: { fontWeight: '600', color: colors.brand },
});
