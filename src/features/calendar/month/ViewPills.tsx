/*
 * Switches between the public and the personal calendar with two pills. The lit pill follows `tab`
 * alone, so a press changes nothing here until the caller passes a new value. That matters when
 * `nextQuery` keeps the old query for a user who is not logged in: the public pill stays lit.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { CalendarKind } from '../records';

/**
 * `followedList` has no pill; with that kind as `tab`, neither would be lit.
 */
const VIEWS = [
  { kind: CalendarKind.public, name: '公共日历' },
  { kind: CalendarKind.own, name: '我的日历' },
];

export const ViewPills = ({ tab, onPress }: { tab: number; onPress: (tab: number) => void }) => (
  <View role="tablist" style={styles.row}>
    {VIEWS.map(({ kind, name }) => (
      <Touchable
        key={kind}
        role="tab"
        aria-selected={kind === tab}
        onPress={() => onPress(kind)}
        style={[styles.pill, kind === tab && styles.current]}
      >
        <Text style={[styles.name, kind === tab && styles.currentName]}>{name}</Text>
      </Touchable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 14, marginTop: 4 },
  pill: {
    paddingHorizontal: 22,
    paddingVertical: 5,
    borderWidth: 1,
    borderColor: colors.brand,
    borderRadius: radii.pill,
  },
  current: { backgroundColor: colors.brand },
  name: { fontSize: 14, lineHeight: 20, fontWeight: '500', color: colors.brand },
  currentName: { color: colors.white },
});
