/*
 * Draws one language test as a card, with its names on the left and the scores on the right. For
 * an American programme the panel holds one row with the total and the minimum of the item itself,
 * and the segments are not read. Otherwise each segment becomes a `Band`, with a dashed line
 * between two of them. Both forms build their rows from `Score`, whose caller decides the width.
 */
import { Fragment } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { LanguageRequirement, LanguageSegment } from '../records';

type Props = { item: LanguageRequirement; isAmerica?: boolean };

/**
 * Compared with the whole name, full-width brackets included. On a match the name is split, so
 * that the bracketed part can stand smaller on a line of its own.
 */
const NEW_TOEFL = '托福（新版）';
/**
 * The label shown and the field of the segment it is read from. The second words are property
 * names, so the capital in `Listening` matters.
 */
const SKILLS = [
  ['听力', 'Listening'],
  ['阅读', 'reading'],
  ['写作', 'writing'],
  ['口语', 'speaking'],
] as const;

/** What a programme asks for in one language test. */
export function LanguageItem({ item, isAmerica = false }: Props) {
  const isNewToefl = item.name === NEW_TOEFL;
  return (
    <View style={styles.card}>
      <View style={styles.names}>
        <Text style={styles.name}>{isNewToefl ? '托福' : item.name}</Text>
        {isNewToefl && <Text style={styles.small}>（新版）</Text>}
        {Boolean(item.ename) && <Text style={styles.small}>{item.ename}</Text>}
      </View>
      <View style={styles.panel}>
        {isAmerica ? (
          <View style={styles.scores}>
            <Score label="总分要求" value={item.total || '无要求'} style={styles.wideTotal} />
            <View style={styles.rule} />
            <Score label="小分要求" value={item.min || '无要求'} style={styles.rest} />
          </View>
        ) : (
          item.segments?.map((segment, index) => (
            <Fragment key={segment.id ?? index}>
              {index > 0 && (
                <Svg width="100%" height={1}>
                  <Line x1="4%" x2="96%" y1={0.5} y2={0.5} stroke="#D5DAE3" strokeDasharray="4 4" />
                </Svg>
              )}
              <Band segment={segment} />
            </Fragment>
          ))
        )}
      </View>
    </View>
  );
}

/**
 * One segment: its description, if there is one, above its scores. A missing total is shown as a
 * slash here, while the American row says 无要求.
 */
function Band({ segment }: { segment: LanguageSegment }) {
  // A slash counts as no score, like an empty or missing field. With `reading` at 22 and the rest
  // at a slash this is true, and all four columns appear, three of them with a slash. With nothing
  // but slashes it is false, and one picture takes the place of the four columns.
  const hasSubScores = SKILLS.some(([, field]) => segment[field] && segment[field] !== '/');
  return (
    <>
      {Boolean(segment.segment_desc) && (
        <View style={styles.band}>
          <SizedPicture source="orv-mp-taro/cuhk/lang-icon.png" width={12} style={styles.icon} />
          <Text style={styles.bandText}>{segment.segment_desc}</Text>
        </View>
      )}
      <View style={styles.scores}>
        <Score label="总分要求" value={segment.total || '/'} style={styles.total} />
        <View style={styles.rule} />
        {hasSubScores ? (
          SKILLS.map(([label, field]) => (
            <Score key={field} label={label} value={segment[field] || '/'} style={styles.rest} />
          ))
        ) : (
          <View style={styles.nothing}>
            <SizedPicture source="mobile/default/my-answer-kong.png" width={72} height={60} />
          </View>
        )}
      </View>
    </>
  );
}

/**
 * The value is shown as it comes, so the callers put in their own fallback for an empty one.
 */
const Score = ({ label, value, style }: { label: string; value: string; style: ViewStyle }) => (
  <View style={[styles.score, style]}>
    <Text style={styles.small}>{label}</Text>
    <Text style={styles.value}>{value}</Text>
  </View>
);

/**
 * `total` has a fixed width, so the upright rules of several bands stand in one line. `rest` lets
 * the other scores share what remains evenly.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', padding: 2, borderRadius: radii.m, backgroundColor: '#EFF4FF' },
  names: { width: 70, justifyContent: 'center', paddingHorizontal: 2, paddingVertical: 8 },
  name: {
    fontSize: 14,
    lineHeight: 20,
    fontWeight: '600',
    textAlign: 'center',
    color: colors.title,
  },
  small: { fontSize: 11, lineHeight: 16, textAlign: 'center', color: colors.faint },
  panel: { flex: 1, justifyContent: 'center', borderRadius: 6, backgroundColor: colors.white },
  scores: { flexDirection: 'row', alignItems: 'center' },
  score: { gap: 2, paddingHorizontal: 2, paddingVertical: 11 },
  value: {
    fontSize: 14,
    lineHeight: 20,
    fontWeight: '600',
    textAlign: 'center',
    color: colors.title,
  },
  total: { width: 80 },
  wideTotal: { width: 110 },
  rest: { flex: 1 },
  nothing: { flex: 1, alignItems: 'center' },
  rule: { width: 1, height: 28, backgroundColor: colors.line },
  band: {
    flexDirection: 'row',
    gap: 4,
    marginTop: 8,
    marginHorizontal: 8,
    paddingHorizontal: 6,
    paddingVertical: 4,
    borderRadius: radii.s,
    backgroundColor: colors.page,
  },
  icon: { marginTop: 2 },
  bandText: { flex: 1, fontSize: 11, lineHeight: 16, color: colors.text },
});
