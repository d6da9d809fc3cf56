/*
 * Draws categories as wrapping chips and reports the index of the one tapped. The chosen index
 * belongs to the parent, which uses it to pick the list shown below the chips.
 */
import { StyleSheet, View } from 'react-native';
import { PD_20, WIDTH } from '#/core/device/layout';
import { uniqueKeys } from '#/ui/lists/uniqueKeys';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { Category } from './CountryHomeData';

type Props = {
  categories?: readonly Category<unknown>[] | null;
  chosen: number;
  onChoose: (index: number) => void;
};

export function CategoryChips({ categories, chosen, onChoose }: Props) {
  // An unnamed category keeps its place as an empty string; dropping it would shift the indexes
  // given to onChoose. Reading names[index] relies on uniqueKeys giving one key a name, in the
  // same order.
  const names = (categories ?? []).map(({ name_class }) => name_class ?? '');
  return (
    <View style={styles.chips}>
      {uniqueKeys(names).map((key, index) => (
        <Touchable
          key={key}
          aria-selected={index === chosen}
          onPress={() => onChoose(index)}
          style={[styles.chip, index === chosen && styles.chosen]}
        >
          <Text numberOfLines={1} style={[styles.label, index === chosen && styles.chosenLabel]}>
            {names[index]}
          </Text>
        </Touchable>
      ))}
    </View>
  );
}

/**
 * Three chips and their two gaps take WIDTH - 41, which leaves 41 for the left padding: at a width
 * of 390 a chip is 109 wide.
 */
const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 11, marginBottom: 16, paddingLeft: PD_20 },
  chip: {
    width: (WIDTH - 30) / 3 - 11,
    paddingHorizontal: 8,
    borderRadius: radii.pill,
    backgroundColor: '#F4F5F7',
  },
  chosen: { backgroundColor: colors.brand },
  label: { fontSize: 13, lineHeight: 28, textAlign: 'center', color: colors.text },
  chosenLabel: { color: colors.white },
});
