/*
 * Supplies the building blocks of a university's page: its card, departments with their majors,
 * the destinations of its students, a booklet banner and a link for more. The two lists sit inside
 * `LoginView` and read the user from the store. As long as there is no `info`, they withhold some
 * values and keep a minimum height; being observers, they render again with the real values once
 * it arrives. The other blocks depend on their props alone.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BaseStyle, PD_20 } from '#/core/device/layout';
import { stores } from '#/core/state/stores';
import { LoginView } from '#/ui/dialogs/LoginView';
import { ChevronRight, MapPin } from '#/ui/icons';
import { TabStrip } from '#/ui/lists/TabStrip';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { CollegeRecord, Destination, Majors } from './collegeRecord';

/** Of the first five destinations: the badge's colour, and how wide the bar is that guests see for the name. */
const PLACES = [
  { color: '#F5A623', width: 150 },
  { color: '#9FB0C7', width: 110 },
  { color: '#D08B5B', width: 170 },
  { color: '#8FBFF5', width: 130 },
  { color: '#8FBFF5', width: 100 },
];

const login = () => stores.onePassStore.login('');

/**
 * Needs only the `base` part of the record. The icon is keyed by its address, so another
 * university does not reuse the image of the last one.
 */
export const CollegeCard = ({ base }: Pick<CollegeRecord, 'base'>) => (
  <View style={styles.card}>
    <CacheImage key={base.icon} source={{ uri: base.icon ?? '' }} style={styles.icon} />
    <View style={styles.names}>
      <Text style={styles.college}>{base.college_cname}</Text>
      <Text style={styles.faint}>{base.college_ename}</Text>
      <View style={BaseStyle.row}>
        <MapPin size={12} color={colors.faint} />
        <Text style={[styles.faint, styles.location]}>{base.location}</Text>
      </View>
    </View>
  </View>
);

/**
 * Without `observer`, a login would change the store but leave the guest's view on the screen.
 */
export const Departments = observer(function Departments({ schools, majors }: Majors) {
  // Taken from the first school when the component mounts. Schools that arrive later do not move
  // the choice, so mount it when they are known.
  const [chosen, setChosen] = useState(schools?.[0]?.id);
  const { info } = stores.userStore;
  // Only majors of the chosen school are listed. Ids are compared as strings, so 12 and "12" are
  // the same school. Guests see the names of the majors, but a question mark in place of the
  // number of cases.
  return (
    <LoginView onPress={login}>
      <View style={[styles.departments, !info && styles.veiled]}>
        <TabStrip
          tabsList={schools ?? []}
          selected={chosen}
          onPress={setChosen}
          style={styles.department}
        />
        {majors
          ?.filter(({ school_id }) => String(school_id) === String(chosen))
          .map(({ id, name, success_num }) => (
            <View key={id} style={[styles.row, BaseStyle.bottomLine]}>
              <Text style={[styles.name, styles.names]}>{name}</Text>
              <Text style={styles.faint}>
                相关案例 <Text style={styles.count}>{info ? success_num : '?'}</Text>
              </Text>
            </View>
          ))}
      </View>
    </LoginView>
  );
});

/**
 * The position in `list` is the rank, so the list must come already sorted. Guests see the counts
 * but no names.
 */
export const Destinations = observer(function Destinations({
  list,
}: {
  list: readonly Destination[];
}) {
  const { info } = stores.userStore;
  return (
    <LoginView onPress={login}>
      <View style={!info && styles.veiled}>
        {list.map(({ id_univ, cname_univ, ename_univ, count }, index) => {
          // Undefined from the sixth row on. The badge is drawn all the same, without colour or
          // number, so that the names stay in line.
          const place = PLACES[index];
          // For a guest, the second row has a badge with 2 in #9FB0C7 and a grey bar 110 wide
          // where the name would be. The seventh row has neither number nor bar, just the count.
          return (
            <View key={id_univ} style={[styles.row, BaseStyle.bottomLine]}>
              <View style={[styles.badge, { backgroundColor: place?.color }]}>
                {place && <Text style={styles.place}>{index + 1}</Text>}
              </View>
              <View style={styles.names}>
                {info ? (
                  <>
                    <Text numberOfLines={1} style={styles.name}>
                      {cname_univ}
                    </Text>
                    <Text numberOfLines={1} style={styles.faint}>
                      {ename_univ}
                    </Text>
                  </>
                ) : (
                  place && <View style={[styles.blur, { width: place.width }]} />
                )}
              </View>
              <View style={BaseStyle.center}>
                <Text style={styles.count}>{count}</Text>
                <Text style={styles.faint}>录取案例数</Text>
              </View>
            </View>
          );
        })}
      </View>
    </LoginView>
  );
});

/**
 * The gradient runs from left to right, as only x differs between start and end. The round arrow
 * reuses the `badge` style with a white ground, so a change to the badge also changes this banner.
 */
export const BookletBanner = ({ name, onPress }: { name: string; onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.bannerFrame}>
    <LinearGradient
      colors={[colors.brand, '#35A7FF']}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={styles.banner}
    >
      <Text style={styles.bannerText}>
        最新版《{name}留学报告册》免费领取，让留学申请少走弯路！
      </Text>
      <View style={[styles.badge, styles.go]}>
        <ChevronRight size={16} strokeWidth={3} color={colors.brand} />
      </View>
    </LinearGradient>
  </Touchable>
);

/**
 * The padding belongs to the touchable, so the whole strip around the text reacts to a tap.
 */
export const MoreLink = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.more}>
    <Text style={styles.moreText}>{text}</Text>
    <ChevronRight size={14} color={colors.link} />
  </Touchable>
);

/**
 * `names` is shared by the card, the majors and the destinations: with `flex: 1` it takes the free
 * width and pushes the counts to the right edge. The `blur` bar has a shadow in its own colour, 4
 * wider on each side and softened by 8, which makes it look like a smudged name. Radii of 30 for
 * the icon and 12 for the badge are half their sizes and make them circles.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingHorizontal: PD_20,
    paddingVertical: 12,
  },
  icon: { width: 60, height: 60, borderWidth: 0.5, borderColor: colors.line, borderRadius: 30 },
  names: { flex: 1, gap: 2 },
  college: { fontSize: 20, lineHeight: 28, fontWeight: '600', color: colors.title },
  faint: { fontSize: 12, lineHeight: 17, color: colors.faint },
  location: { marginLeft: 3 },
  departments: { paddingTop: 4 },
  department: { marginHorizontal: 3 },
  /** Room for the veil's button over few rows. */
  veiled: { minHeight: 130 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: PD_20,
    paddingVertical: 13,
  },
  name: { fontSize: 15, lineHeight: 21, color: colors.title },
  count: { fontSize: 16, lineHeight: 21, fontWeight: '600', color: colors.link },
  badge: {
    width: 24,
    height: 24,
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: 12,
  },
  place: { fontSize: 13, fontWeight: '700', color: colors.white },
  blur: {
    height: 12,
    borderRadius: 6,
    backgroundColor: '#BFBFBF',
    boxShadow: '0 0 8px 4px #BFBFBF',
  },
  bannerFrame: { marginTop: 20, marginHorizontal: PD_20 },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderRadius: radii.m,
  },
  bannerText: { flex: 1, fontSize: 14, lineHeight: 22, fontWeight: '500', color: colors.white },
  go: { backgroundColor: colors.white },
  more: {
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    paddingVertical: 14,
  },
  moreText: { fontSize: 14, color: colors.link },
});
