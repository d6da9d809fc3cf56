import { memo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnimatedScrollHandler } from 'react-native-reanimated';
import type { Id } from '#/api/catalogue/Id';
import { HEIGHT, PD_14 } from '#/core/device/layout';
import { ListFoot } from '#/ui/lists/ListFoot';
import { LongList } from '#/ui/lists/LongList';
import type { PagedRows } from '#/ui/lists/PageLoader';
import { EmptyView } from '#/ui/loading/EmptyView';
import { LoadingView } from '#/ui/loading/LoadingView';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { restsNearEnd } from '#/ui/scroll/restsNearEnd';
import { useScrollPhases } from '#/ui/scroll/useScrollPhases';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { RankLibItem } from '../records';
import { BLOCK_HEIGHT, SECTION_OFFSET } from './sizes';
import type { ListScroller } from './useListsInStep';

type GoDetail = { goDetail: (id: Id) => void };

type Props = GoDetail & {
  /**
   * Nothing here alters a row, so callers needn't supply edit.
   */
  list: Omit<PagedRows<RankLibItem>, 'edit'>;
  scroller: ListScroller;
  canScroll: boolean;
  onRefresh: () => void;
};

const NEAR_END = 50;

/** The rankings of one category. */
export function RankList({
  list,
  scroller: { ref, offset },
  canScroll,
  goDetail,
  onRefresh,
}: Props) {
  // A mutable object that lasts across renders: new heights cause no render, and onSettled still
  // reads the latest ones.
  const size = useRef({ contentHeight: 0, viewHeight: 0 }).current;
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => offset.set(contentOffset.y));
  const { phases } = useScrollPhases({
    ref,
    // With content 2000 high, a view of 600 and an offset of 1380, 20 points remain, which is
    // within NEAR_END. Neither status nor end is checked here, so more has to cope with calls
    // during a load or after the last page.
    onSettled() {
      if (restsNearEnd({ ...size, offset: offset.get() }, NEAR_END)) void list.more();
    },
  });

  // The index in the key keeps keys distinct when an id comes twice: 17 at places 3 and 11 gives
  // 3_17 and 11_17.
  return (
    <LongList
      {...phases}
      data={list.items}
      keyExtractor={({ id }, index) => `${index}_${id}`}
      renderItem={({ item }) => <Row item={item} goDetail={goDetail} />}
      initialNumToRender={8}
      windowSize={7}
      scrollEnabled={canScroll}
      showsVerticalScrollIndicator={false}
      bounces={false}
      overScrollMode="never"
      onScroll={onScroll}
      onLayout={({ nativeEvent }) => {
        size.viewHeight = nativeEvent.layout.height;
      }}
      onContentSizeChange={(_, height) => {
        size.contentHeight = height;
      }}
      contentContainerStyle={styles.content}
      ListEmptyComponent={
        <View style={styles.standIn}>
          <LoadingView loadingStatus={list.status} failureTop={20} onRefresh={onRefresh}>
            <EmptyView title="暂无数据" style={styles.empty} />
          </LoadingView>
        </View>
      }
      ListFooterComponent={<ListFoot list={list} backgroundColor="transparent" />}
    />
  );
}

/**
 * Memoised so that adding a page leaves the earlier rows alone, which holds as long as their items
 * and goDetail keep their identity.
 */
const Row = memo(function Row({ item, goDetail }: GoDetail & { item: RankLibItem }) {
  return (
    <Touchable activeOpacity={0.8} onPress={() => goDetail(item.id)} style={styles.row}>
      <Text numberOfLines={2} style={styles.title}>
        {item.title}
      </Text>
      <View style={styles.cover}>
        <SizedPicture source={item.cover} width={56} style={styles.picture} />
        <Text style={[styles.year, { textShadowColor: item.color || 'transparent' }]}>
          {item.year}
        </Text>
      </View>
    </Touchable>
  );
});

/**
 * The top padding of content keeps the first row clear of the blocks above it, and standIn takes
 * the same amount off the screen's height, so it ends at the lower edge. The picture is positioned
 * absolutely to let the year lie centred over it.
 */
const styles = StyleSheet.create({
  /** However short it is, the list can bring the bar to its place. */
  content: { minHeight: HEIGHT + SECTION_OFFSET, paddingTop: BLOCK_HEIGHT + 10 },
  standIn: { height: HEIGHT - BLOCK_HEIGHT - 10 },
  empty: { backgroundColor: 'transparent' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    marginHorizontal: PD_14,
    marginBottom: 10,
    padding: 14,
    borderRadius: radii.m,
    backgroundColor: colors.white,
  },
  title: { flex: 1, fontSize: 14, lineHeight: 20, fontWeight: '500', color: colors.title },
  cover: { width: 56, height: 56, justifyContent: 'center', alignItems: 'center' },
  picture: { position: 'absolute', borderRadius: radii.s },
  year: {
    fontSize: 16,
    fontWeight: '600',
    color: colors.white,
    textShadowOffset: { width: 0, height: 2 },
    textShadowRadius: 4,
  },
});
