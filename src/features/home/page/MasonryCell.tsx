/*
 * Wraps one card in a Cell that reports each laid-out height to the shared columns, which place
 * the cards below by it.
 */
import { memo, type ReactNode, useState } from 'react';
import { Cell } from '#/ui/lists/Cell';
import type { MasonryColumns } from './MasonryColumns';

export type DrawCard<Item> = (item: Item, index: number, column: number) => ReactNode;

type Props<Item> = {
  id: string;
  item: Item;
  index: number;
  column: number;
  draw: DrawCard<Item>;
  columns: MasonryColumns;
};

function Card<Item>({ id, item, index, column, draw, columns }: Props<Item>) {
  // What comes back keeps its height while its pictures load, or all below would jump.
  const [minHeight] = useState(() => columns.heightOf(id));
  return (
    <Cell
      style={{ minHeight }}
      onLayout={({ nativeEvent }) => columns.measure(id, nativeEvent.layout.height)}
    >
      {draw(item, index, column)}
    </Cell>
  );
}

/**
 * Spares a card whose props are all the same as before. The cast restores the type parameter that
 * memo loses.
 */
export const MasonryCell = memo(Card) as typeof Card;
