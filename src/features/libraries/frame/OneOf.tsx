/*
 * Shows options as a scrolling radio group and passes the id of a tapped row to `onChoose`. It
 * holds no choice of its own, so the mark moves only when the caller passes a new `chosen`.
 */
import { ScrollView, StyleSheet } from 'react-native';
import type { Id } from '#/api/catalogue/Id';
import { SelectItem } from '#/filters/SelectItem';
import { colors } from '#/ui/theme';

/**
 * The id doubles as the React key, so it must be unique within a panel.
 */
export type Option = { id: Id; name: string };

type Props = { options: readonly Option[]; chosen: Id; onChoose: (id: Id) => void };

/** A panel of rows, in which a tap is the choice. */
export const OneOf = ({ options, chosen, onChoose }: Props) => (
  <ScrollView role="radiogroup" style={styles.rows}>
    {options.map((option) => (
      <SelectItem
        key={option.id}
        data={option}
        keyword="id"
        selectId={chosen}
        blue={colors.deepBlue}
        onPress={() => onChoose(option.id)}
      />
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({ rows: { maxHeight: 400 } });
