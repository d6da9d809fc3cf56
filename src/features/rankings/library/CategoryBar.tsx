/*
 * Draws the bar of the ranking library: a row of category tabs above the titles of the year and
 * brand filters. It keeps no choice of its own: the store says which tab and which title are
 * active, and taps go up through onCategory and onTitle. The scroll position decides when the bar
 * counts as pinned, with PINNED_FROM as the one threshold for both its touch behaviour and its
 * background.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useAnimatedStyle } from 'react-native-reanimated';
import { BaseStyle, HEIGHT_HEADER, PD_14, WIDTH } from '#/core/device/layout';
import { AnimatedDropDown } from '#/filters/titles/AnimatedDropDown';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { PinnedBar, type PinnedBarProps } from '#/ui/scroll/PinnedBar';
import { useIsPast } from '#/ui/scroll/useIsPast';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import type { Dimension } from '../records';
import type { RankStore } from './RankStore';
import { type CategoryId, filterDatas } from './rankFilters';
import { BAR_HEIGHT, BAR_TOP, PIN_OFFSET } from './sizes';

type Props = Pick<PinnedBarProps, 'scroller' | 'scrollY'> & {
  store: RankStore;
  onCategory: (id: CategoryId, index: number) => void;
  onTitle: (dimension: Dimension) => void;
};

/**
 * The order matters: a title's index is passed beside curTab, which is 0 for the year and 1 for
 * the brand. The literal types let the dimension form the keys yearName and brandName.
 */
const TITLES = [
  { dimension: 'year', title: '排名年份' },
  { dimension: 'brand', title: '排名品牌' },
] as const;

/** Phones stop scrolling a fraction of a point before the offset that they were sent to. */
const PINNED_FROM = PIN_OFFSET - 0.1;

/**
 * At a width of 375 a tab is (375 - 24) / 3 - 10 = 107 wide, which makes the shaded picture 123 by
 * 54.
 */
const TAB = { width: (WIDTH - 24) / 3 - 10, height: 34 };
/** The picture of a tab that isn't chosen has its shadow around it. */
const SHADED = { width: TAB.width + 16, height: TAB.height + 20 };

/** The categories over the two filters. */
export const CategoryBar = observer(function CategoryBar({
  store,
  scroller,
  scrollY,
  onCategory,
  onTitle,
}: Props) {
  const { values, show, selectFilterIds } = store;
  // The pointerEvents prop changes with a render, so it needs this boolean beside the animated
  // style.
  const isPinned = useIsPast(scrollY, PINNED_FROM);
  // Follows scrollY on the UI thread, so the background turns white without waiting for a render.
  const ground = useAnimatedStyle(() => ({
    backgroundColor: scrollY.get() > PINNED_FROM ? colors.white : 'transparent',
  }));
  return (
    <PinnedBar
      scroller={scroller}
      scrollY={scrollY}
      top={BAR_TOP}
      pinnedTop={HEIGHT_HEADER}
      // Beside its controls a finger moves the list, but never presses the rows that have gone under it.
      pointerEvents={isPinned ? 'auto' : 'box-none'}
      style={[styles.bar, show && BaseStyle.bottomLine, ground]}
    >
      <View role="tablist" style={styles.tabs}>
        {filterDatas.map(({ id, name }, index) => {
          // Picks the picture and its size together: filterTabBg.png fills the tab, while
          // filterTabBgCommon.png takes the larger SHADED size.
          const isShown = id === selectFilterIds;
          return (
            <Touchable
              key={id}
              role="tab"
              aria-selected={isShown}
              activeOpacity={0.8}
              onPress={() => onCategory(id, index)}
              style={styles.tab}
            >
              <SizedPicture
                source={`orv-app/rankv2/filterTabBg${isShown ? '' : 'Common'}.png`}
                {...(isShown ? TAB : SHADED)}
                contentFit="fill"
                style={styles.ground}
              />
              <Text style={[styles.name, isShown && styles.shown]}>{name}</Text>
            </Touchable>
          );
        })}
      </View>
      <View style={styles.titles}>
        {TITLES.map(({ dimension, title }, index) => (
          <AnimatedDropDown
            key={dimension}
            title={title}
            name={values[`${dimension}Name`]}
            show={show}
            index={index}
            curTab={values.currentTab === 'year' ? 0 : 1}
            onPress={() => onTitle(dimension)}
            style={styles.title}
          />
        ))}
      </View>
    </PinnedBar>
  );
});

/**
 * The picture of a tab is positioned absolutely, so the larger shaded one spills evenly over the
 * tab's edges without widening the row or moving the name. The box-none on titles lets a touch
 * between the two titles pass through to what lies beneath.
 */
const styles = StyleSheet.create({
  bar: { height: BAR_HEIGHT, paddingTop: 10 },
  tabs: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: PD_14 },
  tab: { ...TAB, justifyContent: 'center', alignItems: 'center' },
  ground: { position: 'absolute' },
  name: { fontSize: 14, color: colors.text },
  shown: { fontWeight: '500', color: colors.white },
  titles: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  title: { flexGrow: 0, paddingHorizontal: PD_14 + 4 },
});
