/*
 * Draws the rank chart for two schools, with up to two tags per school underneath. The chart's
 * data comes from `rankChart`, and the same data serves the touchable canvas on the screen and the
 * still SVG in the report. Window changes inside the chart travel back out through the year
 * callback.
 */
import { StyleSheet, View } from 'react-native';
import { PD_14, WIDTH } from '#/core/device/layout';
import { ChartView } from '#/ui/chart/ChartView';
import { Text } from '#/ui/text/Text';
import { rankChart } from './rankChart';
import type { UnivPkItem } from './records';
import { LEFT, RIGHT } from './sides';

type Props = {
  datasLeft?: UnivPkItem;
  datasRight?: UnivPkItem;
  /** "svg" is for the report, and takes no touches. */
  type?: 'canvas' | 'svg';
  /** The first and the last year on show, "2021,2026", whenever the student moves them. */
  onSaveCurrentYear?: (years: string) => void;
};

/**
 * A school without tags still gets its empty column, so the other side's tags stay in their half.
 */
function Tags({ school, isLeft }: { school?: UnivPkItem; isLeft: boolean }) {
  const { color, chip } = isLeft ? LEFT : RIGHT;
  return (
    <View style={[styles.column, { alignItems: isLeft ? 'flex-start' : 'flex-end' }]}>
      {school?.tags?.slice(0, 2).map((tag) => (
        <Text key={tag} style={[styles.tag, { color, backgroundColor: chip }]}>
          {tag}
        </Text>
      ))}
    </View>
  );
}

/** How two schools' QS ranks have moved, and what stands out in that. */
export function ChartComponent({
  datasLeft,
  datasRight,
  type = 'canvas',
  onSaveCurrentYear,
}: Props) {
  // When this yields nothing, the chart's box stays empty at its full height and the tags keep
  // their place.
  const chart = rankChart(datasLeft, datasRight);
  return (
    <>
      <View style={styles.chart}>
        {chart && (
          <ChartView
            {...chart}
            renderer={type}
            isTouchable={type === 'canvas'}
            isStill={type !== 'canvas'}
            onReport={({ type: kind, startYear, endYear }) => {
              // Other kinds of report are ignored; a window from 2021 to 2026 goes out as
              // "2021,2026".
              if (kind === 'chart_window') onSaveCurrentYear?.(`${startYear},${endYear}`);
            }}
          />
        )}
      </View>
      <View style={styles.tags}>
        <Tags school={datasLeft} isLeft />
        <Tags school={datasRight} isLeft={false} />
      </View>
    </>
  );
}

/**
 * The negative margin cancels the padding of the surrounding section, so the chart can take the
 * full screen width.
 */
const styles = StyleSheet.create({
  chart: { width: WIDTH, height: 260, justifyContent: 'center', marginLeft: -PD_14 },
  tags: { flexDirection: 'row', marginTop: 10 },
  column: { flex: 1, gap: 5 },
  tag: { paddingHorizontal: 6, borderRadius: 2, fontSize: 11, lineHeight: 20 },
});
