/*
 * Shows a programme's courses with a search box and filter chips that travel with the list and
 * then stay at the top. Direction, type and keyword live here; `listOf` applies the direction and
 * `shownCourses` the other two, and the result feeds the list. The hero reports its height first,
 * and until then no controls are drawn. They float over the list, above an empty space in its
 * header that has their height. The scroll offset is a shared value that drives the controls and
 * the header's fading ground.
 */
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { type FlatList, Keyboard, StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { ClickTypes } from '#/api/analytics';
import {
  adaptW,
  HEIGHT,
  HEIGHT_HEADER,
  HEIGHT_STATUSBAR,
  IS_ANDROID,
  PD_14,
} from '#/core/device/layout';
import { clock } from '#/core/time/clock';
import type { PostRecord } from '#/ui/detail/PostRecord';
import { LongList } from '#/ui/lists/LongList';
import { uniqueKeys } from '#/ui/lists/uniqueKeys';
import { EmptyView } from '#/ui/loading/EmptyView';
import { hidesKeyboard } from '#/ui/page/hidesKeyboard';
import { PinnedBar } from '#/ui/scroll/PinnedBar';
import type { MajorCourse, MajorCourseData, MajorInfo } from '../records';
import { CourseCard } from './CourseCard';
import { CourseFilterBar, filterBarHeight } from './CourseFilterBar';
import { CourseHero } from './CourseHero';
import { CourseSearchBox } from './CourseSearchBox';
import { courseKey } from './courseFields';
import { ALL_DIRECTIONS, ALL_TYPES, listOf, shownCourses } from './courseFilter';
import { CONTROLS_PADDING, getStickyListOffset, SEARCH_HEIGHT } from './pinGeometry';

type Props = {
  course: MajorCourseData;
  detail?: MajorInfo | null;
  /**
   * Read at mount only. To apply other values the parent has to mount the component anew, as
   * `MajorCourseList` does with a key.
   */
  first: { direction?: string; type?: string };
  postAnalyticsData: PostRecord;
};

/**
 * Counted in `room` and used as the chips' top padding, so the reserved space and the drawn
 * controls agree.
 */
const SEARCH_GAP = adaptW(9);
const GROUND = '#F8FAFC';
/**
 * The base of the list's minimum height. Were it too small, a short list could not scroll as far
 * as `pin`.
 */
const SCREEN_HEIGHT = HEIGHT + (IS_ANDROID ? HEIGHT_STATUSBAR : 0);
const PIN_DELAY = 200;

/** The courses under their search box and chips, which stay at the top once the title has scrolled away. */
export function FilteredCourses({ course, detail, first, postAnalyticsData }: Props) {
  // `||` makes an empty value in the route mean all, like a missing one. `wanted` is what was
  // asked for; the `direction` that `listOf` returns is what the chips show and what a type choice
  // keeps.
  const [wanted, setWanted] = useState(first.direction || ALL_DIRECTIONS);
  const [type, setType] = useState(first.type || ALL_TYPES);
  const [keyword, setKeyword] = useState('');
  const { direction, directions, filters, courses } = useMemo(
    () => listOf(course, wanted),
    [course, wanted],
  );
  // Kept apart from the step above, so typing a keyword does not sort out the directions again.
  const shown = useMemo(() => shownCourses(courses, type, keyword), [courses, type, keyword]);
  const keys = uniqueKeys(shown.map(courseKey));

  const [heroHeight, setHeroHeight] = useState(0);
  // `pin` is the scroll offset at which the controls stop, and 0 until the hero is measured. If a
  // hero of 300 gave 220, the bar would come to rest 300 - 220 = 80 below the top.
  const pin = heroHeight && getStickyListOffset(heroHeight);
  const scrollY = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset, layoutMeasurement }) => {
    // In browsers a covered page measures nothing.
    if (layoutMeasurement.height > 0) scrollY.set(contentOffset.y);
  });
  // An offset of 50 gives half opacity. The bounds hold it at 0 when the list is pulled below its
  // start and at 1 from 100 on.
  const fade = useAnimatedStyle(() => ({ opacity: Math.min(1, Math.max(0, scrollY.get() / 100)) }));

  const list = useRef<FlatList<MajorCourse>>(null);
  // Cancels the scroll that is waiting. It starts as a function that does nothing, so it can be
  // called without a check.
  const cancelScroll = useRef(() => {});
  // The ref is read at unmount, not at mount, so it is the latest waiting scroll that gets
  // cancelled.
  useEffect(() => () => cancelScroll.current(), []);
  // Each call drops the waiting scroll and starts the delay again, so quick typing ends in one
  // jump after the last key.
  const scrollToPinned = () => {
    cancelScroll.current();
    cancelScroll.current = clock.after(PIN_DELAY, () =>
      list.current?.scrollToOffset({ offset: pin, animated: false }),
    );
  };

  // Takes both values so that they change in one render. A new direction comes with `ALL_TYPES`,
  // because the old type may not occur there; a new type keeps the direction.
  const choose = (module_name: string, nextDirection: string, nextType: string) => {
    Keyboard.dismiss();
    scrollToPinned();
    setWanted(nextDirection);
    setType(nextType);
    postAnalyticsData({ button_id: ClickTypes.MajorCourseFilter, module_name });
  };
  // The list has already been filtered while typing, so submitting does no more than record the
  // text, and an empty one is not recorded.
  const recordSearch = (text: string) => {
    if (text) postAnalyticsData({ button_id: ClickTypes.Search, module_name: `搜索:${text}` });
  };
  // Kept stable for the memoised cards; a new function on each render would draw them all again
  // with every letter typed.
  const recordToggle = useCallback(
    (isOpen: boolean, { course_id }: MajorCourse) =>
      postAnalyticsData({
        button_id: ClickTypes.MajorCourseCardToggle,
        related_id: course_id ?? '',
        module_name: `课程卡片-${isOpen ? '展开' : '收起'}`,
      }),
    [postAnalyticsData],
  );

  // A single direction is no choice and is passed as none. The same object goes to
  // `filterBarHeight` and to the bar, so the height is worked out for what is drawn.
  const chips = { directions: directions.length > 1 ? directions : [], filters };
  const room = CONTROLS_PADDING + SEARCH_HEIGHT + SEARCH_GAP + filterBarHeight(chips);

  // The order sets the layers: the fading ground covers the cards under the header, and the pinned
  // controls lie above both.
  return (
    <>
      <LongList
        ref={list}
        data={shown}
        keyExtractor={(_, index) => keys[index] ?? ''}
        renderItem={({ item }) => <CourseCard item={item} onToggleOverview={recordToggle} />}
        ListHeaderComponent={
          <>
            <CourseHero course={course} detail={detail} onHeroLayout={setHeroHeight} />
            <View style={{ height: room }} />
          </>
        }
        ListEmptyComponent={<EmptyView title="没有相关课程" style={styles.empty} />}
        onScroll={onScroll}
        onScrollBeginDrag={hidesKeyboard.onScrollBeginDrag}
        scrollEventThrottle={16}
        removeClippedSubviews={false}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        style={styles.list}
        // However few the courses, there is room to scroll until the controls pin.
        contentContainerStyle={{ minHeight: SCREEN_HEIGHT + pin, paddingBottom: adaptW(100) }}
      />
      <Animated.View style={[styles.bar, fade]} />
      {heroHeight > 0 && (
        <PinnedBar scroller={list} scrollY={scrollY} top={heroHeight} pinnedTop={heroHeight - pin}>
          <View style={styles.search}>
            <CourseSearchBox
              value={keyword}
              onChange={(text) => {
                // The clear button comes through here too, so emptying the box also brings the
                // results back up under the controls.
                scrollToPinned();
                setKeyword(text);
              }}
              onFocus={scrollToPinned}
              onSearch={recordSearch}
              scrollY={scrollY}
              pin={pin}
            />
          </View>
          <View style={styles.chips}>
            <CourseFilterBar
              {...chips}
              selectedDirection={direction}
              selectedType={type}
              onDirectionChange={(label) => choose(`方向:${label}`, label, ALL_TYPES)}
              onTypeChange={(label) => choose(`类型:${label}`, direction, label)}
            />
          </View>
        </PinnedBar>
      )}
    </>
  );
}

/**
 * The chips have a ground of their own to hide the cards passing behind them. The search row has
 * none, so the header's ground shows through around the box.
 */
const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: GROUND },
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: HEIGHT_HEADER,
    backgroundColor: GROUND,
  },
  search: { paddingTop: CONTROLS_PADDING, paddingHorizontal: PD_14 },
  chips: { paddingTop: SEARCH_GAP, backgroundColor: GROUND },
  empty: { flex: 0, flexBasis: 'auto', height: adaptW(280), backgroundColor: GROUND },
});
