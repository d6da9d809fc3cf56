import { observer } from 'mobx-react-lite';
import { type ComponentRef, useCallback, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { adaptW } from '#/core/device/layout';
import { useHomeStore } from '#/core/state/useStores';
import { Pager, type PagerHandle } from '#/ui/lists/Pager';
import { uniqueKeys } from '#/ui/lists/uniqueKeys';
import { ArticleBox } from './ArticleBox';
import { HeaderItem } from './HeaderItem';
import { NoCategories } from './NoCategories';
import { barOffset, barShift, LEAST_HEIGHT, pageHeight, TAB_GAP } from './tabPlaces';

type Props = {
  /** The page's scroll offset, and where in the page this block starts. */
  scrollY: SharedValue<number>;
  blockY: SharedValue<number>;
  onTabChange: (position: number) => void;
};

const CORNER = adaptW(16);

/** All articles by category: a bar that stays in sight, and a page for each category as high as its list. */
export const CustomView = observer(function CustomView({ scrollY, blockY, onTabChange }: Props) {
  const { tabs } = useHomeStore();
  const [currentTab, setCurrentTab] = useState(0);
  const [heights, setHeights] = useState<readonly number[]>([]);
  const bar = useRef<ComponentRef<typeof ScrollView>>(null);
  const pager = useRef<PagerHandle>(null);

  const select = (position: number) => {
    setCurrentTab(position);
    onTabChange(position);
  };
  const showInBar = (position: number) => bar.current?.scrollTo({ x: barOffset(position) });
  const titleTabClick = (position: number) => {
    select(position);
    showInBar(position);
    pager.current?.setPage(position);
  };
  const onSettled = (position: number) => {
    if (position !== currentTab) select(position);
    showInBar(position);
  };

  const setCurrentTabHeight = useCallback(
    (index: number, height: number) =>
      setHeights((known) => {
        const next = [...known];
        next[index] = pageHeight(height);
        return next;
      }),
    [],
  );

  const sticky = useAnimatedStyle(() => {
    const shift = barShift(scrollY.get(), blockY.get());
    const radius = shift > 0 ? 0 : CORNER;
    return {
      transform: [{ translateY: shift }],
      borderTopLeftRadius: radius,
      borderTopRightRadius: radius,
    };
  });

  if (tabs.length === 0) return <NoCategories />;

  const last = tabs.length - 1;
  // A category that the server moves takes its rows along.
  const keys = uniqueKeys(tabs.map(({ type }) => type));
  return (
    <View>
      <Animated.View style={[styles.bar, sticky]}>
        <ScrollView
          ref={bar}
          horizontal
          role="tablist"
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.tabs}
        >
          {tabs.map((tab, position) => (
            <HeaderItem
              key={keys[position]}
              item={tab}
              active={position === currentTab}
              isFirst={position === 0}
              isLast={position === last}
              titleTabClick={() => titleTabClick(position)}
            />
          ))}
        </ScrollView>
      </Animated.View>
      <View
        style={[
          styles.pages,
          currentTab > 0 && styles.leftCorner,
          currentTab < last && styles.rightCorner,
        ]}
      >
        <Pager ref={pager} heights={{ pages: heights, least: LEAST_HEIGHT }} onSettled={onSettled}>
          {tabs.map((tab, position) => (
            <ArticleBox
              key={keys[position]}
              item={tab}
              index={position}
              isShown={position === currentTab}
              setCurrentTabHeight={setCurrentTabHeight}
            />
          ))}
        </Pager>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  bar: {
    zIndex: 1,
    marginTop: adaptW(14),
    overflow: 'hidden',
    backgroundImage: 'linear-gradient(#D3E5FF, #EEF5FF)',
  },
  tabs: { gap: TAB_GAP },
  pages: { overflow: 'hidden' },
  leftCorner: { borderTopLeftRadius: CORNER },
  rightCorner: { borderTopRightRadius: CORNER },
});
