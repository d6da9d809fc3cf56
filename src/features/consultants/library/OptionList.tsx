/*
 * Lists the options of one filter as radio rows and marks the chosen one. A press goes through the
 * guard to `onChoose`.
 */
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { usePressGuard } from '#/ui/usePressGuard';
import type { Filter } from './libraryFilters';

type Props = {
  filter: Filter;
  /** A hidden list stays mounted, so that its guard outlasts the panel. */
  isShown: boolean;
  /**
   * Compared strictly with the option's value, so the string '2' would mark nothing where the
   * option holds 2.
   */
  chosen: number | '';
  onChoose: (value: number | '') => void;
};

/** A filter's panel. */
export function OptionList({ filter, isShown, chosen, onChoose }: Props) {
  // Has to stand before the early return, since hooks must run in the same order whether the list
  // is shown or not.
  const choose = usePressGuard(onChoose);
  if (!isShown) return null;
  return filter.options.map(({ name, value }) => (
    <Touchable
      key={name}
      role="radio"
      aria-checked={value === chosen}
      onPress={() => choose(value)}
      style={styles.row}
    >
      <Text style={[styles.name, value === chosen && styles.chosen]}>{name}</Text>
    </Touchable>
  ));
}

const styles = createAdaptiveStyleSheet({
  row: { height: 46, justifyContent: 'center', paddingHorizontal: 20 },
  name: { fontSize: 14, color: colors.title },
  chosen: { fontWeight: '500', color: colors.brand },
});
