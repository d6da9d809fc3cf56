/*
 * Turns a choice in the system's date picker into a day string for onConfirm. On iOS the chosen
 * date waits in state until the sheet is confirmed; on Android an effect opens a dialog, whose
 * choice confirms at once. Both begin at START and format through dayOf.
 */
import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { IS_IOS } from '#/core/device/platform';
import { formatDate } from '#/core/time/formatDate';
import { BarSheet } from '#/ui/dialogs/BarSheet';

export type DayPickerProps = {
  isVisible: boolean;
  /** Gets "2000-01-31". */
  onConfirm: (day: string) => void;
  onCancel: () => void;
};

/** Noon, so that no change of summer time can make another day of it. */
const START = new Date(2000, 0, 1, 12);

const dayOf = (date: Date) => formatDate('yyyy-MM-dd', date);

/** Asks for a calendar day, with the system's own picker. */
export const DayPicker = IS_IOS ? IosPicker : AndroidPicker;

function IosPicker({ isVisible, onConfirm, onCancel }: DayPickerProps) {
  // Lives as long as the component, not the sheet, so after a cancel the wheels still stand at the
  // day last chosen.
  const [date, setDate] = useState(START);
  return (
    <BarSheet
      lockName="day-picker-modal"
      isVisible={isVisible}
      onConfirm={() => onConfirm(dayOf(date))}
      onClose={onCancel}
    >
      <DateTimePicker
        mode="date"
        display="spinner"
        locale="zh-Hans"
        themeVariant="light"
        value={date}
        onValueChange={(_, chosen) => setDate(chosen)}
        style={styles.wheels}
      />
    </BarSheet>
  );
}

function AndroidPicker({ isVisible, onConfirm, onCancel }: DayPickerProps) {
  // As an effect event it reads the current callbacks without being a dependency; otherwise a new
  // callback from the parent would dismiss and reopen the dialog.
  const open = useEffectEvent(() =>
    DateTimePickerAndroid.open({
      mode: 'date',
      value: START,
      onValueChange: (_, chosen) => onConfirm(dayOf(chosen)),
      onDismiss: onCancel,
    }),
  );
  useEffect(() => {
    if (!isVisible) return;
    open();
    // Takes the dialog down when isVisible falls or the component unmounts.
    return () => void DateTimePickerAndroid.dismiss('date');
  }, [isVisible]);
  return null;
}

const styles = StyleSheet.create({ wheels: { height: 216, alignSelf: 'center' } });
