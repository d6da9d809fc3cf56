/*
 * Compares what a year costs at several schools, in a table that starts short and can be opened to
 * its full length. The rows come from `colleges`, while the report only lends its country and city
 * to the heading. Budget empties that list when a new report is shown and fills it once the
 * comparison arrives, so the card may vanish and return while the page stays. A pressed row passes
 * its whole record to `onPress`, and the caller decides where that leads.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Fragment, useState } from 'react';
import { View } from 'react-native';
import { adaptW, createAdaptiveStyleSheet } from '#/core/device/layout';
import { isSet } from '#/core/values/isSet';
import { ChevronRight } from '#/ui/icons';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { CostPicture } from '../CostPicture';
import { palette } from '../palette';
import type { CollegeCost, CostReport } from '../records';
import { DashedDivider } from './DashedDivider';
import { FilterArrow } from './FilterButton';

/**
 * With eight schools, five rows and the button are shown; with five or fewer, all rows and no
 * button.
 */
const COLLAPSED_ROWS = 5;

type Props = {
  report: CostReport;
  colleges: readonly CollegeCost[];
  onPress: (college: CollegeCost) => void;
};

/** What a year costs at the schools of the report's region. */
export function CollegeCosts({ report: { country_name, city_name }, colleges, onPress }: Props) {
  // This hook has to stay above the early return, as hooks must run on every render. The component
  // remains mounted while it draws nothing, so a table once expanded is still expanded for the
  // next report.
  const [isExpanded, setExpanded] = useState(false);
  // An empty list covers a comparison that is pending, failed or without schools; the heading is
  // not shown alone.
  if (colleges.length === 0) return null;
  const shown = isExpanded ? colleges : colleges.slice(0, COLLAPSED_ROWS);

  // The heading reads 英国·伦敦地区院校费用对比 with a city and 英国地区院校费用对比 without one. A row lacking
  // `univ_col_id` takes its index as key. The rank's box is drawn even without a rank, since its
  // width keeps the fees in their column.
  return (
    <View style={styles.card}>
      <View>
        <CostPicture name="result_pk_bg" />
        <Text numberOfLines={1} style={styles.title}>
          {`${country_name ?? ''}${city_name ? `·${city_name}` : ''}地区院校费用对比`}
        </Text>
      </View>
      <View style={styles.table}>
        <View style={[styles.row, styles.head]}>
          <Text style={[styles.school, styles.small]}>院校</Text>
          <Text style={[styles.rank, styles.small]}>排名</Text>
          <Text style={[styles.fee, styles.small]}>费用（万元/年）</Text>
        </View>
        {shown.map((college, index) => (
          <Fragment key={college.univ_col_id ?? `row ${index}`}>
            {index > 0 && <DashedDivider />}
            <Touchable onPress={() => onPress(college)} style={styles.row}>
              <Text numberOfLines={1} style={[styles.school, styles.name]}>
                {college.univ_name}
              </Text>
              <View style={styles.rank}>
                {isSet(college.qs_rank) ? (
                  <View style={styles.badge}>
                    <SizedPicture source="orv-app/univ/QS.png" alt="QS" width={27} height={18} />
                    <Text style={styles.badgeText}>{`第${college.qs_rank}名`}</Text>
                  </View>
                ) : null}
              </View>
              <Text style={[styles.fee, styles.amount]}>{college.total_fee}</Text>
              <ChevronRight size={adaptW(14)} color={palette.faint} />
            </Touchable>
          </Fragment>
        ))}
      </View>
      {shown.length < colleges.length && (
        <LinearGradient
          colors={['#FFFFFF1A', '#FFFFFFE6', colors.white]}
          locations={[0, 0.2816, 1]}
          style={styles.veil}
        >
          <Touchable onPress={() => setExpanded(true)} style={styles.more}>
            <Text style={styles.name}>展开查看更多</Text>
            <FilterArrow />
          </Touchable>
        </LinearGradient>
      )}
    </View>
  );
}

/**
 * School and rank take 40% and 30% of a row, and the fee gets what remains. The veil lies over the
 * last visible rows and turns from a tenth to nine tenths white within its top 32 of 112 units, so
 * the button stands on a nearly plain ground. The card's hidden overflow cuts the veil to the
 * rounded corners.
 */
const styles = createAdaptiveStyleSheet({
  card: {
    marginTop: 12,
    marginHorizontal: 14,
    overflow: 'hidden',
    borderRadius: 14,
    backgroundColor: colors.white,
  },
  title: {
    marginHorizontal: 16,
    fontSize: 15,
    lineHeight: 42,
    fontWeight: '600',
    color: palette.ink,
  },
  table: { marginHorizontal: 16 },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 16 },
  head: { paddingVertical: 10, borderBottomWidth: 0.5, borderBottomColor: palette.line },
  school: { width: '40%', paddingRight: 6 },
  rank: { width: '30%' },
  fee: { flex: 1, textAlign: 'right' },
  small: { fontSize: 11, lineHeight: 16, color: palette.faint },
  name: { fontSize: 13, lineHeight: 18, color: palette.ink },
  amount: { fontSize: 14, lineHeight: 18, fontWeight: '600', color: palette.orange },
  badge: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    overflow: 'hidden',
    borderRadius: 3,
    backgroundColor: '#FFF1E0',
  },
  badgeText: { marginHorizontal: 5, fontSize: 11, color: '#B85A00' },
  veil: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 112,
    justifyContent: 'flex-end',
  },
  more: {
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    paddingVertical: 20,
  },
});
