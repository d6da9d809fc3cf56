import { StyleSheet, View } from 'react-native';
import { adaptW } from '#/core/device/layout';
import type { FooterPage } from '#/ui/detail/footerRecord';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { AdmissionReportSummary } from '../records';
import { texts } from '../texts';
import { openReport } from './openReport';
import { ProgressRing } from './ProgressRing';

type Props = { data: AdmissionReportSummary; pageData?: FooterPage };

/** The share of successful applications in one admission report. */
export function CardReport({ data, pageData }: Props) {
  const { title, pass_rate, pass_count, fail_count } = data;
  const open = () => openReport(data, pageData);
  return (
    <View>
      <Text style={styles.heading}>录取报告</Text>
      <Touchable onPress={open} style={styles.box}>
        <Text numberOfLines={1} style={texts.title}>{`${title}录取报告`}</Text>
        <View style={styles.halves}>
          <View style={styles.ring}>
            {Boolean(Number(pass_rate)) && <ProgressRing value={Number(pass_rate)} />}
            <View style={styles.centre}>
              <Text style={styles.rate}>{`${pass_rate ?? ''} %`}</Text>
              <Text style={texts.note}>平均申请成功率</Text>
            </View>
          </View>
          <View style={styles.counts}>
            <Count color={colors.link} count={pass_count} label="申请成功" />
            <Count color="#D5DAE3" count={fail_count} label="申请失败" />
          </View>
        </View>
      </Touchable>
      <Touchable onPress={open} style={styles.more}>
        <Text style={styles.moreLabel}>查看报告</Text>
      </Touchable>
    </View>
  );
}

const Count = ({
  color,
  count,
  label,
}: {
  color: string;
  count?: number | null;
  label: string;
}) => (
  <View style={styles.count}>
    <View style={[styles.square, { backgroundColor: color }]} />
    <View>
      <Text style={texts.title}>{`${count ?? ''} 例`}</Text>
      <Text style={texts.note}>{label}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  heading: { fontSize: adaptW(18), lineHeight: adaptW(25), fontWeight: '600', color: colors.title },
  box: {
    marginTop: 10,
    padding: 14,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: radii.m,
  },
  halves: { flexDirection: 'row', alignItems: 'center', marginTop: 10 },
  ring: { flex: 1, minHeight: 150 },
  centre: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    alignItems: 'center',
    gap: 2,
  },
  rate: { fontSize: adaptW(20), lineHeight: adaptW(28), fontWeight: '600', color: colors.link },
  counts: { flex: 1, gap: 20, paddingLeft: 24 },
  count: { flexDirection: 'row', gap: 8 },
  square: { width: 8, height: 8, marginTop: 6, borderRadius: 2 },
  more: { alignSelf: 'center', paddingHorizontal: 20, paddingVertical: 12 },
  moreLabel: { ...texts.title, fontWeight: '500', color: colors.brand },
});
