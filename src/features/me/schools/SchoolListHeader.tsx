/*
 * Draws the list's title and, once there are schools, the buttons for managing the list and for
 * comparing programmes. The managed mode lives in `useFollowedSchools` and not here, so several
 * headers given the same list stay in step, and the same flag brings out the remove buttons on the
 * school cards.
 */
import { StyleSheet, View } from 'react-native';
import { adaptW } from '#/core/device/layout';
import { stores } from '#/core/state/stores';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import { ChevronRight } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { cardStyles } from '../cardStyles';
import type { FollowedSchools } from './useFollowedSchools';

/** Stands in the card, and once more at the top of the screen while the card passes under it. */
export function SchoolListHeader({ schools, isManaged, toggleManaged }: FollowedSchools) {
  // `init` comes first, so that it has been called by the time the opened page renders.
  const onProjectCompare = () => {
    stores.pkStore.init();
    newRouteTo(addressTo('selectmajor', { tab: 1 }));
  };
  // While the list is empty or still loading, `schools` has no entries and the title stands alone.
  return (
    <View style={cardStyles.header}>
      <Text style={cardStyles.title}>我的选校清单</Text>
      {schools.length > 0 && (
        <View style={styles.buttons}>
          <Touchable
            hitSlop={8}
            onPress={toggleManaged}
            style={[styles.button, isManaged && styles.on]}
          >
            <Text style={[styles.label, isManaged && styles.labelOn]}>
              {isManaged ? '完成' : '管理'}
            </Text>
          </Touchable>
          <Touchable hitSlop={8} onPress={onProjectCompare} style={styles.button}>
            <Text style={styles.label}>项目对比</Text>
            <ChevronRight size={13} color={colors.brand} />
          </Touchable>
        </View>
      )}
    </View>
  );
}

/**
 * In a style array the later entry wins: `on` fills the pill with its border colour, and `labelOn`
 * must turn the text white to keep it readable on that fill.
 */
const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 8 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 26,
    paddingHorizontal: adaptW(10),
    borderWidth: 1,
    borderColor: colors.brand,
    borderRadius: radii.pill,
  },
  on: { backgroundColor: colors.brand },
  label: { fontSize: 12, lineHeight: 17, color: colors.brand },
  labelOn: { color: colors.white },
});
