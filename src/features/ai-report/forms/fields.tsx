/*
 * Stateless pieces of a report form: a caption over whatever control is put under it, a pressable
 * box that shows a choice made elsewhere, and a box to type a score in. Values come in as props
 * and changes go out through callbacks, so the owner must pass a new value back before it shows.
 * The two boxes share one base style, which gives them the same height.
 */
import type { ReactNode } from 'react';
import { Keyboard, View } from 'react-native';
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { ChevronDown } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { TextInput } from '#/ui/text/TextInput';
import { colors } from '#/ui/theme';

type LabelProps = { label: string; isRequired?: boolean; children: ReactNode };

export const Labelled = ({ label, isRequired, children }: LabelProps) => (
  <View style={styles.field}>
    <Text style={styles.label}>
      {label}
      {isRequired && <Text style={styles.required}> *</Text>}
    </Text>
    {children}
  </View>
);

export type Choice = { value: string; placeholder: string; onPress: () => void };

/**
 * An empty string counts as nothing chosen: the placeholder takes its place, in the faint colour.
 */
export const SelectBox = ({ value, placeholder, onPress }: Choice) => (
  <Touchable onPress={() => onPress()} style={[styles.box, styles.select]}>
    <Text numberOfLines={1} style={[styles.text, styles.value, !value && styles.placeholder]}>
      {value || placeholder}
    </Text>
    <ChevronDown size={16} color={colors.faint} />
  </Touchable>
);

type GpaProps = { value: string; placeholder: string; onChangeText: (text: string) => void };

/**
 * The numeric keyboard doesn't limit what can be pasted, so checking the score is left to the
 * owner.
 */
export const GpaBox = (props: GpaProps) => (
  <TextInput
    {...props}
    keyboardType="numeric"
    returnKeyType="done"
    onSubmitEditing={() => Keyboard.dismiss()}
    style={[styles.box, styles.text]}
  />
);

const styles = createAdaptiveStyleSheet({
  field: { marginBottom: 18 },
  label: { marginBottom: 8, fontSize: 15, lineHeight: 21, fontWeight: '500', color: colors.title },
  required: { color: colors.danger },
  box: {
    height: 46,
    paddingHorizontal: 12,
    paddingVertical: 0,
    borderRadius: 8,
    backgroundColor: '#F3F6FB',
  },
  select: { flexDirection: 'row', alignItems: 'center' },
  text: { fontSize: 14, color: colors.title },
  value: { flex: 1 },
  placeholder: { color: colors.faint },
});
