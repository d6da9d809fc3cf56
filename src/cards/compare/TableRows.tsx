/*
 * Builds the rows of both comparison tables from one private `Line`, which sets a label and then a
 * cell for each column. The presence of a scroll offset in the grid decides between a live row
 * with pinned parts and a still one. Callers say what stands in the label and the cells, and
 * `Line` alone decides on width and pinning, which keeps the columns of all rows aligned.
 */
import { type ReactNode, use } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { CircleQuestionMark } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { AdvantagesCell, Cell } from './cells/Cell';
import type { PkItem } from './records';
import { FixedLeftView } from './scrolling/FixedLeftView';
import { LABEL_WIDTH, LIVE_COLUMN, STILL_COLUMN } from './sizes';
import { TableLook } from './TableLook';
import { tableStyles } from './tableStyles';
import type { CompareRow } from './visibleSections';

/** What all rows of a table share. A table in a picture has no scroll offset. */
export type Grid = {
  /**
   * Their ids serve as React keys, so each programme may occur only once.
   */
  columns: readonly PkItem[];
  scrollX?: SharedValue<number>;
  /**
   * Has no effect without `scrollX`.
   */
  isFirstPinned?: boolean;
};

type LineProps = {
  grid: Grid;
  label: ReactNode;
  /**
   * Called as a plain function while `Line` renders, not mounted as a component, so it must not
   * use hooks itself.
   */
  cell: (column: PkItem, index: number) => ReactNode;
  style?: StyleProp<ViewStyle>;
  cellStyle?: StyleProp<ViewStyle>;
};

/**
 * The default styles are replaced, not extended: a caller that passes `cellStyle` has to include
 * `tableStyles.cell` if it wants to keep it.
 */
function Line({
  grid: { columns, scrollX, isFirstPinned },
  label,
  cell,
  style = tableStyles.row,
  cellStyle = tableStyles.cell,
}: LineProps) {
  const labelStyle = [tableStyles.cell, tableStyles.labelCell];
  // The width stands last, so no `cellStyle` can push a column out of line with the others.
  const columnStyle = [cellStyle, { width: scrollX ? LIVE_COLUMN : STILL_COLUMN }];
  // A pinned first column is held at `left={LABEL_WIDTH}`, right beside the label, which is pinned
  // too. The remaining columns scroll away with the table.
  return (
    <View style={style}>
      {scrollX ? (
        <FixedLeftView scrollX={scrollX} style={labelStyle}>
          {label}
        </FixedLeftView>
      ) : (
        <View style={labelStyle}>{label}</View>
      )}
      {columns.map((column, index) =>
        // Only what is pinned follows the offset: a table has well over a hundred cells.
        scrollX && isFirstPinned && index === 0 ? (
          <FixedLeftView key={column.id} scrollX={scrollX} left={LABEL_WIDTH} style={columnStyle}>
            {cell(column, index)}
          </FixedLeftView>
        ) : (
          <View key={column.id} style={columnStyle}>
            {cell(column, index)}
          </View>
        ),
      )}
    </View>
  );
}

export const CardsRow = ({ grid, card }: { grid: Grid; card: LineProps['cell'] }) => (
  <Line
    grid={grid}
    label={<Text style={tableStyles.title}>已选项目</Text>}
    cell={card}
    style={tableStyles.cards}
    cellStyle={tableStyles.card}
  />
);

export function AdvantagesRow({ grid }: { grid: Grid }) {
  // One column with a tag is enough to keep the row, and then every column gets a cell; an empty
  // `tags` array counts as none.
  if (!grid.columns.some(({ tags }) => tags?.length)) return null;
  return (
    <Line
      grid={grid}
      label={<Text style={tableStyles.title}>项目优势</Text>}
      cell={(column) => <AdvantagesCell column={column} />}
      cellStyle={[tableStyles.cell, styles.fromTop]}
    />
  );
}

function RowLabel({ row: { label, cell, hasTip, badge } }: { row: CompareRow }) {
  // Taken from the context, so the row data needs no handler. Without one the question mark is
  // still drawn, but disabled.
  const { onTip } = use(TableLook);
  // The timeline label is centred and shifted left, and the badge shares that shift so that both
  // stay on one axis.
  const isIntake = cell === 'timeline';
  return (
    <>
      <View style={[styles.labelLine, isIntake && styles.intake]}>
        <Text style={[styles.label, isIntake && styles.centred]}>{label}</Text>
        {hasTip && (
          <Touchable
            aria-label={`${label}说明`}
            disabled={!onTip}
            hitSlop={12}
            onPress={() => onTip?.(label)}
            style={styles.tip}
          >
            <CircleQuestionMark size={13} color="#AAACB0" />
          </Touchable>
        )}
      </View>
      {badge && (
        <View style={[styles.badge, styles.intake, badge.isEarly && styles.early]}>
          <Text style={styles.badgeText}>{badge.text}</Text>
        </View>
      )}
    </>
  );
}

/**
 * Returns an array without a wrapper, so the rows become direct children of whatever holds them.
 * `row.field` is the key and must be unique within a section.
 */
export const ValueRows = ({ grid, rows }: { grid: Grid; rows: readonly CompareRow[] }) =>
  rows.map((row) => (
    <Line
      key={row.field}
      grid={grid}
      label={<RowLabel row={row} />}
      cell={(column) => <Cell column={column} row={row} />}
    />
  ));

const styles = StyleSheet.create({
  fromTop: { justifyContent: 'flex-start' },
  labelLine: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center' },
  label: { flex: 1, fontSize: 12, lineHeight: 17, color: '#5E6C78' },
  tip: { marginRight: 4 },
  // The cell has more room at its left than at its right.
  intake: { marginLeft: -8 },
  centred: { textAlign: 'center' },
  badge: {
    alignSelf: 'center',
    paddingHorizontal: 4,
    borderRadius: 2,
    backgroundColor: colors.brand,
  },
  early: { backgroundColor: '#FF9759' },
  badgeText: { fontSize: 10, lineHeight: 16, color: colors.white },
});
