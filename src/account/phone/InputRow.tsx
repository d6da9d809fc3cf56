/*
 * Lines up a text field with optional content on both sides and a cross that appears once
 * something is typed. The caller owns the text: typing and clearing both go through onChange, and
 * the row shows what comes back as value.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CircleX } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { TextInput } from '#/ui/text/TextInput';
import { colors } from '#/ui/theme';

/**
 * The row sets these props itself, so they are taken out of what a caller may pass on to the
 * input.
 */
type Props = Omit<
  ComponentProps<typeof TextInput>,
  'value' | 'onChange' | 'onChangeText' | 'style' | 'editable'
> & {
  value: string;
  onChange: (text: string) => void;
  /**
   * Locks the field and the cross together. The cross stays visible while there is text.
   */
  isLocked?: boolean;
  left?: ReactNode;
  right?: ReactNode;
};

/** A line of an account form: what is typed, and a cross that empties it. */
export function InputRow({ value, onChange, isLocked = false, left, right, ...input }: Props) {
  // Order matters in the input's props: the placeholder serves as label unless the caller passes
  // an aria-label, while the props after the spread cannot be overridden.
  return (
    <View style={styles.row}>
      {left}
      <TextInput
        placeholderTextColor="#A3A9B5"
        aria-label={input.placeholder}
        {...input}
        value={value}
        onChangeText={onChange}
        editable={!isLocked}
        style={styles.input}
      />
      {value !== '' && (
        <Touchable
          aria-label="清空"
          disabled={isLocked}
          hitSlop={8}
          onPress={() => onChange('')}
          style={styles.clear}
        >
          <CircleX size={17} color={colors.white} fill="#C3C8D2" />
        </Touchable>
      )}
      {right}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 52,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#DDE2EB',
  },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    padding: 0,
    fontSize: 16,
    color: colors.title,
  },
  clear: { padding: 6 },
});
