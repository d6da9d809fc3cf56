/*
 * Builds one set of tabs and puts it either into a row of fixed width or into one that scrolls
 * sideways. It holds no state: a tap only reports the tab's id, and the mark moves once the owner
 * passes a new `selected`.
 */
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { PD_20 } from '#/core/device/layout';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors } from '../theme';

type Id = number | string;

type Props = {
  /**
   * Ids must differ as text too, since they serve as keys and are compared as strings.
   */
  tabsList?: readonly { id: Id; name: string }[];
  /** A number and the same number as text are the same tab. */
  selected?: Id;
  onPress: (id: Id) => void;
  /** 0: a row that scrolls; any other: one that spreads over the width. */
  type?: number;
  /** Between the tabs of a row that scrolls. */
  gap?: number;
  style?: TextStyle;
  /**
   * Reaches the spread row alone; the scrolling one ignores it.
   */
  viewStyle?: StyleProp<ViewStyle>;
};

/** Text tabs. Which one is chosen is the owner's to say. */
export function TabStrip({
  tabsList = [],
  selected,
  onPress,
  type = 0,
  gap = 10,
  style,
  viewStyle,
}: Props) {
  const isFixed = type !== 0;
  // A colour in `style` counts only in the spread row, and only for tabs that aren't chosen. The
  // scrolling row always takes the faint one.
  const quiet = (isFixed && style?.color) || colors.faint;
  const tabs = tabsList.map(({ id, name }) => {
    // With `selected` left out this compares with the text `undefined`, so ordinary ids leave
    // every tab unmarked.
    const isSelected = String(id) === String(selected);
    return (
      <Touchable
        key={id}
        role="tab"
        aria-selected={isSelected}
        onPress={() => onPress(id)}
        style={[styles.tab, !isFixed && { marginRight: gap }]}
      >
        <Text
          numberOfLines={1}
          style={[styles.name, style, isSelected ? styles.selected : { color: quiet }]}
        >
          {name}
        </Text>
        {isSelected && <View style={styles.bar} />}
      </Touchable>
    );
  });

  if (isFixed) {
    return (
      <View role="tablist" style={[styles.fixed, viewStyle]}>
        {tabs}
      </View>
    );
  }
  return (
    <ScrollView
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={styles.scroller}
    >
      {tabs}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  fixed: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'flex-start',
    marginHorizontal: PD_20,
    paddingBottom: 5,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  scroller: { flexGrow: 0, marginHorizontal: 20 },
  tab: { alignItems: 'center' },
  name: { paddingBottom: 4, fontSize: 14, lineHeight: 20, fontWeight: '400' },
  selected: { fontWeight: '500', color: colors.link },
  bar: { width: 10, height: 2, backgroundColor: colors.link },
});
