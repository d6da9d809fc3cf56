/*
 * Turns the window's current range into two columns of cards, with a blank view above and below
 * each that is as high as the cards left out there. The window says which places are drawn, the
 * columns say on which side they stand, and data and keys are then read by the same place.
 */
import { useSyncExternalStore } from 'react';
import { StyleSheet } from 'react-native';
import { PlainView } from '#/ui/lists/PlainView';
import { type DrawCard, MasonryCell } from './MasonryCell';
import type { MasonryColumns } from './MasonryColumns';
import type { MasonryWindow } from './MasonryWindow';

type Props<Item> = {
  data: readonly Item[];
  keys: readonly string[];
  draw: DrawCard<Item>;
  columns: MasonryColumns;
  drawn: MasonryWindow;
};

/** The two columns. They stand apart from their list, so that a card comes without the scroller being drawn anew. */
export function MasonryCards<Item>({ data, keys, draw, columns, drawn }: Props<Item>) {
  // React compares ranges by identity, so getRange has to give back the same object until the
  // range really changes.
  const range = useSyncExternalStore(drawn.subscribe, drawn.getRange);
  return (
    <PlainView style={styles.columns}>
      {columns.holding(range).map(({ cards, before, after }, column) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the columns stay where they are
        <PlainView key={column} style={styles.column}>
          <PlainView style={{ height: before }} />
          {cards.map((index) => {
            const [id, item] = [keys[index], data[index]];
            // Compared with undefined and not by truth, so an item such as 0 would still get its
            // card.
            return (
              id !== undefined &&
              item !== undefined && (
                <MasonryCell key={id} {...{ id, item, index, column, draw, columns }} />
              )
            );
          })}
          <PlainView style={{ height: after }} />
        </PlainView>
      ))}
    </PlainView>
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row' },
  column: { flex: 1, minWidth: 0 },
});
