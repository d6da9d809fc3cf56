/*
 * Draws the pieces a board form is built from: a labelled box, a text input, a pressable selector
 * and a thin divider. They hold no state; values and handlers come in through props. A field lays
 * its children out in one row, so a selector, a divider and an input can share a box. Each field
 * has the same fixed height, which lets other code work out where a field ends without measuring
 * it.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { TextInput } from '#/ui/text/TextInput';
import { colors, radii } from '#/ui/theme';

type FieldProps = { label: string; isRequired?: boolean; children: ReactNode };

export const Field = ({ label, isRequired, children }: FieldProps) => (
  <View style={styles.field}>
    <View style={styles.labelLine}>
      <Text style={styles.label}>{label}</Text>
      {isRequired && <SizedPicture source="app/appoint-consult/asterisk.png" width={8} />}
    </View>
    <View style={styles.box}>{children}</View>
  </View>
);

/**
 * The caller's props are spread first, so the responder handler and the style set here win over
 * whatever is passed in.
 */
export const Input = (props: ComponentProps<typeof TextInput>) => (
  <TextInput
    {...props}
    // In browsers a field would leave its taps to the page around it, which closes the lists.
    onStartShouldSetResponder={() => true}
    style={[styles.text, styles.part, styles.fill]}
  />
);

type SelectorProps = { text: string; label?: string; isWide?: boolean; onPress: () => void };

/**
 * With a label, '意向地区' and '英国' are announced together as "意向地区 英国"; without one, aria-label stays
 * undefined. Wide selectors take the row's free width, and their text is cut to one line.
 */
export const Selector = ({ text, label, isWide, onPress }: SelectorProps) => (
  <Touchable
    aria-label={label && `${label} ${text}`}
    onPress={onPress}
    style={[styles.part, styles.selector, isWide && styles.fill]}
  >
    <Text numberOfLines={1} style={[styles.text, isWide && styles.fill]}>
      {text}
    </Text>
    <SizedPicture source="app/appoint-consult/arrow-down.png" width={14} />
  </Touchable>
);

export const Divider = () => <View style={styles.divider} />;

/** From the top of a field's label to the lower edge of its box. */
export const FIELD_HEIGHT = 86;

/**
 * The label's 20, its margin of 8 and the box's 44 make 72, so bottom alignment leaves 14 of the
 * 86 as a gap above the label.
 */
const styles = StyleSheet.create({
  field: { height: FIELD_HEIGHT, justifyContent: 'flex-end' },
  labelLine: { flexDirection: 'row', alignItems: 'center', gap: 4, marginBottom: 8 },
  label: { fontSize: 14, lineHeight: 20, color: colors.text },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: radii.m,
    backgroundColor: '#F3F6FB',
  },
  part: { height: 44, paddingHorizontal: 10, paddingVertical: 0 },
  selector: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  fill: { flex: 1, minWidth: 0 },
  text: { fontSize: 14, color: colors.title },
  divider: { width: 1, height: 16, backgroundColor: '#D5DCE8' },
});
