/*
 * Draws the text field for 其他 as a speech bubble with a character counter. The parent owns both
 * the text and the missing mark; each edit goes up through `onChangeText` and returns as `text`.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/ui/text/Text';
import { TextInput } from '#/ui/text/TextInput';
import { colors, radii } from '#/ui/theme';

/**
 * Limits the input and is also the counter's second number, as in 12/50.
 */
const MOST = 50;

type Props = {
  text: string;
  /**
   * Sets without their own wording leave this undefined, and the default applies.
   */
  placeholder?: string;
  isMissing: boolean;
  onChangeText: (text: string) => void;
};

/** The student's own words for 其他. */
export function OtherBox({
  text,
  placeholder = '请输入其他原因（必填）',
  isMissing,
  onChangeText,
}: Props) {
  // Shared by box and triangle, so that their borders read as one outline and turn red together.
  const edge = { borderColor: isMissing ? colors.danger : colors.line };
  return (
    <View style={[styles.box, edge]}>
      <View style={[styles.triangle, edge]} />
      <TextInput
        multiline
        maxLength={MOST}
        value={text}
        onChangeText={onChangeText}
        placeholder={placeholder}
        placeholderTextColor={isMissing ? colors.danger : colors.faint}
        returnKeyType="done"
        submitBehavior="blurAndSubmit"
        style={[styles.input, isMissing && { color: colors.danger }]}
      />
      <Text style={styles.counter}>
        {text.length}/{MOST}
      </Text>
    </View>
  );
}

/**
 * The triangle is a square turned by 45 degrees with borders on two sides only; its white fill
 * covers the box's top edge beneath it. The input's height of 40 fits two lines of 20.
 */
const styles = StyleSheet.create({
  box: { marginTop: 2, padding: 10, borderWidth: 1, borderRadius: radii.m },
  triangle: {
    position: 'absolute',
    top: -6,
    left: 22,
    width: 10,
    height: 10,
    borderTopWidth: 1,
    borderLeftWidth: 1,
    backgroundColor: colors.white,
    transform: [{ rotate: '45deg' }],
  },
  input: {
    height: 40,
    padding: 0,
    fontSize: 14,
    lineHeight: 20,
    textAlignVertical: 'top',
    color: colors.title,
  },
  counter: { alignSelf: 'flex-end', fontSize: 12, lineHeight: 17, color: colors.faint },
});
