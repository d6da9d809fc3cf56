/*
 * Rolls a list of cases upward through a clipped window, one row every two seconds, and hands a
 * tapped row's id to the caller. One counter drives it all: the timer raises it, the rows to draw
 * are worked out from it, and the strip that holds them is shifted up by as many row heights. Rows
 * have absolute places on that strip, so a row that stays in view keeps its key and its position
 * from turn to turn, and only the strip's transform is animated.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import type { Id } from '#/api/catalogue/Id';
import type { NewestCase } from '#/api/records/home';
import { adaptW } from '#/core/device/layout';
import { clock } from '#/core/time/clock';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

const STAY = 2000;
const ROW = 50;
const INSET = 15;
/**
 * At a window of 135, ceil(135 / 50) + 1 = 4 rows are drawn, at -1, 0, 1 and 2 from the current
 * turn.
 */
const WINDOW = adaptW(135);
/** The row that has just left, and those in the window. */
const DRAWN = Array.from({ length: Math.ceil(WINDOW / ROW) + 1 }, (_, place) => place - 1);

type Props = { cases: readonly NewestCase[]; onPress: (id: Id) => void };

/** The newest offers roll past, for ever. */
export function NewsTicker({ cases, onPress }: Props) {
  // Counts on instead of starting again, so that nothing ever jumps back.
  const [turn, setTurn] = useState(0);
  const isRolling = cases.length > 1;
  const isFocused = useIsFocused();
  useEffect(() => {
    // What `clock.every` returns is the effect's cleanup, so the timer ends when the screen loses
    // focus; the count stays, and rolling goes on from the same row.
    if (isRolling && isFocused) return clock.every(STAY, () => setTurn((last) => last + 1));
  }, [isRolling, isFocused]);

  const rows = (isRolling ? DRAWN : [0]).map((ahead) => {
    const place = turn + ahead;
    // Undefined for an empty list (the remainder is NaN) and at turn 0 for the row before the
    // first (-1 % 3 is -1); the check below then draws nothing there.
    const one = cases[place % cases.length];
    return (
      one && (
        <Touchable
          key={place}
          onPress={() => onPress(one.id_news)}
          style={[styles.row, { top: place * ROW }]}
        >
          <SizedPicture source={one.logo_univ} width={adaptW(20)} style={styles.logo} />
          <Text numberOfLines={2} style={styles.news}>
            {one.descrip_news}
          </Text>
          <Text style={styles.time}>{one.format_time}</Text>
        </Touchable>
      )
    );
  });

  return (
    <View style={styles.window}>
      <Animated.View
        style={{
          // Phones hand on no touch beyond a view's own bounds.
          height: (turn + DRAWN.length) * ROW,
          transform: [{ translateY: -turn * ROW }],
          transitionProperty: 'transform',
          transitionDuration: 500,
          transitionTimingFunction: 'ease-in-out',
        }}
      >
        {rows}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { height: WINDOW, overflow: 'hidden' },
  row: {
    position: 'absolute',
    left: 16,
    right: 16,
    height: ROW,
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 8,
    paddingTop: INSET,
    paddingHorizontal: 6,
  },
  logo: { borderRadius: adaptW(10) },
  news: { flex: 1, fontSize: 12, lineHeight: 17, color: colors.title },
  time: { fontSize: 10, lineHeight: 17, color: colors.faint },
});
