/*
 * Draws a large card for a single matched school: names and rank on a background picture, a campus
 * photo, a menu of page sections and the consultant. A tap on the card opens the school's page,
 * while a tap on a menu entry opens it at that section through actions. Parts whose data is
 * missing are left out, and without a school there is no card.
 */
import { StyleSheet, View } from 'react-native';
import { isAmerican } from '#/api/regions';
import { PlaceLine } from '#/cards/schools/PlaceLine';
import { TouchableCard } from '#/cards/TouchableCard';
import { contentUrl } from '#/core/addresses/contentUrl';
import { PD_14, WIDTH } from '#/core/device/layout';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { ExactSchool } from '../store/searchAll';
import { ConsultantStrip } from './ConsultantStrip';
import type { ResultActions } from './useResultActions';

/** The sections of a university's page, by its parameter `anchor`. */
const univButton: Partial<Record<number, string>> = {
  1: '学校简介',
  2: '专业列表',
  3: '择校理由',
  4: '录取报告',
  5: '视频讲座',
  6: '留学资讯',
  7: '成功案例',
};

/**
 * Picture names are built from fixed words or a section's id, so menu entry 3 loads menu-3.png. A
 * new section in univButton needs its own picture under that name.
 */
const picture = (name: string) => ({ uri: contentUrl(`orv-app/search/${name}.png`) });

/** The one school whose full name was searched for. */
export function ExactSchoolCard({
  univ_info: school,
  menu_list,
  booth_adviser,
  actions,
}: ExactSchool & { actions: ResultActions }) {
  // The other fields may come without a school, so nothing below may read school before this
  // check.
  if (!school) return null;
  // The badge checks rank against null and undefined and not for truth, so a rank of 0 would still
  // be drawn. The logo and the photo are checked for truth, so an empty address leaves them out.
  const { univ_id, univ_logo, univ_pic, rank } = school;
  // Ids without a title here are dropped, and the rest keep the server's order: [2, 9, 5] becomes
  // [2, 5]. Separators go by the place after this filter and not by id: places 1 and 2 get a line
  // on their left, while place 3 starts a new row and gets none.
  const menu = (menu_list ?? []).filter((id) => univButton[id]);
  return (
    <TouchableCard onPress={() => actions.openRow('univ', univ_id)} style={styles.card}>
      <View style={styles.head}>
        <CacheImage
          source={picture('school-ground')}
          resizeMode="stretch"
          style={StyleSheet.absoluteFill}
        />
        {Boolean(univ_logo) && (
          <CacheImage source={{ uri: univ_logo }} resizeMode="contain" style={styles.logo} />
        )}
        <View style={styles.names}>
          <Text style={styles.name}>{school.univ_name}</Text>
          <Text numberOfLines={1} style={styles.ename}>
            {school.univ_ename}
          </Text>
          <PlaceLine
            flag={school.flag}
            country_name={school.country_name}
            city={school.city_name}
          />
        </View>
        {rank !== null && rank !== undefined && (
          <View style={styles.badge}>
            <CacheImage source={picture('rank-badge')} style={StyleSheet.absoluteFill} />
            <Text style={styles.rank}>{rank}</Text>
            <Text style={styles.ranking}>
              {isAmerican(school.country_id) ? 'U.S.news' : 'QS排名'}
            </Text>
          </View>
        )}
      </View>
      {Boolean(univ_pic) && (
        <CacheImage source={{ uri: univ_pic }} resizeMode="cover" style={styles.campus} />
      )}
      <View style={styles.menu}>
        {menu.map((id, place) => (
          <Touchable
            key={id}
            onPress={() => actions.openSchoolAt(univ_id, id)}
            style={styles.entry}
          >
            {place % 3 > 0 && <View style={styles.separator} />}
            <CacheImage source={picture(`menu-${id}`)} style={styles.icon} />
            <Text style={styles.label}>{univButton[id]}</Text>
          </Touchable>
        ))}
      </View>
      {booth_adviser && (
        <View style={styles.strip}>
          <ConsultantStrip adviser={booth_adviser} actions={actions} />
        </View>
      )}
    </TouchableCard>
  );
}

/**
 * The card clips its content so that the photo and the strip follow the rounded corners. An entry
 * takes a third of the card, rounded down so that three fit in a row: with WIDTH 375 and PD_14 14,
 * (375 - 28) / 3 = 115.67 becomes 115, and three take 345 of 347 points. Rounding up would push
 * the third to the next row.
 */
const styles = StyleSheet.create({
  card: {
    margin: PD_14,
    marginTop: 9,
    borderRadius: radii.m,
    overflow: 'hidden',
    backgroundColor: colors.white,
    boxShadow: '0 2px 10px rgba(38,62,110,0.1)',
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 12 },
  logo: { width: 55, height: 55, borderRadius: radii.s, backgroundColor: colors.white },
  names: { flex: 1, gap: 1 },
  name: { fontSize: 16, lineHeight: 22, fontWeight: '500', color: colors.title },
  ename: { fontSize: 12, lineHeight: 17, color: colors.faint },
  badge: { width: 58, height: 58, justifyContent: 'center', alignItems: 'center' },
  rank: { fontSize: 18, lineHeight: 22, fontWeight: '700', color: '#D67F00' },
  ranking: { fontSize: 9, lineHeight: 12, color: '#A86400' },
  campus: { width: '100%', height: 150 },
  menu: { flexDirection: 'row', flexWrap: 'wrap' },
  entry: {
    width: Math.floor((WIDTH - 2 * PD_14) / 3),
    height: 41,
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    gap: 5,
  },
  separator: { position: 'absolute', left: 0, width: 1, height: 14, backgroundColor: colors.line },
  icon: { width: 16, height: 16 },
  label: { fontSize: 13, lineHeight: 18, color: colors.title },
  strip: { paddingHorizontal: 12, backgroundColor: colors.page },
});
