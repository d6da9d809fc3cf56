import {
  type ComponentRef,
  type ReactElement,
  type Ref,
  startTransition,
  useDeferredValue,
  useEffect,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
} from 'react';
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import { clock } from '#/core/clock';
import { HEIGHT } from '#/core/layout';
import { PullRefresh } from '#/ui/lists/PullRefresh';
import { uniqueKeys } from '#/ui/lists/uniqueKeys';
import { useScrollPhases } from '#/ui/scroll/useScrollPhases';
import { type DrawCard, MasonryCell } from './MasonryCell';
import { MasonryColumns } from './MasonryColumns';

export type MasonryHandle = { scrollToOffset(offset: number, animated?: boolean): void };

/** A card in view, and its place in the data. */
export type VisibleCard<Item> = { item: Item; index: number };

type Props<Item> = {
  ref?: Ref<MasonryHandle>;
  data: readonly Item[];
  keyOf: (item: Item, index: number) => string;
  /** Keep the function for as long as it draws the same: with another one every card is drawn anew. */
  draw: DrawCard<Item>;
  /** How high a card is, more or less. */
  cardHeight: number;
  header?: ReactElement;
  footer?: ReactElement;
  /** In the place of the cards when there are none. */
  empty?: ReactElement;
  onScroll?: (offset: number, contentHeight: number) => void;
  onRefresh: () => void;
  /** The student comes near the end. */
  onEndReached: () => void;
  onVisibleChange?: (cards: readonly VisibleCard<Item>[]) => void;
  contentStyle?: ViewStyle;
};

/** In screens, from the top of the cards: what a new list shows first. */
const FIRST = 0.3;
/** The first list is soon replaced by the server's, mostly before anybody sees its further cards. */
const PATIENCE = 1_000;
/** So many screens are drawn above and below the one on show. */
const SCREENS_AROUND = 2;
/** In screens. */
const NEAR_END = 0.6;

/** Cards in two columns that go on as long as the student scrolls. Those far away aren't drawn. */
export function MasonryList<Item>({
  ref,
  data: newest,
  keyOf,
  draw,
  cardHeight,
  header,
  footer,
  empty,
  onScroll,
  onRefresh,
  onEndReached,
  onVisibleChange,
  contentStyle,
}: Props<Item>) {
  const [columns] = useState(() => new MasonryColumns(cardHeight));
  const [screen, setScreen] = useState({ index: 0, height: HEIGHT });
  const { index: middle, height } = useDeferredValue(screen);

  // A further page is made ready between the frames of a scroll, another list shows at once.
  const earlier = useDeferredValue(newest);
  const startOf = ([first]: readonly Item[]) => first && keyOf(first, 0);
  const data = startOf(earlier) === startOf(newest) ? earlier : newest;
  const keys = useMemo(() => uniqueKeys(data.map(keyOf)), [data, keyOf]);

  const [first] = useState(keys[0]);
  const [begun, setBegun] = useState<string>();
  const isNew = begun !== keys[0];
  useEffect(() => {
    if (!isNew) return;
    const wait = keys[0] === first ? PATIENCE : 0;
    return clock.after(wait, () => startTransition(() => setBegun(keys[0])));
  }, [isNew, first, keys]);

  const drawn = useMemo(() => {
    columns.setKeys(keys);
    return isNew
      ? columns.between(0, FIRST * height)
      : columns.between((middle - SCREENS_AROUND) * height, (middle + 1 + SCREENS_AROUND) * height);
  }, [columns, keys, isNew, middle, height]);

  const at = useRef({ offset: 0, height: 0, content: 0, header: 0 });
  const visibleKeys = useRef('');
  const askedAt = useRef(0);

  const reportVisible = () => {
    const top = at.current.offset - at.current.header;
    const indexes = columns.visible(top, top + at.current.height);
    const shown = indexes.map((index) => keys[index]).join();
    if (shown === visibleKeys.current) return;
    visibleKeys.current = shown;
    onVisibleChange?.(
      indexes.flatMap((index) => {
        const item = data[index];
        return item === undefined ? [] : { item, index };
      }),
    );
  };
  useEffect(() => {
    columns.onMeasure = reportVisible;
    // Other cards may stand in the same places.
    reportVisible();
  });

  /** Asks once for each height of the content: a page that brings nothing would be asked for for ever. */
  const askNearEnd = (again = false) => {
    const { offset, height: seen, content } = at.current;
    if (!seen || content - offset - seen > NEAR_END * seen) return;
    if (!again && askedAt.current === content) return;
    askedAt.current = content;
    onEndReached();
  };

  const move = (change: Partial<typeof at.current>) => {
    Object.assign(at.current, change);
    const { offset, height: seen, header: start } = at.current;
    const index = seen ? Math.max(0, Math.floor((offset - start) / seen)) : 0;
    if (index !== screen.index || seen !== screen.height) setScreen({ index, height: seen });
    reportVisible();
    askNearEnd();
  };

  // When a scroll ends there, a page that was refused is asked for again.
  const { phases, scrollTo } = useScrollPhases<ComponentRef<typeof ScrollView>>({
    onSettled: () => askNearEnd(true),
  });
  useImperativeHandle(ref, () => ({
    scrollToOffset: (y, animated = true) => scrollTo({ y, animated }),
  }));

  return (
    <ScrollView
      {...phases}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      contentContainerStyle={contentStyle}
      refreshControl={<PullRefresh refreshing={false} onRefresh={onRefresh} />}
      onLayout={({ nativeEvent }) => move({ height: nativeEvent.layout.height })}
      onContentSizeChange={(_, content) => move({ content })}
      onScroll={({ nativeEvent: { contentOffset, contentSize } }) => {
        move({ offset: contentOffset.y });
        onScroll?.(contentOffset.y, contentSize.height);
      }}
    >
      <View onLayout={({ nativeEvent }) => move({ header: nativeEvent.layout.height })}>
        {header}
      </View>
      {data.length === 0 && empty}
      <View style={styles.columns}>
        {drawn.map(({ cards, before, after }, column) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the columns stay where they are
          <View key={column} style={styles.column}>
            <View style={{ height: before }} />
            {cards.map((index) => {
              const [id, item] = [keys[index], data[index]];
              return (
                id !== undefined &&
                item !== undefined && (
                  <MasonryCell key={id} {...{ id, item, index, column, draw, columns }} />
                )
              );
            })}
            <View style={{ height: after }} />
          </View>
        ))}
      </View>
      {footer}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row' },
  column: { flex: 1, minWidth: 0 },
});
