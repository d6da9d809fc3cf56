/*
 * Shows the rank history of one row as a chart in a sheet, with a legend below. historyChart turns
 * the data into options, ChartView draws them, and visibility and the confirm handler pass
 * straight through to BaseModal.
 */
import { StyleSheet, View } from 'react-native';
import { ChartView } from '#/ui/chart/ChartView';
import { BaseModal } from '#/ui/dialogs/BaseModal';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import type { RankChartData } from '../records';
import { historyChart, LINE_COLOR } from './historyChart';

type Props = {
  isVisible: boolean;
  list?: RankChartData | null;
  title?: string;
  onConfirm: () => void;
  onCancel: () => void;
};

/**
 * Kept as text because ChartView takes it as a script beside the options. A year without a rank is
 * null in the series, so its tooltip shows '-' in place of a number.
 */
const TOOLTIP = `options.tooltip.formatter = function (points) {
  return '排名: ' + escapeHtml(points[0].value || '-');
};`;

/** One school's ranks over the years. */
export function RankChartModal({ list, title = '历年排名', onCancel, ...sheet }: Props) {
  // Null when no year has a rank, for instance with only null and 0. The body keeps its height of
  // 300 and shows the legend alone.
  const options = historyChart(list);
  return (
    <BaseModal
      {...sheet}
      title={title}
      lockName="rank-chart-modal"
      confirmText="查看详情"
      onClose={onCancel}
    >
      <View style={styles.body}>
        {options && (
          <ChartView options={options} script={TOOLTIP} renderer="svg" devicePixelRatio={1} />
        )}
        <View style={styles.legend}>
          <View style={styles.line}>
            <View style={styles.dot} />
          </View>
          <Text style={styles.hint}>可左右滑动查看更多排名</Text>
        </View>
      </View>
    </BaseModal>
  );
}

const styles = StyleSheet.create({
  body: { height: 300, justifyContent: 'flex-end', paddingHorizontal: 4 },
  legend: {
    height: 44,
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    gap: 8,
  },
  line: {
    width: 24,
    height: 2,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: LINE_COLOR,
  },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: LINE_COLOR },
  hint: { fontSize: 12, color: colors.faint },
});
