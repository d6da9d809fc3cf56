/*
 * Shows the two overall scores facing each other, each above a coloured bar, with an icon and
 * title between them. The widths are those of the ordinary comparison rows, so the columns line up
 * with the rows below.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { AwaitedPicture } from '#/ui/share/report/AwaitedPicture';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { Dash } from './CommonUniv';
import type { UnivPkItem } from './records';
import { CELL_WIDTH, LEFT, RIGHT, TITLE_WIDTH } from './sides';

/**
 * Borrowed from the record, so the type follows that field.
 */
type Score = UnivPkItem['overall'];

/**
 * Only null and undefined become a dash, so a score of 0 is printed. Appending `00` adds a zero
 * alpha to the colour, which requires the side colours to be six-digit hex. The left bar fades out
 * towards the right and the right bar mirrors it, so both are strongest at the outer edge.
 */
const Side = ({ score, isLeft }: { score: Score; isLeft: boolean }) => (
  <View style={{ alignItems: isLeft ? 'flex-start' : 'flex-end' }}>
    <View style={styles.place}>
      {score === null || score === undefined ? (
        <Dash />
      ) : (
        <Text style={styles.score}>
          {score} <Text style={styles.unit}>分</Text>
        </Text>
      )}
    </View>
    <LinearGradient
      colors={isLeft ? [LEFT.color, `${LEFT.color}00`] : [`${RIGHT.color}00`, RIGHT.color]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={styles.bar}
    />
  </View>
);

export const RenderOverall = ({ leftData, rightData }: { leftData: Score; rightData: Score }) => (
  <View style={styles.row}>
    <Side score={leftData} isLeft />
    <View style={styles.middle}>
      <AwaitedPicture path="orv-app/univ-pk/score.png" style={styles.icon} />
      <Text style={styles.title}>综合得分</Text>
    </View>
    <Side score={rightData} isLeft={false} />
  </View>
);

/**
 * `place` has a fixed height so that a dash and a number leave the bars at the same level.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', marginTop: 5, marginBottom: 6 },
  place: { height: 32, justifyContent: 'center' },
  score: { fontSize: 20, fontWeight: '600', color: colors.title, fontVariant: ['tabular-nums'] },
  unit: { fontSize: 10, fontWeight: '400' },
  bar: { width: CELL_WIDTH, height: 5, borderRadius: 3 },
  middle: { width: TITLE_WIDTH, alignItems: 'center', gap: 3 },
  icon: { width: 14, height: 14 },
  title: { fontSize: 12, lineHeight: 17, fontWeight: '500', color: colors.title },
});
