/*
 * Lets the user tick event types on a draft that stays in this component. Confirming hands the
 * draft to the caller as one text of ids; cancelling only calls `close`, so the caller's selection
 * is untouched.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TickRows } from '#/filters/panels/ticks/TickRows';
import { colors } from '#/ui/theme';
import { ChoiceButtons } from '../ChoiceButtons';
import type { CalendarEventType } from '../records';

type Props = {
  types: readonly CalendarEventType[];
  selected: string;
  close: () => void;
  confirm: (selection: string) => void;
};

export function SelectTypes({ types, selected, close, confirm }: Props) {
  // `selected` counts only at mounting. A later change of the prop does not reach the draft.
  const [selection, setSelection] = useState(selected);
  return (
    <>
      <View style={styles.rows}>
        <TickRows
          options={types}
          ids={selection}
          onChange={setSelection}
          withAny={false}
          isRuled={false}
          fontSize={15}
          blue={colors.brand}
        />
      </View>
      <ChoiceButtons onCancel={close} onConfirm={() => confirm(selection)} />
    </>
  );
}

const styles = StyleSheet.create({ rows: { backgroundColor: '#F2F6FF' } });
