import { memo, type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { cellStyle } from './cellStyle';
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
    <View
      style={[cellStyle, { minHeight }]}
      onLayout={({ nativeEvent }) => columns.measure(id, nativeEvent.layout.height)}
    >
      {draw(item, index, column)}
    </View>
  );
}

export const MasonryCell = memo(Cell) as typeof Cell;
