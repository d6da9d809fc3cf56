import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../text/Text';
import { colors } from '../theme';
import { BarSheet } from './BarSheet';
import { BaseModal } from './BaseModal';
import { Wheel } from './Wheel';

type Column = {
  options: readonly string[];
  /** The row to begin on; -1 is the first. */
  index: number;
  /** Stands behind the wheel, as "年". */
  label?: string;
};

type Props = Pick<
  ComponentProps<typeof Wheel>,
  'rowHeight' | 'rows' | 'rounding' | 'fontSize' | 'activeColor'
> & {
  isVisible: boolean;
  columns: readonly Column[];
  /** 确定 at the foot, or in a bar at the top with 取消. */
  frame?: 'foot' | 'bar';
  title?: string;
  lockName?: string;
  /** It opens where it was left, for as long as the columns' `index` stay the same. */
  keepsPlace?: boolean;
  /** The screen hides the sheet. It is also called after `onConfirm`. */
  onClose: () => void;
  /** The row of each column. */
  onConfirm: (rows: number[]) => void;
};

/** Wheels in a sheet. What they are turned to is the sheet's own until 确定. */
export function WheelSheet({
  isVisible,
  columns,
  frame = 'foot',
  title,
  lockName,
  keepsPlace = false,
  onClose,
  onConfirm,
  ...look
}: Props) {
  const given = columns.map(({ index }) => Math.max(0, index));
  const [rows, setRows] = useState(given);
  /** What a wheel that still turns has in its middle. */
  const [passing] = useState(() => new Map<number, number>());

  const occasion = keepsPlace ? given.join() : `${given} ${isVisible}`;
  const [lastOccasion, setLastOccasion] = useState(occasion);
  if (occasion !== lastOccasion) {
    setLastOccasion(occasion);
    setRows(given);
  }

  const rowOf = (column: number) => {
    const last = (columns[column]?.options.length ?? 0) - 1;
    return Math.max(0, Math.min(passing.get(column) ?? rows[column] ?? 0, last));
  };
  const close = () => {
    setRows(columns.map((_, column) => rowOf(column)));
    passing.clear();
    onClose();
  };
  const confirm = () => {
    onConfirm(columns.map((_, column) => rowOf(column)));
    close();
  };

  const Frame = frame === 'bar' ? BarSheet : BaseModal;
  return (
    <Frame
      isVisible={isVisible}
      title={title}
      lockName={lockName}
      onClose={close}
      onConfirm={confirm}
    >
      <View style={styles.columns}>
        {columns.map(({ options, label }, column) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a column is its place
          <View key={column} style={styles.column}>
            <Wheel
              {...look}
              options={options}
              index={rows[column] ?? 0}
              onIndex={(row) => setRows((all) => all.map((one, at) => (at === column ? row : one)))}
              onPass={(row) => (row === null ? passing.delete(column) : passing.set(column, row))}
            />
            {label ? <Text style={styles.label}>{label}</Text> : null}
          </View>
        ))}
      </View>
    </Frame>
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', paddingVertical: 12 },
  column: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  label: { marginRight: 18, fontSize: 16, color: colors.title },
});
