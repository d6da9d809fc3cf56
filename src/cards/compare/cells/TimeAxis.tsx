/*
 * Draws the dates of one intake as a short vertical axis, from the opening to the deadlines. Each
 * entry's `labelRound` decides its look: rounds 0 and 1 are steps with a circle and a caption,
 * later rounds show only the date and a badge. The entries are drawn in the order they arrive and
 * are not sorted, so the opening has to come first.
 */
import { View } from 'react-native';
import { adaptW, createAdaptiveStyleSheet } from '#/core/device/layout';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import type { Timeline } from '../records';
import { tableStyles } from '../tableStyles';

type Props = {
  data?: Timeline | null;
  /** 1: the smaller print of a picture. */
  type?: 0 | 1;
};

/** A programme's application dates for one intake. */
export function TimeAxis({ data, type = 0 }: Props) {
  if (!data) return null;
  // An empty record is what `attachIntakes` stores when a column has no dates for an intake, so it
  // shows a slash. A missing record, as in the adding column, draws nothing.
  if (Object.keys(data).length === 0) return <Text style={tableStyles.value}>/</Text>;

  const entries = data.children ?? [];
  return (
    <View>
      {entries.map(({ time, labelRound, global }, index) => {
        const round = Number(labelRound ?? 0);
        // With rounds 0 and 1 alone there are two entries, and the deadline gets no badge. With
        // rounds 0, 1 and 2 there are three, so the deadlines read Round 1 and Round 2.
        const isStep = round <= 1;
        // An only deadline is no round.
        const hasBadge = !isStep || (round === 1 && entries.length !== 2);
        // The connecting line belongs to the first entry and runs 8 past its bottom, towards the
        // next one. It is drawn before the circle, which therefore covers it.
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: the entries have nothing but their order
          <View key={index} style={[styles.entry, isStep && index === 0 && styles.first]}>
            {isStep && index === 0 && entries.length > 1 && <View style={styles.line} />}
            {isStep && <View style={styles.circle} />}
            {isStep && <Text style={styles.caption}>{round === 0 ? '开放申请' : '截止申请'}</Text>}
            <View style={styles.date}>
              <Text style={[tableStyles.value, { fontSize: adaptW(type ? 10 : 12) }]}>{time}</Text>
              {hasBadge && (
                <Text style={[styles.round, { fontSize: adaptW(type ? 6 : 8) }]}>
                  {`Round ${round}`}
                </Text>
              )}
            </View>
            {Number(global) === 1 && <Text style={styles.global}>国际生截止日期</Text>}
          </View>
        );
      })}
    </View>
  );
}

const styles = createAdaptiveStyleSheet({
  entry: { paddingLeft: 10 },
  first: { minHeight: 45 },
  line: {
    position: 'absolute',
    left: 2.5,
    top: 8,
    bottom: -8,
    width: 1,
    backgroundColor: '#E9EFFA',
  },
  circle: {
    position: 'absolute',
    left: 0,
    top: 5,
    width: 6,
    height: 6,
    borderWidth: 1,
    borderRadius: 3,
    borderColor: colors.brand,
    backgroundColor: colors.white,
  },
  caption: { fontSize: 11, lineHeight: 16, color: colors.faint },
  date: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 3 },
  round: {
    paddingHorizontal: 2,
    lineHeight: 12,
    color: '#F5710C',
    backgroundColor: '#FEF9EA',
    fontVariant: ['tabular-nums'],
  },
  global: {
    width: 70,
    marginVertical: 2,
    fontSize: 9,
    lineHeight: 14,
    textAlign: 'center',
    color: '#FCCD16',
    backgroundColor: '#FFF7E1',
  },
});
