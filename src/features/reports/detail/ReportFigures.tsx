/*
 * Draws a report's distributions under three headings: majors, school background and grades.
 * pointLists turns the report into named lists, and DistributionPie and RateRows draw them. The
 * majors are open to everybody, while the other two blocks sit inside LoginView and pass loginShow
 * on, which decides whether figures are written out or masked. As an observer the component
 * redraws when the store's info changes, so a login reveals the figures without loading the report
 * again.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { BaseStyle, PD_20 } from '#/core/device/layout';
import { useUserStore } from '#/core/state/useStores';
import { newRouteTo } from '#/navigation/newRouteTo';
import { LoginView } from '#/ui/dialogs/LoginView';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { Heading } from '../Heading';
import { type AdmissionReport, pointLists } from './admissionReport';
import { DistributionPie, RateRows } from './Distributions';

const SOURCE =
  '*该报告数据来源为Orvane留学2017-2022Fall的申请学员数据（主要2019-2022Fall的学员数据）以及Orvane留学网站、App、小程序及社群等平台的用户申请数据。';

/**
 * Shared by both LoginViews and kept outside the component, so its reference stays the same
 * between renders.
 */
const login = () => newRouteTo('login');

/** Who was admitted. Guests see the majors alone. */
export const ReportFigures = observer(function ReportFigures({
  report,
}: {
  report: AdmissionReport;
}) {
  // Any info object counts as logged in here.
  const loginShow = Boolean(useUserStore().info);
  const points = pointLists(report);
  // The majors' pie leaves loginShow out and so falls back to figureOf's default of true. The
  // average grades turn isPercent off because they are marks, not shares: 85 is written as '85',
  // not '85%'.
  return (
    <>
      <Heading>本科专业</Heading>
      <Subheading>申请成功案例本科专业类别分布</Subheading>
      <DistributionPie list={points.majorReport} />

      <Heading>本科背景</Heading>
      <LoginView onPress={login}>
        <Subheading>申请成功案例本科学校类型分布</Subheading>
        <DistributionPie list={points.schoolType} loginShow={loginShow} />
        <View style={[styles.rule, BaseStyle.bottomLine]} />
        <Subheading>各类本科学校申请成功率</Subheading>
        <RateRows list={points.schoolSuccessRate} loginShow={loginShow} />
        <View style={{ height: 30 }} />
      </LoginView>

      <Heading>本科成绩</Heading>
      <LoginView onPress={login}>
        <Subheading>申请成功案例本科成绩分布</Subheading>
        <DistributionPie list={points.gradeDistribution} loginShow={loginShow} />
        <View style={[styles.rule, BaseStyle.bottomLine]} />
        <Subheading>申请成功平均成绩</Subheading>
        <RateRows list={points.averageGrade} loginShow={loginShow} isPercent={false} />
        <View style={{ height: 20 }} />
      </LoginView>
      <Text style={styles.source}>{SOURCE}</Text>
    </>
  );
});

/**
 * Declared below its user, which works because ReportFigures reads it only when it renders, after
 * the whole module has run.
 */
const Subheading = ({ children }: { children: string }) => (
  <View style={styles.subheading}>
    <View style={styles.dot} />
    <Text style={styles.subtitle}>{children}</Text>
  </View>
);

const styles = StyleSheet.create({
  subheading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingTop: 6,
    paddingHorizontal: PD_20,
  },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: colors.link },
  subtitle: { fontSize: 14, lineHeight: 20, color: colors.title },
  rule: { marginBottom: 12, marginHorizontal: PD_20 },
  source: {
    marginTop: 8,
    marginHorizontal: PD_20,
    fontSize: 12,
    lineHeight: 18,
    textAlign: 'justify',
    color: colors.faint,
  },
});
