/*
 * Draws the head of the report page from one CostReport: the title picture, a card with the total
 * and the exchange rate, and a strip with two subtotals. It keeps no state and handles no presses;
 * the filter buttons arrive ready made and are only given their place beside the label. Card and
 * strip are laid over a gradient panel by absolute offsets, so the numbers in the styles depend on
 * one another and should be changed together.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { adaptW, createAdaptiveStyleSheet } from '#/core/device/layout';
import { Text } from '#/ui/text/Text';
import { CostPicture } from '../CostPicture';
import { palette } from '../palette';
import type { CostReport } from '../records';

/** In design units. */
export const TITLE_HEIGHT = 187.5 * 0.263;

/** The page's title, the total with the `filters` beside its label, and the two subtotals. */
export function BudgetCard({ report, filters }: { report: CostReport; filters: ReactNode }) {
  // Both boxes of the strip are drawn by one loop over this list, with the caption as key, so
  // captions must differ. A missing fee or the number 0 leaves just the unit 万元 on show.
  const subtotals = [
    {
      ground: 'result_top_student',
      icon: 'result_study_icon',
      fee: report.tuition_fee,
      caption: '留学期间费用',
    },
    {
      ground: 'result_top_plan',
      icon: 'result_plan_icon',
      fee: report.prepare_fee,
      caption: '准备与行前费用',
    },
  ];
  // Siblings are painted in order, so the panel comes before the card, and the card before the
  // strip that covers its lower edge.
  return (
    <>
      <CostPicture name="result_title" alt="我的留学预算" style={styles.title} />
      <View style={styles.block}>
        <LinearGradient colors={['#FFC933', '#FFE680']} style={styles.panel} />
        <View style={styles.card}>
          <CostPicture name="result_top_bg1" />
          <CostPicture name="result_top_zhi" style={styles.paper} />
          <CostPicture name="result_top_ben_1" style={styles.book} />
          <View style={styles.header}>
            <CostPicture name="result_top_zongyusuan_1" alt="总预算" style={styles.label} />
            {filters}
          </View>
          <Text style={styles.total}>
            {report.total_fee || ''}
            <Text style={styles.totalUnit}>万元</Text>
          </Text>
          <Text style={styles.small}>
            {`实时汇率参考：1${report.currency_name ?? ''} ≈ ${report.exchange_rate ?? ''}元人民币`}
          </Text>
        </View>
        <View style={styles.strip}>
          <CostPicture name="result_top_bg2" />
          {subtotals.map(({ ground, icon, fee, caption }) => (
            <View key={caption} style={styles.summary}>
              <CostPicture name={ground} />
              <CostPicture name={icon} style={styles.icon} />
              <View>
                <Text style={styles.subtotal}>
                  {fee || ''}
                  <Text style={styles.unit}>万元</Text>
                </Text>
                <Text style={styles.small}>{caption}</Text>
              </View>
            </View>
          ))}
        </View>
      </View>
    </>
  );
}

/**
 * Only the panel and the padding give the block its height: 28 + 347 × 0.65 = 253.55. The card
 * reaches from 0 to 196.2, and the strip, hanging 36 below the block, from 173.55 to 289.55, so
 * the two overlap by about 22.65. What follows the block needs a top margin of more than 36 to
 * stay clear of the strip. The automatic right margin of `label` pushes the filters to the far end
 * of the header.
 */
const styles = createAdaptiveStyleSheet({
  title: { width: 187.5, height: TITLE_HEIGHT, marginTop: 8, marginLeft: 24 },
  // The card stands 28 above the panel. The block begins there, or Android would not let its filters be pressed.
  block: { marginTop: 12, marginHorizontal: 14, paddingTop: 28 },
  panel: { height: 347 * 0.65, borderRadius: 16 },
  card: {
    position: 'absolute',
    top: 0,
    left: 10,
    width: 327,
    height: 327 * 0.6,
    alignItems: 'center',
  },
  paper: { position: 'absolute', top: -52, right: 58, width: 50, height: 60 },
  book: { position: 'absolute', top: -58, right: 6, width: 64, height: 72 },
  header: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: adaptW(8),
    marginTop: 24,
    marginHorizontal: 23,
  },
  label: { width: 72, height: 24, marginRight: 'auto' },
  total: {
    marginTop: 18,
    marginBottom: 4,
    fontSize: 46,
    lineHeight: 58,
    fontWeight: '700',
    color: palette.ink,
  },
  totalUnit: { fontSize: 16, fontWeight: '600' },
  small: { fontSize: 12, lineHeight: 17, color: palette.faint },
  strip: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: -36,
    height: 116,
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'flex-end',
    gap: adaptW(9),
  },
  summary: { flexDirection: 'row', alignItems: 'center', width: 157, height: 76, marginBottom: 14 },
  icon: { width: 27, height: 27, marginLeft: 12, marginRight: 9 },
  subtotal: { fontSize: 20, lineHeight: 28, fontWeight: '700', color: palette.ink },
  unit: { fontSize: 12, fontWeight: '400' },
});
