import { observer } from 'mobx-react-lite';
import { Fragment, type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { HEIGHT } from '#/core/device/layout';
import { ListFoot } from '#/ui/lists/ListFoot';
import type { PagedRows } from '#/ui/lists/PageLoader';
import { uniqueKeys } from '#/ui/lists/uniqueKeys';
import { rowsInReach } from './heights';

/** The drawn rows follow the page in steps of this. */
const STEP = HEIGHT / 2;

type Props<Row> = {
  list: PagedRows<Row>;
  heights: readonly number[];
  /** The page's offset, and about where in the page the rows begin. */
  scrollY: SharedValue<number>;
  top: number;
  keyOf: (row: Row) => string | number;
  draw: (row: Row, place: number) => ReactNode;
};

/** Rows and their foot inside a longer page. Only those near the window are drawn. */
export const WindowedRows = observer(function WindowedRows<Row>({
  list,
  heights,
  scrollY,
  top,
  keyOf,
  draw,
}: Props<Row>) {
  const [step, setStep] = useState(0);
  useAnimatedReaction(
    () => Math.max(0, Math.floor((scrollY.get() - top) / STEP)),
    (now, last) => {
      if (now !== last) scheduleOnRN(setStep, now);
    },
  );

  const { items } = list;
  const { from, to, before, after } = rowsInReach(heights, step * STEP);
  const keys = uniqueKeys(items.map(keyOf));
  return (
    <>
      <View style={{ height: before }} />
      {items.slice(from, to).map((row, index) => (
        <Fragment key={keys[from + index]}>{draw(row, from + index)}</Fragment>
      ))}
      <View style={{ height: after }} />
      <ListFoot list={list} backgroundColor="transparent" />
    </>
  );
});
