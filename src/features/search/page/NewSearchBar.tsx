/*
 * Draws the search header: a back button, the input with its clear button, and a search button. It
 * keeps no text of its own. What is typed or cleared goes out through onChange and comes back as
 * value, and the keyboard's search key and the button both end in searchPress.
 */
import type { ComponentRef, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { HEIGHT_HEADER, HEIGHT_STATUSBAR } from '#/core/device/layout';
import { FocusAwareStatusBar } from '#/ui/header/FocusAwareStatusBar';
import { ChevronLeft, CircleX, Search } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { TextInput } from '#/ui/text/TextInput';
import { colors, radii } from '#/ui/theme';

type Props = {
  /**
   * The parent must feed back what onChange reports, or the field keeps showing the old text. Left
   * out, it counts as empty and the clear button is hidden.
   */
  value?: string;
  placeholder?: string;
  onChange?: (text: string) => void;
  /** The keyboard's search key, or the button. */
  searchPress?: () => void;
  /**
   * Called without the press event, so a handler with optional parameters doesn't receive it by
   * mistake.
   */
  leftClick: () => void;
  /**
   * This and the two focus callbacks are gathered in the rest object and spread onto the
   * TextInput. A prop added here without being destructured would land there too.
   */
  autoFocus?: boolean;
  onFocus?: () => void;
  onBlur?: () => void;
  /**
   * Hides the button alone; the keyboard's search key goes on working.
   */
  isShowSearch?: boolean;
  /**
   * Reaches the TextInput itself, so a parent can focus or blur it.
   */
  inputRef?: Ref<ComponentRef<typeof TextInput>>;
};

/** The header of the global search's screens, with the room for the system's bar. */
export function NewSearchBar({
  value = '',
  placeholder = '搜索',
  onChange,
  searchPress,
  leftClick,
  isShowSearch = true,
  inputRef,
  ...focus
}: Props) {
  return (
    <View style={styles.row}>
      <FocusAwareStatusBar barStyle="dark-content" />
      <Touchable aria-label="返回" hitSlop={10} onPress={() => leftClick()}>
        <ChevronLeft size={25} color={colors.title} />
      </Touchable>
      <View style={styles.field}>
        <Search size={17} color={colors.faint} style={styles.glass} />
        <TextInput
          {...focus}
          ref={inputRef}
          aria-label="搜索词"
          value={value}
          onChangeText={onChange}
          placeholder={placeholder}
          returnKeyType="search"
          enterKeyHint="search"
          onSubmitEditing={() => searchPress?.()}
          autoCapitalize="none"
          style={styles.input}
        />
        {value !== '' && (
          <Touchable
            aria-label="清空"
            hitSlop={8}
            onPress={() => onChange?.('')}
            style={styles.clear}
          >
            <CircleX size={16} color={colors.white} fill="#BFBFBF" />
          </Touchable>
        )}
        {isShowSearch && (
          <Touchable onPress={() => searchPress?.()} style={styles.button}>
            <Text style={styles.word}>搜索</Text>
          </Touchable>
        )}
      </View>
    </View>
  );
}

/**
 * In React Native padding counts within the height, so the row's content gets HEIGHT_HEADER less
 * HEIGHT_STATUSBAR. In the field, the border leaves 28 of the 30, and the button of 24 has 2 free
 * above and below, the same as its right margin.
 */
const styles = StyleSheet.create({
  row: {
    height: HEIGHT_HEADER,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingTop: HEIGHT_STATUSBAR,
    paddingLeft: 10,
    paddingRight: 14,
    backgroundColor: colors.white,
  },
  field: {
    flex: 1,
    height: 30,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: colors.brand,
    borderRadius: radii.pill,
    backgroundColor: colors.page,
  },
  glass: { marginLeft: 10, marginRight: 6 },
  input: {
    flex: 1,
    minWidth: 0,
    height: 30,
    padding: 0,
    fontSize: 14,
    color: colors.title,
  },
  clear: { marginHorizontal: 8 },
  button: {
    width: 50,
    height: 24,
    justifyContent: 'center',
    alignItems: 'center',
    marginRight: 2,
    borderRadius: radii.pill,
    backgroundColor: colors.brand,
  },
  word: { fontSize: 14, lineHeight: 20, fontWeight: '500', color: colors.white },
});
