/*
 * Draws a labelled text input with a box of suggestions below it. Text and rows belong to the
 * parent, which hears of typing and picks through callbacks; the field itself only remembers
 * whether its box is open. Typing opens the box, a pick or the loss of focus closes it, and
 * `status` decides whether it holds rows, a waiting or empty text, or a single row for trying
 * again.
 */
import { type ComponentRef, type ReactNode, type RefObject, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LoadingStatus } from '#/ui/loading/LoadingView';
import { Suggestions } from '#/ui/search/Suggestions';
import { Text } from '#/ui/text/Text';
import { TextInput } from '#/ui/text/TextInput';
import { colors, radii } from '#/ui/theme';

/**
 * Both the height of a field and the step by which boxes are placed, so the fields above a box
 * must all have this height. For the second field, `place` 1, the box begins at (1 + 1) * 82 + 4 =
 * 168.
 */
const HEIGHT = 82;

export type FieldHandle = ComponentRef<typeof TextInput>;

type Props<Row> = {
  ref?: RefObject<FieldHandle | null>;
  /** Its place in the form, from 0. The box is the form's child, since Android scrolls nothing outside its parent. */
  place: number;
  label: string;
  text: string;
  rows: readonly Row[];
  /** Of the present question. Without one there is no box, unless it has rows. */
  status?: LoadingStatus;
  onRetry: () => void;
  nameOf: (row: Row) => ReactNode;
  /** For a question that found nothing. */
  emptyText: string;
  /**
   * Without it, focus alone shows nothing and the box waits for the first change of the text.
   */
  opensOnFocus?: boolean;
  onType: (text: string) => void;
  onPick: (row: Row) => void;
};

export function SuggestingField<Row extends { id: number }>({
  ref,
  label,
  rows,
  status,
  ...props
}: Props<Row>) {
  const [isOpen, setOpen] = useState(false);
  // Opens on each change, so typing on after a pick brings the suggestions back.
  const type = (text: string) => {
    setOpen(true);
    props.onType(text);
  };
  // Does not touch the text: the parent has to put the picked name into `text`.
  const pick = (row: Row) => {
    setOpen(false);
    props.onPick(row);
  };

  const found = rows.map((row) => ({
    key: row.id,
    name: props.nameOf(row),
    onPress: () => pick(row),
  }));
  // Replaces all rows after an error. Unlike a pick it does not close the box, so the new attempt
  // can show its progress in the same place.
  const retry = { key: 'retry', name: '加载失败，点击重试', onPress: props.onRetry };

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
          returnKeyType="done"
          autoCorrect={false}
          style={styles.input}
        />
      </View>
      {isOpen && (status || rows.length > 0) && (
        <Suggestions
          rows={status === 'error' ? [retry] : found}
          whenEmpty={status === 'loading' ? '正在加载...' : props.emptyText}
          maxHeight={150}
          style={[styles.box, { top: (props.place + 1) * HEIGHT + 4 }]}
        />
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
    fontSize: 14,
    color: colors.title,
    backgroundColor: colors.page,
  },
  box: { zIndex: 1, left: 16, right: 16 },
});
