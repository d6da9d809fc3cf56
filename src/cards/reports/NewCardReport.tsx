import { LinearGradient } from 'expo-linear-gradient';
import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type AnalyticsEvent, ClickTypes } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';
import { adaptW } from '#/core/device/layout';
import type { FooterPage } from '#/ui/detail/footerRecord';
import { ArrowLeftRight, ChevronRight, Compass } from '#/ui/icons';
import { useLayer } from '#/ui/layers/useLayer';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { AdmissionReportSummary, ReportTypeGroup } from '../records';
import { texts } from '../texts';
import { formatCount } from './formatCount';
import { openReport } from './openReport';
import { ReportTypeSheet } from './ReportTypeSheet';
import { renderAdmissionGuide } from './renderAdmissionGuide';

type Props = {
  /** At least one. */
  data: readonly AdmissionReportSummary[];
  /** The types of programmes that the student can switch between. */
  filter?: readonly ReportTypeGroup[] | null;
  /** The screen's `postAnalyticsData`. */
  addLog?: (fields: Partial<AnalyticsEvent>) => void;
  pageData?: FooterPage;
};

const FIGURES_GROUND = ['#EEF4FF', '#F8FAFF'] as const;

/** One of a school's admission reports in figures. Which one comes first is left to chance. */
export function NewCardReport({ data, filter, addLog, pageData }: Props) {
  const [index, setIndex] = useState(() => Math.floor(Math.random() * data.length));
  const types = useLayer();
  const report = data[index] ?? data[0];
  if (!report) return null;

  const { title, pass_rate, diffdays, admission_guide } = report;
  const open = () => openReport(report, pageData);
  const select = (id: Id) => {
    const next = data.findIndex((one) => one.applymajortypedetailid === id);
    const found = data[next];
    if (found) {
      addLog?.({ button_id: ClickTypes.SwitchReport, related_id: found.report_id });
      setIndex(next);
    }
    types.close();
  };

  const figures = [
    { label: '申请数', value: formatCount(report.sample_count) },
    { label: '录取数', value: formatCount(report.pass_count) },
    { label: '录取率', value: pass_rate ?? '', unit: '%' },
    { label: '录取中位时长', value: diffdays ?? '', unit: ' 天' },
  ];

  return (
    <View>
      <View style={styles.head}>
        <Text style={styles.heading}>录取报告</Text>
        {data.length > 1 && (
          <Touchable onPress={() => types.open()} style={styles.switcher}>
            <Text numberOfLines={1} style={styles.type}>
              {report.cname_clss}
            </Text>
            <ArrowLeftRight size={12} color={colors.brand} />
          </Touchable>
        )}
      </View>
      <Text numberOfLines={1} style={styles.title}>{`${title ?? ''}录取报告`}</Text>
      <Touchable onPress={open}>
        <LinearGradient colors={FIGURES_GROUND} style={styles.figures}>
          {figures.map(({ label, value, unit }, place) => (
            <Fragment key={label}>
              {place > 0 && <View style={styles.slant} />}
              <View style={styles.figure}>
                <Text numberOfLines={1} style={styles.value}>
                  {value}
                  {unit && <Text style={styles.unit}>{unit}</Text>}
                </Text>
                <Text numberOfLines={1} style={texts.note}>
                  {label}
                </Text>
              </View>
            </Fragment>
          ))}
        </LinearGradient>
      </Touchable>
      {Boolean(admission_guide) && (
        <Touchable onPress={open} style={styles.guide}>
          <Text numberOfLines={3} style={styles.guideText}>
            {ROOM_FOR_ICON}
            <Text style={styles.guideLabel}>录取Orva</Text>
            {'\u00A0\u2502\u00A0'}
            {renderAdmissionGuide(admission_guide).map(({ text, isBold }, place) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: a run is its place
              <Text key={place} style={isBold && styles.bold}>
                {text}
              </Text>
            ))}
          </Text>
          <View style={styles.guideIcon}>
            <Compass size={14} color={colors.brand} />
          </View>
        </Touchable>
      )}
      <Touchable onPress={open} style={styles.more}>
        <Text style={styles.moreLabel}>{'查看完整录取报告 '}</Text>
        <ChevronRight size={14} color={colors.brand} />
      </Touchable>
      <ReportTypeSheet
        layer={types}
        groups={filter}
        chosen={report.applymajortypedetailid}
        onSelect={select}
      />
    </View>
  );
}

/** An em and an en wide, so that it grows with the words. */
const ROOM_FOR_ICON = '\u2003\u2002';

const styles = StyleSheet.create({
  head: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', gap: 16 },
  heading: { fontSize: adaptW(18), lineHeight: adaptW(25), fontWeight: '600', color: colors.title },
  switcher: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 6,
  },
  type: { ...texts.body, flexShrink: 1, color: colors.brand },
  title: { ...texts.title, marginTop: 6, fontWeight: '500' },
  figures: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 10,
    paddingVertical: 14,
    borderRadius: radii.m,
  },
  figure: { flex: 1, alignItems: 'center', gap: 4 },
  value: { fontSize: adaptW(18), lineHeight: adaptW(24), fontWeight: '600', color: colors.title },
  unit: { fontSize: adaptW(12), lineHeight: adaptW(14), fontWeight: '500' },
  slant: {
    width: StyleSheet.hairlineWidth,
    height: 22,
    backgroundColor: '#B9CBEF',
    transform: [{ rotate: '16deg' }],
  },
  guide: { marginTop: 12 },
  guideText: { fontSize: adaptW(13), lineHeight: adaptW(20), color: colors.text },
  guideLabel: { fontWeight: '600', color: colors.brand },
  guideIcon: { position: 'absolute', top: adaptW(3), left: 0 },
  bold: { fontWeight: '600', color: colors.title },
  more: {
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    height: 40,
    marginTop: 12,
    borderRadius: radii.pill,
    backgroundColor: colors.brandSoft,
  },
  moreLabel: { ...texts.title, fontWeight: '500', color: colors.brand },
});
