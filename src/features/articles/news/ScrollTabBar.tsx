/*
 * Draws the categories as a scrolling row of tabs with an indicator that slides under them. Each
 * label reports its place once it is laid out. From these places come both the scroll offset that
 * centres the shown tab and the points between which the indicator moves. The page prop decides
 * the highlighted tab, while the indicator follows the pager's progress and so moves along during
 * a swipe.
 */
import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import type { ArticleCategoryTab } from '#/api/records/home';
import { PD_14, WIDTH } from '#/core/device/layout';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { centring, INDICATOR_WIDTH, indicatorTargets, type TabLayout } from './stripPlaces';

export const STRIP_HEIGHT = 48;
/**
 * The strip's visible width, used for its style and for the centring alike; the two must agree, or
 * the shown tab would rest off the middle.
 */
const VIEW = WIDTH - 43;

type Props = {
  tabs: readonly ArticleCategoryTab[];
  page: number;
  /** Of the pager: the indicator follows it. */
  progress: SharedValue<number>;
  onTabPress: (index: number) => void;
};

/** The categories in a row that keeps the shown one in its middle. */
export function ScrollTabBar({ tabs, page, progress, onTabPress }: Props) {
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  // Keyed by the tab's index, and filled label by label in whatever order the layouts arrive.
  const [layouts, setLayouts] = useState<Record<number, TabLayout>>({});
  const [content, setContent] = useState(0);

  const shown = layouts[page];
  // Waits for both the shown label and the content's width, as the right end of the scroll range
  // depends on the latter. It runs again when either is measured anew, not just on a change of
  // page.
  useEffect(() => {
    if (shown && content > 0) scroller.current?.scrollTo({ x: centring(shown, VIEW, content) });
  }, [shown, content]);

  // Until all labels are measured this is empty, and the indicator stays at 0. A single tab leaves
  // it there too, because an interpolation needs at least two points.
  const targets = indicatorTargets(tabs.map((_, index) => layouts[index]));
  const pages = targets.map((_, index) => index);
  // With targets 8 and 62, a progress of 0.5 puts the indicator at 35, halfway between the two
  // tabs.
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateX: pages.length > 1 ? interpolate(progress.get(), pages, targets) : 0 }],
  }));

  // The indicator is a child of the scrolled content, so it shares the labels' coordinates and
  // scrolls with them. Layouts are merged through the updater form because several labels may
  // report before the next render, and a plain copy would lose all but the last. Of the content's
  // size only the width, the first argument, reaches setContent.
  return (
    <ScrollView
      ref={scroller}
      horizontal
      role="tablist"
      bounces={false}
      showsHorizontalScrollIndicator={false}
      onContentSizeChange={setContent}
      contentContainerStyle={styles.row}
      style={styles.strip}
    >
      {tabs.map(({ type, name }, index) => (
        <Touchable
          key={type}
          role="tab"
          aria-selected={index === page}
          onPress={() => onTabPress(index)}
          onLayout={({ nativeEvent: { layout } }) => {
            // A screen that is covered has no size in browsers.
            if (layout.width > 0) setLayouts((before) => ({ ...before, [index]: layout }));
          }}
          style={styles.tab}
        >
          <Text style={[styles.label, index === page && styles.active]}>{name}</Text>
        </Touchable>
      ))}
      <Animated.View style={[styles.indicator, slide]}>
        <SizedPicture source="orv-app/home/indictor.png" width={INDICATOR_WIDTH} height={8} />
      </Animated.View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, width: VIEW, height: STRIP_HEIGHT, marginLeft: PD_14 },
  row: { flexGrow: 1, justifyContent: 'space-evenly' },
  tab: { minWidth: 20, paddingHorizontal: 6, justifyContent: 'center', alignItems: 'center' },
  label: { fontSize: 14, lineHeight: 20, color: colors.faint },
  active: { fontWeight: '600', color: colors.title },
  indicator: { position: 'absolute', left: 0, bottom: 4, pointerEvents: 'none' },
});
