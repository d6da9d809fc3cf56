/*
 * Lists the rows that keyword and region leave over, under a header that holds the banner and free
 * room for the bar. Scrolling is written to the shared `scrollY`, which moves the bar lying over
 * the list. Once the content is laid out, the list jumps to the row named by view.link, and
 * shortly after the link is forgotten.
 */
import { observer } from 'mobx-react-lite';
import {
  type ReactElement,
  type RefObject,
  useEffect,
  useEffectEvent,
  useMemo,
  useState,
} from 'react';
import { type FlatList, StyleSheet, View } from 'react-native';
import { type SharedValue, useAnimatedScrollHandler } from 'react-native-reanimated';
import { showsConsultEntries } from '#/account/showsConsultEntries';
import { HEIGHT } from '#/core/device/layout';
import { useUserStore } from '#/core/state/useStores';
import { clock } from '#/core/time/clock';
import { LongList } from '#/ui/lists/LongList';
import { EmptyView } from '#/ui/loading/EmptyView';
import type { RankArea, RankLibInfo } from '../records';
import type { EditionView } from './EditionView';
import { displayedRows, showsHistory, showsPk } from './edition';
import { BANNER_HEIGHT } from './RankBanner';
import { PIN_OFFSET } from './RankFilterBar';
import { RankRowCard, type RowActions } from './RankRowCard';
import { jumpOffset, linkedRow, ROW_GAP, rowHeight, rowOffsets } from './rowPlaces';

/** The first row stands right under the pinned bar. */
export const SECTION_OFFSET = PIN_OFFSET + 7;
/**
 * Milliseconds from the first layout until the link is dropped, so that later narrowing marks no
 * row again.
 */
const LINK_HOLDS = 1000;

type Props = {
  list: RefObject<FlatList | null>;
  scrollY: SharedValue<number>;
  view: EditionView;
  info: RankLibInfo;
  /** The region that they are narrowed to. */
  area: RankArea;
  banner: ReactElement;
  /** Kept free under the banner. */
  barHeight: number;
  actions: RowActions;
};

/** An edition's rows under its banner. It opens on the row that a link names. */
export const RankRows = observer(function RankRows({
  list,
  scrollY,
  view,
  info,
  area,
  banner,
  barHeight,
  actions,
}: Props) {
  const { keyword, link } = view;
  const rows = useMemo(
    () => displayedRows(info.list ?? [], keyword, area),
    [info.list, keyword, area],
  );
  // Rows differ in height, so their offsets are worked out once per set of rows and looked up in
  // getItemLayout. That lets the list jump to rows it hasn't drawn yet.
  const offsets = useMemo(() => rowOffsets(rows), [rows]);
  // The extra 10 is the gap between bar and first row. At SECTION_OFFSET, 7 past the pinning
  // point, 3 of it are still to be seen.
  const headHeight = BANNER_HEIGHT + barHeight + 10;
  const showFlag = showsConsultEntries(useUserStore().info);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y));
  // After a failure a new list begins at its top, and says nothing of it.
  useEffect(() => () => scrollY.set(0), [scrollY]);

  const linked = linkedRow(rows, link);
  const [isLaidOut, setLaidOut] = useState(false);
  // An effect event sees the current rows and link without being a dependency. As plain
  // dependencies they would make the list jump again at each key typed.
  const jump = useEffectEvent(() => {
    if (linked) list.current?.scrollToOffset({ offset: jumpOffset(rows, linked), animated: false });
  });
  useEffect(() => {
    // Before the first layout a scroll could have no content to move in. The value returned by
    // clock.after serves as cleanup and cancels the timer; forgetLink can be passed bare because
    // the view binds its methods.
    if (!isLaidOut) return;
    jump();
    return clock.after(LINK_HOLDS, view.forgetLink);
  }, [isLaidOut, view]);

  return (
    <LongList
      ref={list}
      data={rows}
      keyExtractor={({ uname }, index) => `${uname}${index}`}
      renderItem={({ item }) => (
        <RankRowCard
          {...actions}
          data={item}
          showHistory={showsHistory(info)}
          showPk={showsPk(info)}
          showFlag={showFlag}
          showAnimation={item === linked}
        />
      )}
      getItemLayout={(_, index) => ({
        index,
        length: rowHeight(rows[index] ?? {}) + ROW_GAP,
        offset: headHeight + (offsets[index] ?? 0),
      })}
      initialNumToRender={15}
      windowSize={10}
      ListHeaderComponent={<View style={{ height: headHeight }}>{banner}</View>}
      ListEmptyComponent={<EmptyView title="暂无相关数据" style={styles.empty} />}
      contentContainerStyle={styles.content}
      onContentSizeChange={() => setLaidOut(true)}
      onScroll={onScroll}
      scrollEventThrottle={16}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      overScrollMode="never"
    />
  );
});

/**
 * In a list as tall as HEIGHT, this minimum leaves exactly SECTION_OFFSET to scroll, even without
 * rows.
 */
const styles = StyleSheet.create({
  /** Down to no rows the bar can stay pinned. */
  content: { minHeight: HEIGHT + SECTION_OFFSET },
  empty: { flex: 0, flexBasis: 'auto', paddingTop: 40, backgroundColor: 'transparent' },
});
