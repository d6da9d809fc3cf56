/*
 * Makes room below the form on focus and scrolls the measured row into view, then undoes both on
 * blur. Both moves share one delayed scroll, so the later replaces the earlier.
 */
import { type ComponentRef, useEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { adaptW } from '#/core/device/layout';
import { clock } from '#/core/time/clock';

const [ROOM, ABOVE_ROW] = [adaptW(260), adaptW(80)];
const [KEYBOARD_RISES, KEYBOARD_FALLS] = [300, 80];

/** Lifts a card's last row while it is typed in, and afterwards returns to where the student was. */
export function useRoomForKeyboard(offset: SharedValue<number>) {
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  const [room, setRoom] = useState(0);
  // A mutable record, so measuring causes no render.
  const kept = useRef({ card: 0, row: 0, before: 0, cancel: () => {} }).current;
  useEffect(() => () => kept.cancel(), [kept]);

  const scrollSoon = (wait: number, y: number) => {
    // A blur within 300 ms of focus cancels the lift.
    kept.cancel();
    kept.cancel = clock.after(wait, () => scroller.current?.scrollTo({ y, animated: true }));
  };
  const measure = (part: 'card' | 'row') => (event: LayoutChangeEvent) => {
    kept[part] = event.nativeEvent.layout.y;
  };

  return {
    scroller,
    room,
    onCardLayout: measure('card'),
    onRowLayout: measure('row'),
    onFocus() {
      setRoom(ROOM);
      // Must be read before the scroll moves it.
      kept.before = offset.get();
      // With card at 110, row at 400 and ABOVE_ROW at 80, this scrolls to 430.
      scrollSoon(KEYBOARD_RISES, Math.max(0, kept.card + kept.row - ABOVE_ROW));
    },
    onBlur() {
      setRoom(0);
      scrollSoon(KEYBOARD_FALLS, kept.before);
    },
  };
}
