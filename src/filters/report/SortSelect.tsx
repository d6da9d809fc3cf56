/*
 * Turns a list of sort orders into radio rows, coloured and checked by comparison with the current
 * one. It keeps no choice itself: a tap goes straight to onConfirm.
 */
import { StyleSheet } from 'react-native';
import { BASE_COLOR } from '#/core/device/layout';
import {
  ArrowDownWideNarrow,
  ArrowUpNarrowWide,
  type Icon,
  TrendingDown,
  TrendingUp,
} from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

/**
 * With satisfies the values are checked as icons while the exact keys are kept, and SortOption
 * takes its allowed icon names from them.
 */
const ICONS = {
  shengxu: ArrowUpNarrowWide,
  jiangxu: ArrowDownWideNarrow,
  rate_shengxu: TrendingUp,
  rate_jiangxu: TrendingDown,
} satisfies Record<string, Icon>;

type Id = number | string;
type SortOption = { id: Id; name: string; icon?: keyof typeof ICONS };

type Props = {
  /** The current one. */
  sort?: Id;
  /**
   * Left out, it renders no rows.
   */
  sortList?: readonly SortOption[];
  onConfirm: (id: Id, name: string) => void;
};

/** The orders of a list. A tap on one is all it takes, on the current one too. */
export const SortSelect = ({ sort = '', sortList = [], onConfirm }: Props) =>
  sortList.map(({ id, name, icon }) => {
    // Compared as text, so that a sort of "3" matches an option whose id is the number 3.
    const isCurrent = String(id) === String(sort);
    const color = isCurrent ? BASE_COLOR : colors.title;
    // An option without an icon shows its name alone.
    const SortIcon = icon && ICONS[icon];
    return (
      <Touchable
        key={id}
        role="radio"
        aria-checked={isCurrent}
        onPress={() => onConfirm(id, name)}
        style={styles.row}
      >
        {SortIcon && <SortIcon size={18} color={color} />}
        <Text style={[styles.name, { color }]}>{name}</Text>
      </Touchable>
    );
  });

const styles = StyleSheet.create({
  row: { height: 44, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 20 },
  name: { fontSize: 14 },
});
