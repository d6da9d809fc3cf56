import type { ComponentRef, Ref } from 'react';
import { StyleSheet, type TextInputProps, TextInput as ToolkitInput } from 'react-native';
import { colors } from '../theme';

type Props = TextInputProps & { ref?: Ref<ComponentRef<typeof ToolkitInput>> };

/** All fields of the app. Like `Text`, they keep their size; each draws its own border, so browsers add none. */
export const TextInput = ({ style, ...props }: Props) => (
  <ToolkitInput
    placeholderTextColor={colors.faint}
    // Only over an iPhone's number pads, which have no key that closes them.
    inputAccessoryViewButtonLabel="完成"
    {...props}
    allowFontScaling={false}
    style={[styles.field, style]}
  />
);

const styles = StyleSheet.create({ field: { outlineStyle: 'solid', outlineWidth: 0 } });
