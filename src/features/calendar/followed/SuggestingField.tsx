import { type ComponentRef, type ReactNode, type RefObject, useState } from 'react';
import { ScrollView, StyleSheet, TextInput, View } from 'react-native';
import { keepsFocus } from '#/ui/page/keepsFocus';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';

const HEIGHT = 82;

export type FieldHandle = ComponentRef<typeof TextInput>;

type Props<Row> = {
  ref?: RefObject<FieldHandle | null>;
  /** Its place in the form, from 0. The box is the form's child, since Android scrolls nothing outside its parent. */
  place: number;
  label: string;
  text: string;
  rows: readonly Row[];
  nameOf: (row: Row) => ReactNode;
  emptyText: string;
  opensOnFocus?: boolean;
  onType: (text: string) => void;
  onPick: (row: Row) => void;
};

export function SuggestingField<Row extends { id: number }>({
  ref,
  label,
  rows,
  ...props
}: Props<Row>) {
  const [isOpen, setOpen] = useState(false);
  const type = (text: string) => {
    setOpen(true);
    props.onType(text);
  };
  const pick = (row: Row) => {
    setOpen(false);
    props.onPick(row);
  };

  return (
    <>
      <View style={styles.field}>
        <Text style={styles.label}>{label}</Text>
        <TextInput
          ref={ref}
          aria-label={label}
          value={props.text}
          onChangeText={type}
          onFocus={() => props.opensOnFocus && setOpen(true)}
          onBlur={() => setOpen(false)}
          placeholder="请输入选择"
          placeholderTextColor={colors.faint}
          returnKeyType="done"
          allowFontScaling={false}
          autoCorrect={false}
          style={styles.input}
        />
      </View>
      {isOpen && (
        <View {...keepsFocus} style={[styles.box, { top: (props.place + 1) * HEIGHT + 4 }]}>
          <ScrollView keyboardShouldPersistTaps="always" style={styles.rows}>
            {rows.map((row) => (
              <Touchable key={row.id} role="option" onPress={() => pick(row)}>
                <Text style={styles.row}>{props.nameOf(row)}</Text>
              </Touchable>
            ))}
            {rows.length === 0 && <Text style={[styles.row, styles.none]}>{props.emptyText}</Text>}
          </ScrollView>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  field: { height: HEIGHT, justifyContent: 'flex-end', gap: 8, marginHorizontal: 16 },
  label: { fontSize: 14, lineHeight: 20, fontWeight: '500', color: colors.title },
  input: {
    height: 44,
    paddingHorizontal: 12,
    borderRadius: radii.m,
    outlineStyle: 'solid',
    outlineWidth: 0,
    fontSize: 14,
    color: colors.title,
    backgroundColor: colors.page,
  },
  box: {
    position: 'absolute',
    zIndex: 1,
    left: 16,
    right: 16,
    boxShadow: '0 4px 16px #0000001F',
    borderRadius: radii.m,
    backgroundColor: colors.white,
  },
  rows: { maxHeight: 150 },
  row: {
    paddingHorizontal: 12,
    paddingVertical: 11,
    fontSize: 14,
    lineHeight: 20,
    color: colors.title,
  },
  none: { color: colors.faint },
});
