/*
 * Lays out a menu row from left to right: an optional node, the title with its description, a
 * value and an arrow. `AuthorizationItem` and `SettingMenuCell` are both built on it and adjust it
 * through `style`.
 */
import type { ReactNode } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { ChevronRight } from '#/ui/icons';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

type Props = {
  title: string;
  /** A quieter line below the title. */
  description?: string;
  left?: ReactNode;
  /** What the row says at its end, and whether an arrow follows. */
  right?: ReactNode;
  hasArrow?: boolean;
  arrowSize?: number;
  /** Without it the row can't be pressed. */
  onPress?: () => void;
  /**
   * Comes after the row's own style, so a caller can override it.
   */
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
};

/** A line of an account menu. */
export function LinkRow({
  title,
  description,
  left,
  right,
  hasArrow = true,
  arrowSize = 15,
  onPress,
  style,
  titleStyle,
}: Props) {
  // Shared by the pressable and the plain row. A string in `right` gets the quiet style and a
  // single line; any other node is drawn as it comes.
  const content = (
    <>
      {left}
      <View style={styles.texts}>
        <Text style={[styles.title, titleStyle]}>{title}</Text>
        {description && <Text style={styles.description}>{description}</Text>}
      </View>
      {typeof right === 'string' ? (
        <Text numberOfLines={1} style={styles.value}>
          {right}
        </Text>
      ) : (
        right
      )}
      {hasArrow && <ChevronRight size={arrowSize} color="#9AA0AC" style={styles.arrow} />}
    </>
  );

  // A row without a handler has no button role, so screen readers and role queries don't take it
  // for one.
  if (!onPress) return <View style={[styles.row, style]}>{content}</View>;
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.row, style, pressed && styles.pressed]}
    >
      {content}
    </Pressable>
  );
}

/**
 * The texts shrink and the value doesn't: a long title wraps while the value keeps its width.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', backgroundColor: colors.white },
  pressed: { opacity: 0.7 },
  texts: { flexGrow: 1, flexShrink: 1, marginRight: 12 },
  title: { fontSize: 15, lineHeight: 21, color: colors.title },
  description: { marginTop: 3, fontSize: 12, lineHeight: 17, color: colors.faint },
  value: { flexShrink: 0, fontSize: 14, lineHeight: 20, color: colors.faint },
  arrow: { marginLeft: 4 },
});
