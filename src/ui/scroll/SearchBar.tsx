/*
 * Lays out a back button, a text field and a text button in one row, and keeps no state of its
 * own. The text, the visibility of the clear button and every action belong to the screen, which
 * gets them through optional callbacks. The keyboard's search key calls `searchPress`, and so does
 * the button at the right unless `onCancel` takes its place.
 */
import { StyleSheet, View } from 'react-native';
import { HEIGHT_NAVBAR, HEIGHT_STATUSBAR } from '#/core/device/layout';
import { IS_IOS } from '#/core/device/platform';
import { ChevronLeft, CircleX, Search } from '../icons';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { TextInput } from '../text/TextInput';
import { colors } from '../theme';

type Props = {
  /**
   * The field shows what is given here, so the screen has to store what `onChange` reports.
   */
  value?: string;
  onChange?: (text: string) => void;
  placeholder?: string;
  autoFocus?: boolean;
  onFocus?: () => void;
  onBlur?: () => void;
  /** The keyboard's search key, or the button. The screen decides what an empty text does. */
  searchPress?: () => void;
  /**
   * Not derived from `value`: the screen decides when there is something to clear.
   */
  clearVisible?: boolean;
  /**
   * Has to empty the text itself, as the clear button doesn't call `onChange`.
   */
  clear?: () => void;
  leftClick?: () => void;
  /** For lists that follow the text by themselves: the button reads 取消 and does this. */
  onCancel?: () => void;
};

/** The header of keyword pages. On Android its screen keeps the room for the system's bar. */
export function SearchBar({
  value,
  onChange,
  placeholder,
  autoFocus,
  onFocus,
  onBlur,
  searchPress,
  clearVisible,
  clear,
  leftClick,
  onCancel,
}: Props) {
  // `onCancel` changes both the word and the action of the right button, while the keyboard's key
  // keeps calling `searchPress`.
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <Touchable aria-label="返回" onPress={leftClick} style={styles.back}>
          <ChevronLeft size={25} color={colors.title} />
        </Touchable>
        <View style={styles.field}>
          <Search size={18} color={colors.faint} style={styles.glass} />
          <TextInput
            value={value}
            onChangeText={onChange}
            placeholder={placeholder}
            placeholderTextColor="#8c8c8c"
            autoFocus={autoFocus}
            onFocus={onFocus}
            onBlur={onBlur}
            returnKeyType="search"
            enterKeyHint="search"
            onSubmitEditing={searchPress}
            style={styles.input}
          />
          {clearVisible && (
            <Touchable aria-label="清空" hitSlop={10} onPress={clear} style={styles.clear}>
              <CircleX size={18} color={colors.white} fill="#BFBFBF" />
            </Touchable>
          )}
        </View>
        <Touchable onPress={onCancel ?? searchPress} style={styles.search}>
          <Text style={styles.searchText}>{onCancel ? '取消' : '搜索'}</Text>
        </Touchable>
      </View>
    </View>
  );
}

/**
 * The input's side padding of 35 keeps the text off the icons that lie over it: the glass ends at
 * 10 + 18 = 28 from the left, and the clear button takes 9 + 18 = 27 from the right. The radius of
 * 15 is half the field's height, which makes its ends round.
 */
const styles = StyleSheet.create({
  header: {
    zIndex: 999,
    paddingTop: IS_IOS ? HEIGHT_STATUSBAR : 0,
    backgroundColor: colors.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', height: HEIGHT_NAVBAR },
  back: { width: 44, height: 44, justifyContent: 'center', alignItems: 'center' },
  field: {
    flex: 1,
    height: 30,
    justifyContent: 'center',
    borderRadius: 15,
    backgroundColor: 'rgba(247,247,247,0.7)',
  },
  glass: { position: 'absolute', left: 10 },
  input: {
    height: 30,
    paddingVertical: 0,
    paddingHorizontal: 35,
    fontSize: 14,
    color: colors.title,
  },
  clear: { position: 'absolute', right: 9 },
  search: { height: 44, paddingHorizontal: 14, justifyContent: 'center' },
  searchText: { fontSize: 16, color: colors.link },
});
