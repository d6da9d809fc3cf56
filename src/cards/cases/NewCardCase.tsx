/*
 * Draws a case as a large card on a gradient: photo, title and tags at the top, a white panel of
 * facts about the student, and the consultant's row at the foot. The card as a whole opens the
 * case, while the row hands its two taps to the caller. What is missing from the record is mostly
 * left out rather than shown empty. As an observer that reads the user store, the card can also
 * change when the user's information does, without new props.
 */
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { showsConsultEntries } from '#/account/showsConsultEntries';
import { contentUrl } from '#/core/addresses/contentUrl';
import { useUserStore } from '#/core/state/useStores';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { ChipLine } from '../ChipLine';
import type { CaseRecord } from '../records';
import { TouchableCard } from '../TouchableCard';
import { texts } from '../texts';
import { CaseAdviserRow } from './CaseAdviserRow';
import { CaseFact } from './CaseFact';
import { CaseWatermark } from './CaseWatermark';
import { marksText } from './marksText';
import { OfferPhoto } from './OfferPhoto';
import { SameSchoolBadge } from './SameSchoolBadge';

type Props = {
  data: CaseRecord;
  /** Records the tap, before the case opens. */
  addLog?: () => void;
  /** The consultant was tapped. */
  goAdviser?: () => void;
  /** "微信沟通" was tapped. */
  gotoClue?: () => void;
};

/**
 * `as const` keeps this a tuple of two colours instead of a plain array of strings, which could be
 * of any length.
 */
const SKY = ['#E4EEFF', '#F3F8FF'] as const;

/** An admission case with all that is known of its student, and the consultant who helped. */
export const NewCardCase = observer(function NewCardCase({
  data,
  addLog,
  goAdviser,
  gotoClue,
}: Props) {
  // When `tag_arr` is missing or empty the whole tag line goes, its "more" icon included. Without
  // an `adviser` there is no row at the foot, whatever the user store says.
  const { id_news, tag_arr, current_status, adviser } = data;
  const isSameSchool = Number(data.b_same_univ) === 1;
  // Read here and not beside `adviser &&` in the markup, because a hook has to run on every
  // render. Reading `info` while the observer renders is also what lets MobX track it.
  const showsAdviser = showsConsultEntries(useUserStore().info);

  // Passes the consultant's id even when `showsAdviser` hides the row; without a consultant it is
  // undefined.
  const gotoCase = () => {
    // Comes before the navigation, so an error thrown here would keep the case from opening.
    addLog?.();
    // The case's page shows its consultant by rules of its own.
    newRouteTo(addressTo('case', { id: id_news, adviser_id: adviser?.id }));
  };

  // `CaseFact` returns null without children, so facts that are missing leave no gap. The marks
  // are the exception: `marksText` gives "/" when it has nothing, and that row stays. The arrow
  // functions around `goAdviser` and `gotoClue` make a tap harmless when the caller gave no
  // handler.
  return (
    <TouchableCard onPress={gotoCase} style={styles.card}>
      <LinearGradient colors={SKY} style={styles.ground}>
        <CaseWatermark />
        <View style={styles.head}>
          <OfferPhoto uri={data.avatar_news} />
          <View style={styles.texts}>
            <Text numberOfLines={2} style={texts.title}>
              {data.title_news}
            </Text>
            {tag_arr && tag_arr.length > 0 && (
              <View style={styles.tags}>
                <ChipLine
                  texts={tag_arr.map(({ name }) => name)}
                  ground={colors.white}
                  style={styles.chips}
                />
                <Image source={contentUrl('orv-app/univ/more.png')} style={styles.more} />
              </View>
            )}
          </View>
        </View>
        <View style={styles.student}>
          {isSameSchool && <SameSchoolBadge />}
          <View style={styles.nameLine}>
            <Text style={texts.title}>{data.cname_news}</Text>
            {Boolean(current_status) && <Text style={styles.status}>{current_status}</Text>}
          </View>
          <CaseFact label="毕业院校" numberOfLines={1}>
            {data.cuniv_news}
          </CaseFact>
          <CaseFact label="本科专业">{data.cmajr_news}</CaseFact>
          <CaseFact label="基本背景">{marksText(data)}</CaseFact>
          <CaseFact label="主要经历">{data.exp}</CaseFact>
        </View>
        {adviser && showsAdviser && (
          <CaseAdviserRow
            adviser={adviser}
            univ_name={data.univ_name}
            onPress={() => goAdviser?.()}
            onContact={() => gotoClue?.()}
          />
        )}
      </LinearGradient>
    </TouchableCard>
  );
});

/**
 * `overflow: 'hidden'` on the card cuts off the watermark, which reaches 24 points beyond the
 * right and bottom edges. On the student panel it trims the badge to the rounded corner.
 */
const styles = StyleSheet.create({
  card: { marginTop: 10, borderRadius: radii.m, overflow: 'hidden' },
  ground: { gap: 10, padding: 10 },
  head: { flexDirection: 'row', gap: 10 },
  texts: { flex: 1 },
  tags: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  chips: { flex: 1 },
  more: { width: 14, height: 14 },
  student: {
    gap: 4,
    padding: 10,
    borderRadius: radii.m,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  nameLine: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 2 },
  status: {
    ...texts.note,
    paddingHorizontal: 6,
    paddingVertical: 1,
    borderRadius: radii.s,
    overflow: 'hidden',
    color: colors.brand,
    backgroundColor: colors.brandSoft,
  },
});
