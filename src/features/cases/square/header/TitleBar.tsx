/*
 * Draws the bar at the top of the square, with the title on the left and a search pill on the
 * right. The pill is no text field: a tap posts a click record through the `post` handed in and
 * then opens the search route. The top margin keeps the bar clear of the status bar, so whatever
 * lies around it must not add that room again.
 */
import { StyleSheet, View } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import { adaptW, HEIGHT_NAVBAR, HEIGHT_STATUSBAR } from '#/core/device/layout';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { PostRecord } from '#/ui/detail/PostRecord';
import { Search } from '#/ui/icons';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { art } from '../art';

export function TitleBar({ post }: { post: PostRecord }) {
  const search = () => {
    post({ button_id: ClickTypes.Search, module_name: '案例广场' });
    newRouteTo('searchv2');
  };
  return (
    <View style={styles.bar}>
      <View>
        <SizedPicture
          source={art('title_line')}
          width={adaptW(74)}
          height={adaptW(7.5)}
          style={styles.line}
        />
        <Text role="heading" style={styles.title}>
          案例广场
        </Text>
      </View>
      <Touchable onPress={search} style={styles.search}>
        <Search size={14} color={colors.faint} />
        <Text style={styles.hint}>搜一搜</Text>
      </Touchable>
    </View>
  );
}

/**
 * The line picture is out of the flow and comes before the title, so the text alone sizes their
 * common box and is painted over the line.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    height: HEIGHT_NAVBAR,
    marginTop: HEIGHT_STATUSBAR,
    paddingHorizontal: 15,
  },
  line: { position: 'absolute', bottom: 0, left: 3 },
  title: { fontSize: 20, lineHeight: 28, fontWeight: '600', color: colors.title },
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    height: 30,
    paddingHorizontal: 14,
    borderRadius: radii.pill,
    backgroundColor: colors.white,
  },
  hint: { fontSize: 13, lineHeight: 18, color: colors.faint },
});
