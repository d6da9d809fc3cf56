/*
 * Lays out one vertical scroll that holds the caller's top part, a tab bar handed to StickyHeader,
 * and a pager with a page for each of three lists. The scroll handler writes `scrollY`, which the
 * header reads, while `progress` ties the pager to the bar's underline. A press and a swipe both
 * end in `show`, which switches the list at once and scrolls to the pin a little later. When
 * scrolling settles near the end, the current list is asked for its next page.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedScrollHandler,
  useSharedValue,
} from 'react-native-reanimated';
import { HEIGHT, HEIGHT_HEADER } from '#/core/device/layout';
import { clock } from '#/core/time/clock';
import { Pager, type PagerHandle } from '#/ui/lists/Pager';
import { useGoBack } from '#/ui/page/useGoBack';
import { restsNearEnd } from '#/ui/scroll/restsNearEnd';
import { StickyHeader } from '#/ui/scroll/StickyHeader';
import { useScrollPhases } from '#/ui/scroll/useScrollPhases';
import { AdviserArticleItem } from './AdviserArticleItem';
import { AdviserTabBar } from './AdviserTabBar';
import { CaseItem } from './CaseItem';
import { EvaluationItem } from './EvaluationItem';
import { TabPage } from './TabPage';
import type { AdviserArticle, AdviserCase } from './tabItems';
import type { AdviserTabs } from './useAdviserTabs';

type Props = {
  tabs: AdviserTabs;
  scrollY: SharedValue<number>;
  /** Both must stay the same functions, or every row is drawn anew. */
  onCase: (item: AdviserCase) => void;
  onArticle: (item: AdviserArticle) => void;
  /** What stands above the tabs. */
  children: ReactNode;
};

const NEAR_END = 60;
/**
 * A drag that ends at -61 goes back, one that ends at exactly -60 stays.
 */
const PULL_TO_LEAVE = -60;
const PAGE_TURNS = 300;
/** Even under an empty tab the bar can be scrolled up to its pin. */
const LEAST_PAGE = HEIGHT - HEIGHT_HEADER - 60;

/** The scrolling part of a consultant's page. */
export function AdviserBody({ tabs, scrollY, onCase, onArticle, children }: Props) {
  const goBack = useGoBack();
  const pager = useRef<PagerHandle>(null);
  const progress = useSharedValue(0);
  // A ref, since callbacks read these later and a new height alone needs no redraw. `pinAt` is
  // kept as state too, because StickyHeader is drawn from it.
  const sizes = useRef({ contentHeight: 0, viewHeight: 0, pinAt: 0 });
  const [pinAt, setPinAt] = useState<number>();
  const [pages, setPages] = useState([0, 0, 0]);

  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y));
  const { phases, scrollTo } = useScrollPhases({
    onSettled: () => {
      if (restsNearEnd({ ...sizes.current, offset: scrollY.get() }, NEAR_END)) tabs.more();
    },
  });

  const cancelPinning = useRef(() => {});
  // Reads the ref on unmount, so the latest timer is the one stopped.
  useEffect(() => () => cancelPinning.current(), []);
  const show = (tab: number) => {
    // After a press the pager reports the same tab again on its way; this drops the repeat, which
    // would restart the timer.
    if (tab === tabs.current) return;
    tabs.show(tab);
    cancelPinning.current();
    // `pinAt` is read when the timer fires, so a top measured anew in the meantime counts.
    cancelPinning.current = clock.after(PAGE_TURNS, () =>
      scrollTo({ y: sizes.current.pinAt, animated: true }),
    );
  };

  // Under another screen browsers report no height at all, and the place in the list would be lost.
  const measureTop = (height: number) => {
    if (height === 0) return;
    // With a top 400 high and a header of 88 this gives 312, the offset at which the tabs meet the
    // header's lower edge.
    sizes.current.pinAt = height - HEIGHT_HEADER;
    setPinAt(height - HEIGHT_HEADER);
  };
  const measurePage = (tab: number) => (height: number) => {
    // From [0, 0, 0], a height of 900 for tab 1 gives [0, 900, 0]. A height of zero leaves the
    // last good one in place.
    if (height > 0) setPages((before) => before.map((old, at) => (at === tab ? height : old)));
  };

  // The order of the three TabPages must match the names in AdviserTabBar and `lists` in
  // useAdviserTabs, as tabs are known by number alone.
  return (
    <Animated.ScrollView
      {...phases}
      onScroll={onScroll}
      showsVerticalScrollIndicator={false}
      onLayout={({ nativeEvent }) => {
        sizes.current.viewHeight = nativeEvent.layout.height;
      }}
      onContentSizeChange={(_, height) => {
        sizes.current.contentHeight = height;
      }}
    >
      <View onLayout={({ nativeEvent }) => measureTop(nativeEvent.layout.height)}>{children}</View>
      <StickyHeader scrollY={scrollY} offsetY={pinAt}>
        <AdviserTabBar
          progress={progress}
          onNearest={show}
          onPress={(tab) => {
            show(tab);
            pager.current?.setPage(tab);
          }}
        />
      </StickyHeader>
      <Pager
        ref={pager}
        progress={progress}
        heights={{ pages, least: LEAST_PAGE }}
        onDragEnd={(offset) => offset < PULL_TO_LEAVE && goBack()}
      >
        <TabPage
          list={tabs.cases}
          renderRow={(item) => <CaseItem data={item} onPress={onCase} />}
          onHeight={measurePage(0)}
        />
        <TabPage
          list={tabs.articles}
          renderRow={(item) => <AdviserArticleItem data={item} onPress={onArticle} />}
          onHeight={measurePage(1)}
        />
        <TabPage
          list={tabs.evaluations}
          renderRow={(item) => <EvaluationItem data={item} />}
          onHeight={measurePage(2)}
        />
      </Pager>
    </Animated.ScrollView>
  );
}
