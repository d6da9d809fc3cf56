import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { RedDot } from '#/ui/RedDot';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';

type Props = {
  names: readonly string[];
  current: number;
  onPress: (index: number) => void;
  hasDot?: (index: number) => boolean;
  /** Stands under the current tab's name. */
  bar: ReactNode;
  look: { row: StyleProp<ViewStyle>; name: TextStyle; current: TextStyle };
};

/** Tabs across a white row with round shoulders, which lies over the foot of a picture. */
export const BarTabs = ({ names, current, onPress, hasDot, bar, look }: Props) => (
  <View role="tablist" style={[styles.row, look.row]}>
    {names.map((name, index) => (
      <Touchable
        key={name}
        role="tab"
        aria-selected={index === current}
        onPress={() => onPress(index)}
        style={styles.tab}
      >
        <View>
          <Text numberOfLines={1} style={index === current ? look.current : look.name}>
            {name}
          </Text>
          {hasDot?.(index) && <RedDot size={6} label="有更新" style={styles.dot} />}
        </View>
        {index === current && bar}
      </Touchable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    borderTopLeftRadius: radii.l,
    borderTopRightRadius: radii.l,
    backgroundColor: colors.white,
  },
  tab: { flex: 1, justifyContent: 'center', alignItems: 'center' },
  dot: { top: -1, right: -7 },
});
