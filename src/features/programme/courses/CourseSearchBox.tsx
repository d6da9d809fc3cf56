/*
 * A search field whose width and sideways shift follow the list's scroll offset. The parent owns
 * the text and hears of typing, focus and submitting; the field itself remembers just whether it
 * has focus. From that, the text and the platform it decides whether a plain text is laid over the
 * input to stand in for what the input would show.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { adaptW } from '#/core/device/layout';
import { IS_IOS } from '#/core/device/platform';
import { CircleX, Search } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { TextInput } from '#/ui/text/TextInput';
import { colors, radii } from '#/ui/theme';
import { SEARCH_HEIGHT, searchBoxAt } from './pinGeometry';

type Props = {
  value: string;
  onChange: (text: string) => void;
  onFocus: () => void;
  onSearch: (text: string) => void;
  /**
   * A shared value, so scrolling moves the box without rendering the component. `pin` is the
   * offset at which the controls stop.
   */
  scrollY: SharedValue<number>;
  pin: number;
};

const PLACEHOLDER = '请输入想要搜索的课程';

export function CourseSearchBox({ value, onChange, onFocus, onSearch, scrollY, pin }: Props) {
  // Decides who shows the text. With "math" typed, the cover shows it until the input has focus
  // and the input's own text is transparent meanwhile. With no text, the cover shows the
  // placeholder on iOS, focused or not, and elsewhere the input shows its own.
  const [isFocused, setFocused] = useState(false);
  // Width and shift come from one call for the same offset, so the box narrows and moves in step.
  const place = useAnimatedStyle(() => {
    const { width, shift } = searchBoxAt(scrollY.get(), pin);
    return { width, transform: [{ translateX: shift }] };
  });
  // An input at rest shows the start of a long text, and an iPhone's placeholder jumps as the box narrows.
  const isCovered = value ? !isFocused : IS_IOS;

  // The cover lets touches through to the input and is hidden from screen readers, as the input
  // already has a label. Its `head` ellipsis cuts the start of a long text, so the end stays in
  // view.
  return (
    <Animated.View style={[styles.box, place]}>
      <Search size={16} color={colors.faint} />
      <View style={styles.field}>
        <TextInput
          value={value}
          onChangeText={onChange}
          onFocus={() => {
            // The cover comes off typed text here, and the parent is then free to scroll.
            setFocused(true);
            onFocus();
          }}
          onBlur={() => setFocused(false)}
          onSubmitEditing={() => onSearch(value.trim())}
          placeholder={IS_IOS ? undefined : PLACEHOLDER}
          aria-label={PLACEHOLDER}
          enterKeyHint="search"
          style={[styles.text, styles.input, isCovered && value !== '' && styles.hidden]}
        />
        {isCovered && (
          <View aria-hidden style={styles.cover}>
            <Text
              numberOfLines={1}
              ellipsizeMode="head"
              style={[styles.text, !value && styles.faint]}
            >
              {value || PLACEHOLDER}
            </Text>
          </View>
        )}
      </View>
      {value !== '' && (
        <Touchable
          aria-label="清除"
          hitSlop={8}
          onPress={() => {
            // Clearing goes through `onChange` like typing, so whatever the parent does on a
            // change happens here too.
            Keyboard.dismiss();
            onChange('');
          }}
        >
          <CircleX size={adaptW(16)} color={colors.faint} />
        </Touchable>
      )}
    </Animated.View>
  );
}

/**
 * The input has no padding and shares the `text` style with the cover, so their letters keep the
 * same size and left edge.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: SEARCH_HEIGHT,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: radii.pill,
    backgroundColor: colors.white,
  },
  field: { flex: 1, alignSelf: 'stretch' },
  text: { fontSize: 14, color: colors.title },
  input: { flex: 1, minWidth: 0, padding: 0 },
  hidden: { color: 'transparent' },
  faint: { color: colors.faint },
  cover: { position: 'absolute', inset: 0, justifyContent: 'center', pointerEvents: 'none' },
});
