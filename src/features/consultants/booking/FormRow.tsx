/*
 * Provides the rows of the booking form: a frame with a starred label, and a field that shows a
 * choice and opens a sheet. FormChoice goes inside FormRow as its child, as a text input may too.
 * Neither keeps the value; the form passes it in.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PD_20 } from '#/core/device/layout';
import { ChevronRight } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

/**
 * Exported so that a text input in a row can match the placeholder of a choice.
 */
export const PLACEHOLDER_COLOR = '#A8AEB8';

/** A row of the form that has to be filled in. */
export const FormRow = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.row}>
    <Text style={styles.label}>
      <Text style={styles.star}>*</Text>
      {label}
    </Text>
    {children}
  </View>
);

/**
 * Just a missing `value` brings up the placeholder. An empty string would count as a choice and
 * show a blank, so callers turn it into undefined first.
 */
type ChoiceProps = { value?: string; placeholder: string; onPress: () => void };

/** What was chosen in a sheet, which a tap opens. */
export const FormChoice = ({ value, placeholder, onPress }: ChoiceProps) => (
  <Touchable onPress={onPress} style={styles.choice}>
    <Text numberOfLines={1} style={[styles.value, value === undefined && styles.placeholder]}>
      {value ?? placeholder}
    </Text>
    <ChevronRight size={18} color={PLACEHOLDER_COLOR} />
  </Touchable>
);

/**
 * The fixed label width lines the fields up from row to row. `alignSelf: 'stretch'` makes the
 * whole height of the row tappable, not just the line of text.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 58,
    marginHorizontal: PD_20,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  label: { width: 120, fontSize: 15, color: colors.title },
  star: { color: colors.danger },
  choice: { flex: 1, flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch' },
  value: { flex: 1, fontSize: 15, color: colors.title },
  placeholder: { color: PLACEHOLDER_COLOR },
});
