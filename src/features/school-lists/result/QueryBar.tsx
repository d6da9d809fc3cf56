/*
 * A white bar of fixed height that repeats one query in two lines, the college with its score
 * above the names of the directions, next to a button that opens the `list` route with the same
 * values. It keeps no state: what it draws and what it hands on both come from the `query` prop.
 * `target` is split off from the other fields because it is a list that has to be joined, by names
 * for display and by ids for the route.
 */
import { StyleSheet, View } from 'react-native';
import { PD_14 } from '#/core/device/layout';
import { addressTo } from '#/navigation/addressTo';
import type { ListQuery } from '#/navigation/listResult';
import { newRouteTo } from '#/navigation/newRouteTo';
import { SquarePen } from '#/ui/icons';
import { ShadowTop } from '#/ui/page/ShadowTop';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { joined } from '../listQuery';

/**
 * The `bar` style takes its height from here, so a layout that counts with this number stays in
 * step with the bar.
 */
export const QUERY_BAR_HEIGHT = 62;

/** Repeats what was asked, and leads to the form with it. */
export function QueryBar({ query: { target, ...student } }: { query: ListQuery }) {
  // The route carries the directions as one string of ids: 101 and 201 go out as `ids` "101,201".
  // Their names and parents stay behind.
  const edit = () => newRouteTo(addressTo('list', { ...student, ids: joined(target, 'id') }));
  return (
    <View style={styles.bar}>
      <ShadowTop />
      <View style={styles.lines}>
        <View style={styles.line}>
          <SizedPicture source="assets/list_result_school.png" width={14} />
          <Text numberOfLines={1} style={[styles.student, styles.givesWay]}>
            {student.college_name}
          </Text>
          <View style={styles.rule} />
          <Text style={[styles.student, styles.whole]}>{`${student.score}分`}</Text>
        </View>
        <View style={styles.line}>
          <SizedPicture source="assets/list_result_direction.png" width={14} />
          <Text numberOfLines={1} style={[styles.directions, styles.givesWay]}>
            {joined(target, 'name', '/')}
          </Text>
        </View>
      </View>
      <Touchable activeOpacity={0.8} onPress={edit} style={[styles.line, styles.button]}>
        <SquarePen size={14} color={colors.white} />
        <Text style={styles.label}>修改信息</Text>
      </Touchable>
    </View>
  );
}

/**
 * `givesWay` and `whole` work as a pair: a long college name shrinks and is cut to one line, while
 * the score beside it keeps its full width.
 */
const styles = StyleSheet.create({
  bar: {
    height: QUERY_BAR_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: PD_14,
    backgroundColor: colors.white,
  },
  lines: { flex: 1, gap: 3 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  givesWay: { flexShrink: 1 },
  whole: { flexShrink: 0 },
  student: { fontSize: 14, lineHeight: 20, fontWeight: '500', color: colors.title },
  rule: { width: 1, height: 10, backgroundColor: '#C9CED6' },
  directions: { fontSize: 12, lineHeight: 17, color: colors.faint },
  button: {
    height: 38,
    paddingHorizontal: 16,
    borderRadius: radii.m,
    backgroundColor: colors.brand,
  },
  label: { fontSize: 14, color: colors.white },
});
