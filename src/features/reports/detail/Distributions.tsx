/*
 * Draws a list of points in two ways: as a ring with a legend, or as a row with a progress bar for
 * each point. Both take the same props, get a point's colour from its index through colourAt, and
 * write its figure through figureOf. That shared index is what makes a slice match its square in
 * the legend.
 */
import { StyleSheet, View } from 'react-native';
import { PD_20, WIDTH } from '#/core/device/layout';
import { RingChart } from '#/ui/chart/RingChart';
import { ProgressBar } from '#/ui/ProgressBar';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import type { Point } from './admissionReport';

/**
 * Split on single spaces into nine colours, so a doubled space would add an empty one.
 */
const PALETTE = '#1890ff #FFB84C #42B696 #FFB7B8 #91C445 #E7E7E7 #E616E2 #E61659 #6BE616'.split(
  ' ',
);
/**
 * These don't repeat as PALETTE does: from the fourth row on, the track is colors.page.
 */
const TRACKS = ['#F3F9FF', '#FFFBF6', '#F5FBF9'];

/**
 * Index 9 gives 9 % 9 = 0 and starts again at the first colour.
 */
const colourAt = (index: number) => PALETTE[index % PALETTE.length] ?? colors.link;

type Props = {
  /**
   * Each point's x is both its label and its key, so it should be unique within a list.
   */
  list: readonly Point[];
  isPercent?: boolean;
  /** May the reader see the figures? */
  loginShow?: boolean;
};

/**
 * On a screen 390 wide the ring gets 155 and a radius of 65. Below 340 the radius shrinks to fit:
 * 320 gives 120 and 60.
 */
const RING_WIDTH = WIDTH / 2 - 40;
const RADIUS = Math.min(65, RING_WIDTH / 2);

/**
 * The defaults sit here, so a caller that leaves both props out gets a visible percentage: 35
 * becomes '35%', or '35' with isPercent false. A hidden figure is '???' without a sign.
 */
const figureOf = ({ y }: Point, { isPercent = true, loginShow = true }: Props) =>
  loginShow ? `${y ?? ''}${isPercent ? '%' : ''}` : '???';

/** Shares as a ring, and their legend. */
export const DistributionPie = (props: Props) => (
  <View style={styles.pie}>
    <RingChart
      slices={props.list.map(({ y }, index) => ({ value: y, color: colourAt(index) }))}
      width={RING_WIDTH}
      height={150}
      radius={RADIUS}
      innerRadius={RADIUS - 20}
    />
    <View style={styles.legend}>
      {props.list.map((point, index) => (
        <View key={point.x} style={styles.entry}>
          <View style={[styles.square, { backgroundColor: colourAt(index) }]} />
          <Text numberOfLines={1} style={[styles.text, styles.name]}>
            {point.x}
          </Text>
          <Text style={[styles.text, styles.figure]}>{figureOf(point, props)}</Text>
        </View>
      ))}
    </View>
  </View>
);

/** A bar for each point. */
export const RateRows = (props: Props) =>
  props.list.map((point, index) => (
    <View key={point.x} style={styles.row}>
      <Text style={[styles.text, styles.label]}>{point.x}</Text>
      <ProgressBar
        value={Number(point.y)}
        width={WIDTH - 170}
        height={8}
        bgHeight={7}
        color={colourAt(index)}
        backgroundColor={TRACKS[index] ?? colors.page}
      />
      <Text style={[styles.text, styles.figure, styles.end]}>{figureOf(point, props)}</Text>
    </View>
  ));

/**
 * RateRows takes 170 off the screen's width for its bar: 60 for the label, 70 for the figure and
 * 40 for the padding. Change them together.
 */
const styles = StyleSheet.create({
  pie: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: PD_20,
    paddingVertical: 10,
  },
  legend: { width: WIDTH / 2, gap: 8, paddingLeft: 24 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  square: { width: 10, height: 10, borderRadius: 2 },
  text: { fontSize: 13, lineHeight: 18, color: colors.text },
  name: { flex: 1 },
  figure: { fontVariant: ['tabular-nums'], color: colors.title },
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 16, paddingHorizontal: PD_20 },
  label: { width: 60 },
  end: { width: 70, textAlign: 'right' },
});
