/*
 * Draws the home tab's endless feed from the home store. The store's cards, with the ad put before
 * them, become one array that MasonryList lays out and draw turns into WaterFlowCards. Reaching
 * the end, tapping the foot after a failure and the network's return all lead to the same
 * loadWaterfallData, and the observer draws again when the store has changed. Ad clicks, image
 * results and visibility go to the AdExposure that the parent passes in.
 */
import { onlineManager } from '@tanstack/react-query';
import { observer } from 'mobx-react-lite';
import { type ReactElement, type Ref, useCallback, useEffect, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WaterfallItem } from '#/api/records/home';
import { adaptW, PD_14 } from '#/core/device/layout';
import { stores } from '#/core/state/stores';
import { useHomeStore, useUserStore } from '#/core/state/useStores';
import { clock } from '#/core/time/clock';
import { ListFoot } from '#/ui/lists/ListFoot';
import { TurningDots } from '#/ui/loading/TurningDots';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { WaterFlowCard } from '../cards/WaterFlowCard';
import type { WaterfallAd } from '../cards/WaterfallAd';
import type { AdExposure } from './AdExposure';
import { caseIndexes } from './caseIndexes';
import type { DrawCard } from './MasonryCell';
import { type MasonryHandle, MasonryList } from './MasonryList';

type Card = WaterfallItem | WaterfallAd;

type Props = {
  ref: Ref<MasonryHandle>;
  header: ReactElement;
  exposure: AdExposure;
  onRefresh: () => void;
  onScroll: (offset: number, contentHeight: number) => void;
};

const CARD_HEIGHT = 300;

/** Each type counts its ids apart. */
const keyOf = ({ id, obj_type }: Card, index: number) =>
  id == null ? `${obj_type}-${index}` : `${obj_type}:${id}`;

/** What didn't come for want of a network is asked for when that is back. */
function askAgain() {
  // Reads the store at the time of the call, so the single subscription made at mount sees the
  // present failure and not the one it was made with.
  const { waterfall, loadWaterfallData } = stores.homeStore;
  if (onlineManager.isOnline() && waterfall.hasFailed) void loadWaterfallData();
}

/** Schools, programmes and cases, as long as the student scrolls, with one ad at their head. */
export const Waterfall = observer(function Waterfall({ exposure, ...list }: Props) {
  const { waterfall, waterfallAd, loadWaterfallData } = useHomeStore();
  const { list: items, noMore, inited, hasFailed, show_type } = waterfall;
  const isGuest = !useUserStore().info?.token;
  // The subscription only tells of later changes. The direct call covers a page that failed before
  // this mounted, when the network is back already.
  useEffect(() => {
    askAgain();
    return onlineManager.subscribe(askAgain);
  }, []);

  // Memoised because cases and draw hang on this array's identity: a new array on each render
  // would give the list a new draw function each time. Without an ad the store's own array is
  // passed on.
  const data = useMemo<Card[]>(
    () => (waterfallAd ? [{ ...waterfallAd, obj_type: 'ad' }, ...items] : items),
    [waterfallAd, items],
  );
  // Counted over data and not items, so that cases[index] fits the index the list draws with, the
  // ad included. Cards of the types ad, 3, 1, 3 give -1, 0, 0, 1.
  const cases = useMemo(() => caseIndexes(data), [data]);
  const draw = useCallback<DrawCard<Card>>(
    (item, index, column) => (
      <WaterFlowCard
        data={item}
        columnIndex={column}
        caseIndex={cases[index]}
        show_type={show_type}
        onAdClick={exposure.onClick}
        onAdImageLoad={exposure.onImageLoad}
        onAdImageError={exposure.onImageError}
      />
    ),
    [cases, show_type, exposure],
  );

  // After a failure there is no empty view, which leaves the message to the foot with its retry.
  return (
    <MasonryList
      {...list}
      data={data}
      keyOf={keyOf}
      draw={draw}
      cardHeight={CARD_HEIGHT}
      footer={
        <ListFoot
          list={{ items, end: noMore, hasFailed, more: loadWaterfallData }}
          loadingText="加载中..."
          endText="我是有底线的哦~"
          backgroundColor="transparent"
          style={styles.foot}
        />
      }
      empty={hasFailed ? undefined : <Empty isLoaded={inited} />}
      // Signing a request takes half a frame, which the scroll's own frame can't spare.
      onEndReached={() => clock.after(0, loadWaterfallData)}
      onVisibleChange={exposure.onVisibleChange}
      contentStyle={isGuest ? styles.underLoginBar : styles.content}
    />
  );
});

/**
 * Shows the dots until the first load is through, and from then on says that there is nothing.
 */
const Empty = ({ isLoaded }: { isLoaded: boolean }) => (
  <View style={styles.empty}>
    {!isLoaded && <TurningDots size={16} />}
    <Text style={styles.text}>{isLoaded ? '这里空空的哦~' : '获取数据中...'}</Text>
  </View>
);

const styles = StyleSheet.create({
  content: { paddingHorizontal: PD_14 },
  /** That bar lies over the page's lower edge. */
  underLoginBar: { paddingHorizontal: PD_14, paddingBottom: adaptW(56) },
  /** Always as high: a list that changes its length asks for the next page. */
  foot: { height: 60, justifyContent: 'center' },
  empty: {
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    gap: 8,
    height: 300,
  },
  text: { fontSize: 13, lineHeight: 18, color: colors.faint },
});
