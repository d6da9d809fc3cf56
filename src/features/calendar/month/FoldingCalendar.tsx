/*
 * Shows a month grid or a single week, turned by horizontal paging and folded by a vertical drag.
 * The place is owned by the caller: a turn, press or fold is only reported, and the new place
 * comes back through the props. When `shown` changes, the pages are built around it and the pager
 * returns to the middle before the user sees the old position. A turn beyond the calendar's bounds
 * reports nothing and just goes back.
 */
import { useLayoutEffect, useMemo, useRef } from 'react';
import { PanResponder, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { WIDTH } from '#/core/device/layout';
import { Pager, type PagerHandle } from '#/ui/lists/Pager';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { CalendarPicture } from '../CalendarPicture';
import { DayCell } from './DayCell';
import {
  type CalendarPlace,
  calendarBounds,
  type Day,
  dayAfterTurn,
  monthGrid,
  monthOf,
  panelHeight,
  today,
  weekOf,
} from './days';

const PANEL_WIDTH = WIDTH - 24;
const FOLDING_DRAG = 50;
const MIDDLE = 1;

type Props = {
  place: CalendarPlace;
  marks: readonly Day[];
  onDayPress: (day: Day) => void;
  onSwipe: (day: Day) => void;
  /**
   * Takes the wanted state, not a toggle. It can be called repeatedly with the same value during
   * one drag, so repeats must do no harm; the 'fold' case of `nextQuery` returns the same query
   * for them.
   */
  onFold: (isExpanded: boolean) => void;
};

/** A month that folds into a week. It has three pages, and goes back to the middle one after each turn. */
export function FoldingCalendar({ place, marks, onDayPress, onSwipe, onFold }: Props) {
  const { shown, selected, isExpanded } = place;
  const pager = useRef<PagerHandle>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the middle page has just taken over what was turned to
  useLayoutEffect(() => pager.current?.setPage(MIDDLE, false), [shown]);

  // Page index and turn belong together: 0 is a step of -1, 2 a step of 1. A null at either end
  // gives an empty page.
  const pages = [dayAfterTurn(place, -1), shown, dayAfterTurn(place, 1)];
  const settle = (index: number) => {
    if (index === MIDDLE) return;
    const day = pages[index];
    if (day) onSwipe(day);
    else pager.current?.setPage(MIDDLE);
  };

  // Kept across renders, because a new responder in mid-drag would start with a fresh gesture
  // state.
  const pan = useMemo(
    () =>
      PanResponder.create({
        // Captures a move before the pager and the cells can have it, but only a mainly vertical
        // one: dx 5, dy 12 is taken, while dx 20, dy 12 is left for turning pages.
        onMoveShouldSetPanResponderCapture: (_, { dx, dy }) =>
          Math.abs(dy) > Math.max(8, Math.abs(dx)),
        onPanResponderMove: (_, { dy }) => {
          if (Math.abs(dy) > FOLDING_DRAG) onFold(dy > 0);
        },
      }),
    [onFold],
  );
  // Depends on the selected day, not the shown one, so swiping the folded week leaves the height
  // alone.
  const height = panelHeight(place);
  const grow = useAnimatedStyle(() => ({ height: withTiming(height, { duration: 200 }) }));

  const now = today();
  const { first, last } = calendarBounds();
  // Folded, days are greyed against the selected day's month. With 2024-03-05 selected, the week
  // from 2024-03-31 shows the 31st in black and the April days in grey.
  const weeksOf = (page: Day) =>
    (isExpanded ? monthGrid(page) : [weekOf(page)]).map((week) => (
      <View key={week[0]} style={styles.week}>
        {week.map((day) => (
          <DayCell
            key={day}
            day={day}
            isSelected={day === selected}
            isToday={day === now}
            isMarked={marks.includes(day)}
            isInMonth={monthOf(day) === monthOf(isExpanded ? page : selected)}
            disabled={day < first || day > last}
            onPress={onDayPress}
          />
        ))}
      </View>
    ));

  return (
    <Animated.View {...pan.panHandlers} style={[styles.panel, grow]}>
      <CalendarPicture name="calendar-bg" width={110} style={styles.decoration} />
      <View style={styles.letters}>
        {[...'SMTWTFS'].map((letter, weekday) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a weekday is its place
          <Text key={weekday} style={styles.letter}>
            {letter}
          </Text>
        ))}
      </View>
      <Pager ref={pager} pageWidth={PANEL_WIDTH} initialPage={MIDDLE} onSettled={settle}>
        {pages.map((page, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: browsers would scroll after a page that moves
          <View key={index} aria-hidden={index !== MIDDLE}>
            {page ? weeksOf(page) : null}
          </View>
        ))}
      </Pager>
      <View
        accessible
        aria-label={isExpanded ? '收起日历' : '展开日历'}
        accessibilityActions={[{ name: 'activate' }]}
        onAccessibilityAction={() => onFold(!isExpanded)}
        style={styles.foot}
      >
        <View style={styles.knob} />
      </View>
    </Animated.View>
  );
}

/**
 * `panelHeight` relies on these heights: letters 46, foot 19 and 45 a week make 110 folded, 290
 * for five weeks and 335 for six. Change them together.
 */
const styles = StyleSheet.create({
  panel: {
    alignSelf: 'center',
    width: PANEL_WIDTH,
    overflow: 'hidden',
    borderRadius: radii.l,
    backgroundColor: colors.white,
    userSelect: 'none',
  },
  decoration: { position: 'absolute', top: 0, alignSelf: 'center' },
  letters: { flexDirection: 'row', alignItems: 'center', height: 46 },
  letter: { flex: 1, fontSize: 13, color: colors.faint, textAlign: 'center' },
  week: { flexDirection: 'row', height: 45 },
  foot: { height: 19, alignItems: 'center', paddingTop: 5 },
  knob: { width: 36, height: 4, borderRadius: 2, backgroundColor: '#D5D9E0' },
});
