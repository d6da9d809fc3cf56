/*
 * Draws earlier choices of classes as a row of chips that scrolls sideways, after a fixed label.
 * It holds no state: the parent passes in the history and the current choice, and isMarked decides
 * from these which chips are lit. A tap hands the whole chip back to the parent.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { PD_14 } from '#/core/device/layout';
import type { ChosenClass, ClassFields } from '#/filters/panels/majors/classes';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { isMarked } from './classChoice';

type Props = {
  datas: readonly ChosenClass[];
  choice: ClassFields;
  onPress: (chip: ChosenClass) => void;
};

/**
 * With 'handled', a tap reaches its chip while the keyboard is open; by default it would just
 * close the keyboard. The key joins type and id, so chips of different types may share an id.
 */
export const SchoolMajorHistoryChips = ({ datas, choice, onPress }: Props) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    style={styles.line}
    contentContainerStyle={styles.content}
  >
    <Text style={[styles.label, styles.title]}>历史搜索</Text>
    {datas.map((chip) => {
      // Compared afresh on each render, so the marks follow the choice however it was changed.
      const isOn = isMarked(choice, chip);
      return (
        <Touchable
          key={`${chip.type} ${chip.id}`}
          aria-selected={isOn}
          onPress={() => onPress(chip)}
          style={[styles.chip, isOn && styles.marked]}
        >
          <Text style={[styles.label, isOn && styles.markedLabel]}>{chip.name}</Text>
        </Touchable>
      );
    })}
  </ScrollView>
);

/**
 * The negative margin offsets a parent's padding of PD_14 and the content puts it back, so chips
 * scroll to the edge but start in line with the rest. `flexGrow: 0` keeps the row from taking
 * spare height. Unmarked chips have a border in their own background colour, so marking one
 * doesn't change its size.
 */
const styles = StyleSheet.create({
  line: { flexGrow: 0, marginHorizontal: -PD_14, marginBottom: 12 },
  content: { alignItems: 'center', gap: 8, paddingHorizontal: PD_14 },
  title: { color: colors.faint },
  chip: {
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderWidth: 1,
    borderColor: '#F4F5F7',
    borderRadius: radii.pill,
    backgroundColor: '#F4F5F7',
  },
  marked: { borderColor: colors.brand, backgroundColor: colors.brandSoft },
  label: { fontSize: 12, lineHeight: 17, color: colors.title },
  markedLabel: { color: colors.brand },
});
