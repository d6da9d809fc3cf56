/*
 * Shows the columns as chips that act like radio buttons and confirms the tapped one at once. When
 * the list begins with the entry for 不限, that chip stands alone above the grid and is left out of
 * it.
 */
import { StyleSheet, View } from 'react-native';
import type { Id } from '#/api/catalogue/Id';
import { WIDTH } from '#/core/device/layout';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';

type Column = { id: number; name: string };

type Props = {
  columns: readonly Column[];
  selectId: Id;
  /** 不限 is -1, without a name. */
  onConfirm: (id: number, name: string) => void;
};

/**
 * Shown in place of the list's own first entry, so the confirmed name is empty whatever that entry
 * was called.
 */
const ANY = { id: -1, name: '' };

/** The columns of the articles. A tap is all it takes. */
export function ColumnSelect({ columns, selectId, onConfirm }: Props) {
  // Only the first place is checked. An empty list gives NaN, which equals nothing, so no 不限 chip
  // appears.
  const hasAny = Number(columns[0]?.id) === ANY.id;
  const chip = ({ id, name }: Column) => {
    // Compared as text, so the id 3 matches a `selectId` of '3'.
    const isChosen = String(id) === String(selectId);
    return (
      <Touchable
        key={id}
        role="radio"
        aria-checked={isChosen}
        onPress={() => onConfirm(id, name)}
        style={[styles.chip, isChosen && styles.chosen]}
      >
        <Text numberOfLines={1} style={[styles.name, isChosen && styles.chosenName]}>
          {id === ANY.id && !name ? '不限' : name}
        </Text>
      </Touchable>
    );
  };
  return (
    <View style={styles.panel}>
      {hasAny && chip(ANY)}
      <View style={styles.grid}>{columns.slice(hasAny ? 1 : 0).map(chip)}</View>
    </View>
  );
}

/**
 * Four chips and their three gaps take WIDTH - 40: four times (WIDTH - 28) / 4 - 12, plus 36. With
 * the left padding of 20, that leaves 20 free on the right of a panel as wide as WIDTH.
 */
const styles = StyleSheet.create({
  panel: { gap: 12, paddingLeft: 20, paddingVertical: 16 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  chip: {
    width: (WIDTH - 28) / 4 - 12,
    height: 28,
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: radii.pill,
    backgroundColor: colors.fill,
  },
  chosen: { backgroundColor: colors.link },
  name: { fontSize: 12, lineHeight: 17, color: colors.title },
  chosenName: { color: colors.white },
});
