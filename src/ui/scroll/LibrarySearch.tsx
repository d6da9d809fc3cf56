/*
 * Fills a search box whose frame, height and padding come from the parent. The given props choose
 * the form: a button that shows the text and opens something else, or a controlled field whose
 * typing goes out through `onChange` and comes back as `value`. The field's parts are returned in
 * a fragment, so the parent's row lays them out.
 */
import { StyleSheet } from 'react-native';
import { adaptW } from '#/core/device/layout';
import { IS_IOS } from '#/core/device/platform';
import { CircleX, Search } from '../icons';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { TextInput } from '../text/TextInput';
import { colors } from '../theme';

export type LibrarySearchProps = { value: string; placeholder: string } & (
  | { onChange: (text: string) => void; onSubmit: () => void }
  /** The search is a page of its own. */
  | { onPress: () => void }
);

/** What stands in a library's search box: a field, or a button that looks like one. */
export function LibrarySearch(props: LibrarySearchProps) {
  const { value, placeholder } = props;
  // The key's presence counts, not its value: an `onPress` that is present but undefined still
  // makes a button.
  if ('onPress' in props) {
    return (
      <Touchable aria-label={placeholder} onPress={props.onPress} style={styles.button}>
        <Search size={adaptW(18)} color={colors.faint} />
        <Text numberOfLines={1} style={[styles.text, !value && styles.placeholder]}>
          {value || placeholder}
        </Text>
        <Text style={styles.word}>搜索</Text>
      </Touchable>
    );
  }
  // An empty `value` brings up the drawn placeholder on iOS, any other brings up the clear button.
  // That button empties the text through `onChange`, so the owner hears of it as of typing.
  return (
    <>
      <Search size={adaptW(18)} color={colors.faint} />
      <TextInput
        value={value}
        aria-label={placeholder}
        // The system's own would stand lower than the text on iOS.
        placeholder={IS_IOS ? undefined : placeholder}
        placeholderTextColor="#64748B"
        returnKeyType="search"
        enterKeyHint="search"
        clearButtonMode="never"
        onChangeText={props.onChange}
        onSubmitEditing={props.onSubmit}
        style={[styles.text, styles.input]}
      />
      {IS_IOS && !value && (
        <Text numberOfLines={1} style={[styles.text, styles.placeholder, styles.over]}>
          {placeholder}
        </Text>
      )}
      {value !== '' && (
        <Touchable aria-label="清空" hitSlop={8} onPress={() => props.onChange('')}>
          <CircleX size={adaptW(16)} color={colors.white} fill="#BFBFBF" />
        </Touchable>
      )}
    </>
  );
}

/**
 * Equal to the gap of the search box in `LibraryHeader`, on which the place of `over` depends.
 */
const GAP = adaptW(7);

/**
 * `over` has to begin where the field's text does: before scaling, 13 of the box's padding, 18 of
 * the icon and 7 of gap make 38. It ignores touches, so a tap on it reaches the field.
 */
const styles = StyleSheet.create({
  button: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: GAP },
  text: { flex: 1, minWidth: 0, fontSize: adaptW(14), color: colors.title },
  input: {
    height: '100%',
    padding: 0,
  },
  placeholder: { color: '#64748B' },
  over: {
    position: 'absolute',
    left: adaptW(13 + 18) + GAP,
    right: adaptW(13),
    pointerEvents: 'none',
  },
  word: { fontSize: adaptW(14), color: colors.deepBlue },
});
