/*
 * Gives the form's text fields one look, with defaults that a caller's props override because they
 * are spread later.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { TextInput } from '#/ui/text/TextInput';
import { colors, radii } from '#/ui/theme';

export const LeadInput = ({ style, ...props }: ComponentProps<typeof TextInput>) => (
  <TextInput
    placeholderTextColor="#A3A9B5"
    aria-label={props.placeholder}
    {...props}
    style={[styles.input, style]}
  />
);

/**
 * `style` from the caller comes after this one and wins where both set a value.
 */
const styles = StyleSheet.create({
  input: {
    height: 40,
    paddingVertical: 0,
    paddingHorizontal: 12,
    borderRadius: radii.m,
    fontSize: 14,
    color: colors.title,
    backgroundColor: colors.page,
  },
});
