/*
 * Lays out the same rows as the live table, but from top to bottom in plain Views, without scroll
 * offsets or pinned parts. It sets `isStill` for all cells through `TableLook`.
 */
import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/ui/text/Text';
import { isProgramme, type PkItem } from './records';
import { HEADER_HEIGHT, LABEL_WIDTH, STILL_COLUMN } from './sizes';
import { type CellOptions, TableLook } from './TableLook';
import { AdvantagesRow, CardsRow, ValueRows } from './TableRows';
import { tableStyles } from './tableStyles';
import type { Section } from './visibleSections';

export type TableProps = {
  /**
   * May hold entries that aren't programmes; this table filters them out, the live one shows them.
   */
  columns: readonly PkItem[];
  sections: readonly Section[];
  cells: CellOptions;
  /** What stands at the head of a column. */
  card: (column: PkItem, index: number) => ReactNode;
};

/** The comparison for a picture: narrower, the programmes alone, and nothing moves. */
export function StillTable({ columns, sections, cells, card }: TableProps) {
  // `card` gets its index after the filter: if the first entry is dropped, the second arrives with
  // 0. Leaving out `scrollX` makes `Line` choose the still column width, which the table's width
  // below relies on.
  const grid = { columns: columns.filter(isProgramme) };
  return (
    <TableLook value={{ ...cells, isStill: true }}>
      <View style={{ width: LABEL_WIDTH + STILL_COLUMN * grid.columns.length }}>
        <CardsRow grid={grid} card={card} />
        <AdvantagesRow grid={grid} />
        {sections.map(({ id, title, rows }) => (
          <Fragment key={id}>
            <View style={styles.header}>
              <Text style={tableStyles.title}>{title}</Text>
            </View>
            <ValueRows grid={grid} rows={rows} />
          </Fragment>
        ))}
      </View>
    </TableLook>
  );
}

const styles = StyleSheet.create({
  header: {
    height: HEADER_HEIGHT,
    justifyContent: 'center',
    paddingLeft: 10,
    backgroundColor: '#FBFBFB',
  },
});
