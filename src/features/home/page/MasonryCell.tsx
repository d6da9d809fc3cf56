import { memo, type ReactNode, useState } from 'react';
import { CellFrame } from './CellFrame';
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

function Cell<Item>({ id, item, index, column, draw, columns }: Props<Item>) {
  // What comes back keeps its height while its pictures load, or all below would jump.
  const [minHeight] = useState(() => columns.heightOf(id));
  return (
    <CellFrame minHeight={minHeight} onHeight={(height) => columns.measure(id, height)}>
      {draw(item, index, column)}
    </CellFrame>
  );
}

export const MasonryCell = memo(Cell) as typeof Cell;
