/*
 * Draws the message categories as a row of tabs that scrolls sideways and keeps the chosen one in
 * view. The choice belongs to the parent: a tap only reports the category, and the row moves once
 * the new `selected` comes back. One offset, derived from the chosen place, is used both when the
 * choice changes and when the content gets its size.
 */
import { type ComponentRef, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { WIDTH } from '#/core/device/layout';
import { isSet } from '#/core/values/isSet';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { RedDot } from '#/ui/RedDot';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import type { MsgCategory } from './records';

/**
 * Three tabs fill the screen's width. The 3 in the offset below is the same number, so change both
 * together.
 */
const TAB = WIDTH / 3;

type Props = {
  categories: MsgCategory[];
  selected: number;
  onPress: (category: MsgCategory) => void;
};

export function CategoryTabs({ categories, selected, onPress }: Props) {
  const row = useRef<ComponentRef<typeof ScrollView>>(null);
  // `type` is converted before comparing because `selected` is a number. Without a match the index
  // is -1: no tab is selected and the offset becomes 0.
  const index = categories.findIndex(({ type }) => Number(type) === selected);
  // In the middle, the chosen tab shows that there are further ones.
  const x = Math.max(0, Math.min(index - 1, categories.length - 3)) * TAB;
  // With six tabs, place 3 gives an offset of two tabs and so stands in the middle, while place 5
  // is held at three tabs, which shows the last three. Places 0 and 1 both give 0, so moving
  // between them doesn't scroll. With fewer than three tabs the offset stays 0.
  useEffect(() => row.current?.scrollTo({ x }), [x]);

  return (
    <ScrollView
      ref={row}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      // The row is mounted anew after each category's first load.
      onContentSizeChange={() => row.current?.scrollTo({ x, animated: false })}
      style={styles.row}
    >
      {categories.map((category, place) => {
        const isSelected = place === index;
        // The dot for unread messages is held back on the selected tab. The line under the name is
        // laid out on every tab and only coloured on the selected one, so the height doesn't
        // change with the choice.
        return (
          <Touchable
            key={category.type}
            role="tab"
            aria-selected={isSelected}
            onPress={() => onPress(category)}
            style={styles.tab}
          >
            <View>
              <CacheImage source={{ uri: category.icon }} style={styles.icon} />
              {isSet(category.read_point) && !isSelected && <RedDot label="有未读消息" />}
            </View>
            <Text numberOfLines={1} style={[styles.name, isSelected && styles.selected]}>
              {category.name}
            </Text>
            <View style={[styles.line, isSelected && styles.underline]} />
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

/**
 * A `ScrollView` grows and shrinks by default; both are switched off so that the row keeps the
 * height of its tabs.
 */
const styles = StyleSheet.create({
  row: { flexGrow: 0, flexShrink: 0 },
  tab: { width: TAB, alignItems: 'center', gap: 6, paddingTop: 12 },
  icon: { width: 40, height: 40 },
  name: { fontSize: 14, lineHeight: 20, color: colors.text },
  selected: { fontWeight: '700', color: colors.title },
  line: { width: 24, height: 3, borderRadius: 1.5 },
  underline: { backgroundColor: colors.brand },
});
