/*
 * Draws one day of the calendar as a pressable square with its date, and a dot beneath when the
 * day is marked. It keeps no state: the flags come from the calendar, and a press hands the cell's
 * own day back, so one handler can serve the whole grid.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { type Day, partsOf } from './days';

type Props = {
  day: Day;
  isSelected: boolean;
  isToday: boolean;
  isMarked: boolean;
  isInMonth: boolean;
  disabled: boolean;
  onPress: (day: Day) => void;
};

/**
 * `memo` skips a cell whose props are unchanged. The day is a text and compares by value, but
 * `onPress` must keep its identity between renders or the skipping is lost.
 */
export const DayCell = memo(function DayCell({ day, isSelected, isToday, ...props }: Props) {
  const { year, month, date } = partsOf(day);
  // Selection wins over the month: a selected day outside the month is still white, not grey.
  const color = isSelected ? colors.white : props.isInMonth ? 'black' : '#ADADAD';
  return (
    <Touchable
      aria-label={`${year}年${month}月${date}日${props.isMarked ? '，有日程' : ''}`}
      aria-selected={isSelected}
      disabled={props.disabled}
      onPress={() => props.onPress(day)}
      style={styles.cell}
    >
      <View
        style={[
          styles.square,
          isToday && styles.today,
          isSelected && { backgroundColor: isToday ? colors.brand : '#909AAB' },
        ]}
      >
        <Text style={[styles.number, { color }]}>{date}</Text>
      </View>
      {props.isMarked && <View style={styles.dot} />}
    </Touchable>
  );
});

const styles = StyleSheet.create({
  cell: { flex: 1, alignItems: 'center', paddingTop: 6 },
  square: {
    width: 24,
    height: 24,
    borderRadius: 6,
    justifyContent: 'center',
    alignItems: 'center',
  },
  today: { borderWidth: 1, borderColor: colors.brand },
  number: { fontSize: 14, lineHeight: 20, fontWeight: '500' },
  dot: { width: 4, height: 4, marginTop: 3, borderRadius: 2, backgroundColor: '#FB801B' },
});
