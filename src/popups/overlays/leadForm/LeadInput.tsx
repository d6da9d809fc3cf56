import type { ComponentProps } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import { colors, radii } from '#/ui/theme';

export const LeadInput = ({ style, ...props }: ComponentProps<typeof TextInput>) => (
  <TextInput
    allowFontScaling={false}
    placeholderTextColor="#A3A9B5"
    aria-label={props.placeholder}
    {...props}
    style={[styles.input, style]}
  />
);

const styles = StyleSheet.create({
  input: {
    height: 40,
    paddingVertical: 0,
    paddingHorizontal: 12,
    borderRadius: radii.m,
    fontSize: 14,
    color: colors.title,
    backgroundColor: colors.page,
    /** Browsers frame what has the focus. The cursor says it already. */
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
