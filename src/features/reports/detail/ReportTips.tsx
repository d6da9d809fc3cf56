/*
 * Draws a small link that opens a sheet of notes on the report's figures; useLayer holds the open
 * state that the link and the sheet share.
 */
import { StyleSheet } from 'react-native';
import { PD_20 } from '#/core/device/layout';
import { config } from '#/core/settings/config';
import { TipsModal } from '#/ui/dialogs/TipsModal';
import { ChevronRight } from '#/ui/icons';
import { useLayer } from '#/ui/layers/useLayer';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

/**
 * Joined into one string with a line for each note. It is built once when the module loads, so the
 * mail address is the one config held at that moment.
 */
const TIPS = [
  '1.该报告所采用的学校类型为互斥分布，归属于985大学的不再归属211，归属于211大学的不再归属于普通本科。',
  '2.该报告所采用的GPA计算方式为百分制，国内高校已根据其Grading Scheme的对应要求将绩点转为百分制，海外院校若只有绩点统计则未在本次统计范围内。',
  '3.该报告录取案例中的专业分布为申请者本科专业所对应的专业方向，具体专业方向分类详见Orvane留学官网。',
  `4.如对报告中的数据有任何疑问，请通过${config.admissionsMail}与我们取得联系。`,
].join('\n');

/** A link to how the figures were made. */
export function ReportTips() {
  // The link wraps open in an arrow function, so the press event isn't passed to it as an
  // argument.
  const sheet = useLayer();
  return (
    <>
      <Touchable onPress={() => sheet.open()} style={styles.link}>
        <Text style={styles.text}>报告说明</Text>
        <ChevronRight size={14} color={colors.faint} />
      </Touchable>
      <TipsModal
        modalVisible={sheet.isOpen}
        onClose={sheet.close}
        title="报告说明"
        desc={TIPS}
        textStyle={styles.tips}
        lockName="report-tips-modal"
      />
    </>
  );
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', paddingTop: 14, paddingHorizontal: PD_20 },
  text: { fontSize: 13, color: colors.faint },
  tips: { textAlign: 'justify' },
});
