/*
 * Draws one admission case as a card of fixed size: score band, student, school with rank,
 * admitted major, and the student's own major and GPA. The card keeps no state; the record decides
 * what is shown, and a tap goes to the caller's onPress. Most fields may be missing, so the band,
 * the badge and the two facts have their own fallbacks.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';
import type { Id } from '#/api/catalogue/Id';
import { adaptW, createAdaptiveStyleSheet } from '#/core/device/layout';
import type { Loose } from '#/core/values/Loose';
import { UserRound } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { QsBadge } from '../cards/QsBadge';
import { formatGpaScore } from './formatGpaScore';

/**
 * Only case_id stands outside Loose: the case panel needs it as a key and for opening the case's
 * page.
 */
export type CaseModuleItem = { case_id: Id } & Loose<{
  segment: string;
  cname_news: string;
  univ_name: string;
  univ_ename: string;
  qs_rank: Id;
  majr_news: string;
  cmajr_news: string;
  gpa_percent_score: Id;
}>;

/**
 * Kept out of BANDS because it is the fallback: a segment that is missing or not in the map ends
 * up here.
 */
const BEST_BAND = { name: '85分以上', color: colors.accent };
const BANDS = new Map([
  ['80_85', { name: '80-85分', color: colors.brand }],
  ['75_80', { name: '75-80分', color: '#1FA38D' }],
  ['75_down', { name: '75分以下', color: '#8657E8' }],
]);

export function OfferCaseCard({ item, onPress }: { item: CaseModuleItem; onPress: () => void }) {
  const band = BANDS.get(item.segment ?? '') ?? BEST_BAND;
  // An empty score comes back as '-', which is then shown without the '/100'; '85.50' becomes
  // '85.5/100', and a score of 0 still counts as one and reads '0/100'.
  const gpa = formatGpaScore(item.gpa_percent_score);
  // The badge is left out for a rank of null, undefined, 0, '0' or ''. A rank that is no plain
  // number, such as '501-510', turns into NaN, which differs from 0, so its badge is drawn. The
  // null test is needed for undefined, which also gives NaN.
  return (
    <Touchable activeOpacity={0.8} onPress={onPress}>
      <LinearGradient colors={['#DFEAFF', '#F7FAFF']} style={styles.card}>
        <View style={[styles.band, { backgroundColor: band.color }]}>
          <Text style={styles.bandText}>{band.name}</Text>
        </View>
        <View style={styles.line}>
          <UserRound size={adaptW(14)} color={colors.brand} />
          <Text numberOfLines={1} style={styles.student}>
            {item.cname_news}
          </Text>
        </View>
        <View>
          <View style={styles.line}>
            <Text numberOfLines={1} style={styles.school}>
              {item.univ_name}
            </Text>
            {Number(item.qs_rank) !== 0 && item.qs_rank != null && (
              <QsBadge rank={item.qs_rank} withLogo />
            )}
          </View>
          <Text numberOfLines={1} style={styles.faint}>
            {item.univ_ename}
          </Text>
        </View>
        <Text numberOfLines={1} style={styles.tag}>
          录取专业：{item.majr_news}
        </Text>
        <View style={styles.facts}>
          <Fact label="本科专业" value={item.cmajr_news || '-'} />
          <Fact label="本科GPA" value={gpa === '-' ? gpa : `${gpa}/100`} />
        </View>
      </LinearGradient>
    </Touchable>
  );
}

/**
 * The value takes the rest of the line and is set to the right, so the two facts align at both
 * edges; a long major is cut to one line.
 */
const Fact = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.line}>
    <Text style={styles.faint}>{label}</Text>
    <Text numberOfLines={1} style={styles.value}>
      {value}
    </Text>
  </View>
);

/**
 * The width of 256 plus the panel's padding of 8 on both sides makes the carousel's item width of
 * 272, and the height of 246 is the base of the panel's side scale, so neither can change alone.
 * There is no top padding, which lets the band hang from the card's upper edge with just its lower
 * corners rounded.
 */
const styles = createAdaptiveStyleSheet({
  card: {
    width: 256,
    height: 246,
    justifyContent: 'space-between',
    paddingHorizontal: 14,
    paddingBottom: 14,
    borderRadius: 12,
  },
  band: {
    alignSelf: 'center',
    width: 68,
    height: 22,
    justifyContent: 'center',
    alignItems: 'center',
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
  },
  bandText: { fontSize: 12, fontWeight: '600', color: colors.white },
  line: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  student: { flexShrink: 1, fontSize: 13, lineHeight: 18, color: colors.text },
  school: { flexShrink: 1, fontSize: 17, lineHeight: 25, fontWeight: '700', color: colors.title },
  faint: { fontSize: 12, lineHeight: 18, color: colors.faint },
  tag: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    paddingHorizontal: 8,
    overflow: 'hidden',
    borderRadius: 4,
    fontSize: 12,
    lineHeight: 24,
    color: colors.brand,
    backgroundColor: '#D6E4FF',
  },
  facts: { gap: 8, padding: 12, borderRadius: 8, backgroundColor: colors.white },
  value: { flex: 1, fontSize: 13, fontWeight: '500', textAlign: 'right', color: colors.title },
});
