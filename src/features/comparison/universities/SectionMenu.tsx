/*
 * Draws the sections as a row of tabs and marks the active one. It holds no state: the parent
 * supplies the active id and learns of taps through `onPress`.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { Section } from './sections';
import { MENU_HEIGHT } from './sides';

type Props = { menu: readonly Section[]; activeId: number; onPress?: (section: Section) => void };

/**
 * Without `onPress`, as in the report, the tabs are disabled but keep their highlight.
 */
export const SectionMenu = ({ menu, activeId, onPress }: Props) => (
  <View role="tablist" style={styles.menu}>
    {menu.map((section) => {
      const isActive = section.id === activeId;
      return (
        <Touchable
          key={section.id}
          role="tab"
          aria-selected={isActive}
          disabled={!onPress}
          onPress={() => onPress?.(section)}
          style={[styles.item, isActive && styles.active]}
        >
          <Text style={[styles.name, isActive && styles.activeName]}>{section.name}</Text>
        </Touchable>
      );
    })}
  </View>
);

/**
 * `flexGrow` shares out the spare width, so the tabs fill the row however many sections there are,
 * and longer names stay wider.
 */
const styles = StyleSheet.create({
  menu: { height: MENU_HEIGHT, flexDirection: 'row', padding: 14, backgroundColor: colors.white },
  item: { flexGrow: 1, justifyContent: 'center', alignItems: 'center', borderRadius: radii.pill },
  active: { backgroundColor: colors.brandSoft },
  name: { fontSize: 13, lineHeight: 18, color: colors.text },
  activeName: { fontWeight: '500', color: colors.brand },
});
