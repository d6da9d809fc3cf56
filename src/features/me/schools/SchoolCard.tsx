/*
 * Shows one followed university with its programmes and lets the student remove it in stages. The
 * remove button calls `list.remove`, which asks first; once the removal has succeeded, `leave`
 * fades the card out, and only then does `removeFollowItem` take the school out of the list's
 * state. Taps on the school or on the hint about programmes are recorded before they navigate. The
 * card keeps no list state itself: schools, managed mode and removal all come from `list`.
 */
import { Image } from 'expo-image';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { showsConsultEntries } from '#/account/showsConsultEntries';
import { ClickTypes } from '#/api/analytics';
import type { FollowedSchool } from '#/api/records/home';
import { contentUrl } from '#/core/addresses/contentUrl';
import { optimizedImage } from '#/core/addresses/optimizedImage';
import { useUserStore } from '#/core/state/useStores';
import { isSet } from '#/core/values/isSet';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import { CollectionType } from '#/ui/detail/CollectionType';
import { ChevronRight } from '#/ui/icons';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { MeRecord } from '../useMeRecord';
import { ProgrammeRow } from './ProgrammeRow';
import { RemoveButton } from './RemoveButton';
import type { FollowedSchools } from './useFollowedSchools';
import { useLeaving } from './useLeaving';

type Props = { school: FollowedSchool; list: FollowedSchools; record: MeRecord };

/**
 * One size serves both the image address and the drawn picture, so change them together here. The
 * frame around the logo is 48 wide and high, which leaves 5 on each side.
 */
const LOGO = { width: 38, height: 38 };

/** A university of the school list with the programmes that the student follows there. */
export const SchoolCard = observer(function SchoolCard({ school, list, record }: Props) {
  const { id, name, logo, qs, flag, country_name, count_majors } = school;
  // `majors` may be missing; as an empty array it goes through the same mapping and the same
  // length check as a school without followed programmes.
  const majors = school.majors ?? [];
  const { info } = useUserStore();
  // The type matters to `withoutItem`: with this one the whole school goes, while the programme
  // type would only filter each school's `majors`. The same item is used for asking and for the
  // final removal.
  const item = { id, type: CollectionType.海外院校 };
  // The school leaves the state at the end of the fade. Taking it out at once would unmount the
  // card and cut the animation off.
  const { leavingStyle, leave } = useLeaving(() => list.removeFollowItem(item));

  const onSchoolDetail = () => {
    record(ClickTypes.UnivDetail, { related_id: id });
    newRouteTo(addressTo('univ', { id }));
  };
  // The followed address carries the id and a name built here, so a school called 甲大学 opens with
  // 甲大学专业列表.
  const checkMoreMajor = () => {
    record(ClickTypes.ViewAllMajor, { module_name: '浏览该院校专业' });
    newRouteTo(addressTo('schoolmajorlist', { id, name: `${name}专业列表` }));
  };

  // The hint at the foot needs both an empty `majors` and a positive `count_majors`: with no
  // followed programme and a count of 12 it shows, with a count of 0 neither rows nor hint appear.
  // The rank chip depends on `qs` and the flag on the user's info, but the country's name shows
  // either way. Keying the logo by its address mounts a fresh image when the address changes.
  return (
    <Animated.View style={[styles.card, leavingStyle]}>
      <View style={styles.head}>
        {list.isManaged && <RemoveButton name={name} onPress={() => list.remove(item, leave)} />}
        <Touchable onPress={onSchoolDetail} style={styles.school}>
          <View style={styles.frame}>
            <Image
              source={contentUrl('orv-app/follow/school_line.png')}
              style={StyleSheet.absoluteFill}
            />
            <CacheImage
              key={logo}
              source={{ uri: optimizedImage(logo, LOGO) }}
              style={LOGO}
              resizeMode="contain"
            />
          </View>
          <View style={styles.texts}>
            <Text numberOfLines={1} style={styles.name}>
              {name}
            </Text>
            <View style={styles.chips}>
              {isSet(qs) && (
                <View style={styles.chip}>
                  <Image source={contentUrl('orv-app/univ/QS.png')} style={styles.qs} />
                  <Text style={styles.chipText}>{`第${qs}名`}</Text>
                </View>
              )}
              <View style={styles.chip}>
                {showsConsultEntries(info) && <Image source={flag} style={styles.flag} />}
                <Text style={styles.chipText}>{country_name}</Text>
              </View>
            </View>
          </View>
          <Image source={contentUrl('orv-app/follow/icon_go.png')} style={styles.arrow} />
        </Touchable>
      </View>
      {majors.map((programme) => (
        <ProgrammeRow key={programme.id} programme={programme} list={list} record={record} />
      ))}
      {majors.length === 0 && count_majors > 0 && (
        <Touchable onPress={checkMoreMajor} style={styles.tip}>
          <Text style={styles.tipText}>
            还没选择专业，<Text style={styles.link}>浏览该院校专业</Text>
          </Text>
          <ChevronRight size={13} color={colors.brand} />
        </Touchable>
      )}
    </Animated.View>
  );
});

/**
 * `school` and `texts` both take the free width, so a long name is cut to one line instead of
 * pushing the arrow out of the card.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: 10,
    paddingHorizontal: 12,
    borderRadius: radii.m,
    backgroundColor: colors.page,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  school: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 12 },
  frame: { width: 48, height: 48, justifyContent: 'center', alignItems: 'center' },
  texts: { flex: 1, gap: 5 },
  name: { fontSize: 15, lineHeight: 21, fontWeight: '600', color: colors.title },
  chips: { flexDirection: 'row', gap: 6 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 18,
    paddingHorizontal: 5,
    borderRadius: radii.s,
    backgroundColor: colors.white,
  },
  qs: { width: 18, height: 12 },
  flag: { width: 14, height: 9 },
  chipText: { fontSize: 11, lineHeight: 15, color: colors.text },
  arrow: { width: 16, height: 16 },
  tip: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
  },
  tipText: { fontSize: 12, lineHeight: 17, color: colors.faint },
  link: { color: colors.brand },
});
