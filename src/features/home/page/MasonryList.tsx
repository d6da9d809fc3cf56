import {
  type ComponentRef,
  type ReactElement,
  type Ref,
  useEffect,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
} from 'react';
import { ScrollView, View, type ViewStyle } from 'react-native';
import { PullRefresh } from '#/ui/lists/PullRefresh';
import { uniqueKeys } from '#/ui/lists/uniqueKeys';
import { useScrollPhases } from '#/ui/scroll/useScrollPhases';
import { MasonryCards } from './MasonryCards';
import type { DrawCard } from './MasonryCell';
import { MasonryColumns } from './MasonryColumns';
import { MasonryWindow } from './MasonryWindow';

export type MasonryHandle = { scrollToOffset(offset: number, animated?: boolean): void };

/** A card in view, and its place in the data. */
type VisibleCard<Item> = { item: Item; index: number };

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

type Measures = { offset: number; height: number; content: number; header?: number };

/** In screens. */
const NEAR_END = 0.6;

/** Cards in two columns that go on as long as the student scrolls. Those far away aren't drawn. */
export function MasonryList<Item>({
  ref,
  data,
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
  const [drawn] = useState(() => new MasonryWindow(columns));
  const keys = useMemo(() => {
    const unique = uniqueKeys(data.map(keyOf));
    drawn.setKeys(unique);
    return unique;
  }, [data, keyOf, drawn]);

  const at = useRef<Measures>({ offset: 0, height: 0, content: 0 });
  const visibleKeys = useRef('');
  const askedAt = useRef(0);

  const reportVisible = () => {
    const top = at.current.offset - (at.current.header ?? 0);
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
    columns.onMeasure = () => {
      drawn.follow();
      reportVisible();
    };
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

  const move = (change: Partial<Measures>) => {
    Object.assign(at.current, change);
    const { offset, height: seen, header: start } = at.current;
    // A covered page has no size in browsers, and keeps its cards.
    if (seen && start !== undefined) drawn.look(offset - start, seen);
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
        drawn.hurry();
        move({ offset: contentOffset.y });
        onScroll?.(contentOffset.y, contentSize.height);
      }}
    >
      <View onLayout={({ nativeEvent }) => move({ header: nativeEvent.layout.height })}>
        {header}
      </View>
      {data.length === 0 && empty}
      <MasonryCards {...{ data, keys, draw, columns, drawn }} />
      {footer}
    </ScrollView>
  );
}
