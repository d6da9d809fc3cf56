/*
 * Shows a report's pass rate over a ring on the left, and the numbers of successful and failed
 * applications on the right, both drawn by Count.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { ProgressRing } from '#/cards/reports/ProgressRing';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import type { AdmissionReport, Figure } from './admissionReport';

/**
 * The ring is left out when the rate is null, undefined or empty, because Number would turn null
 * or '' into 0 and draw a rate nobody reported. A real 0 passes the test and gets its ring.
 */
export const PassRateSummary = ({
  report: { pass_rate, pass_count, fail_count },
}: {
  report: AdmissionReport;
}) => (
  <View style={styles.block}>
    <View style={styles.half}>
      {(pass_rate ?? '') !== '' && <ProgressRing value={Number(pass_rate)} />}
      <View style={styles.middle}>
        <Text style={styles.rate}>{pass_rate} %</Text>
        <Text style={styles.caption}>平均申请成功率</Text>
      </View>
    </View>
    <View style={[styles.half, styles.counts]}>
      <Count
        count={pass_count}
        caption="申请成功"
        color={colors.link}
        square={['#35C3FF', colors.link]}
      />
      <Count
        count={fail_count}
        caption="申请失败"
        color={colors.faint}
        square={['#D9D9D9', '#D9D9D9']}
      />
    </View>
  </View>
);

/**
 * square holds the two ends of a gradient; the same colour twice, as for the failures, gives a
 * flat square.
 */
type CountProps = { count: Figure; caption: string; color: string; square: [string, string] };

/**
 * The unit is nested in the number's text, so it inherits the colour and overrides only size and
 * weight.
 */
const Count = ({ count, caption, color, square }: CountProps) => (
  <View style={styles.count}>
    <LinearGradient colors={square} style={styles.square} />
    <View>
      <Text style={[styles.number, { color }]}>
        {count} <Text style={styles.unit}>例</Text>
      </Text>
      <Text style={[styles.caption, { color }]}>{caption}</Text>
    </View>
  </View>
);

/**
 * middle fills its half without taking up space, which centres the rate over the ring. The small
 * square's top margin of 11 centres its 10 in the number's line of 32.
 */
const styles = StyleSheet.create({
  block: { flexDirection: 'row', marginTop: 8 },
  half: { flex: 1, height: 150 },
  middle: { ...StyleSheet.absoluteFill, justifyContent: 'center', alignItems: 'center' },
  rate: { fontSize: 22, lineHeight: 30, fontWeight: '600', color: colors.link },
  caption: { fontSize: 12, lineHeight: 17, color: colors.faint },
  counts: { justifyContent: 'center', gap: 16 },
  count: { flexDirection: 'row', gap: 10, marginLeft: 32 },
  square: { width: 10, height: 10, marginTop: 11, borderRadius: 2 },
  number: { fontSize: 24, lineHeight: 32, fontWeight: '600' },
  unit: { fontSize: 12, fontWeight: '400' },
});
