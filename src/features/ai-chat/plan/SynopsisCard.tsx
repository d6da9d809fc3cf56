/*
 * Draws the card at the top of the plan: the student, the success rate, the experiences, the
 * number of entries and their spread over the gears, and a tip if there is one. SynopsisCard puts
 * the parts together, and ExperienceLine and Gears each work out their own from the same synopsis.
 * Values may be missing or come as text, so numbers are converted before they are tested.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { AwaitedPicture } from '#/ui/share/report/AwaitedPicture';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { GEARS } from '../gears';
import type { DialogSynopsis } from '../records';

/**
 * Each type is also the key of a list in the synopsis, and as const keeps it a literal so that the
 * lookup type-checks. The order here is the order on the card.
 */
const KINDS = [
  { type: 'internship', word: '实习', color: '#A94F00', backgroundColor: '#F9F2E7' },
  { type: 'competition', word: '竞赛', color: '#6701AA', backgroundColor: '#ECE6FA' },
  { type: 'scientific', word: '科研', color: '#438102', backgroundColor: '#BFF8CA' },
] as const;

function ExperienceLine({ synopsis }: { synopsis: DialogSynopsis }) {
  // Kinds with a missing or empty list go first, so that index counts the shown ones: with
  // competition and scientific alone, one separator stands between them and none in front.
  const kinds = KINDS.filter(({ type }) => synopsis[type]?.length);
  if (kinds.length === 0) return null;
  return (
    <Text numberOfLines={1} style={styles.small}>
      {kinds.map(({ type, word, ...look }, index) => (
        <Fragment key={type}>
          {index > 0 && <Text style={styles.separator}>{' | '}</Text>}
          <Text style={look}>{`\u2009${word}\u2009`}</Text> {synopsis[type]?.join('、')}
        </Fragment>
      ))}
    </Text>
  );
}

function Gears({ synopsis }: { synopsis: DialogSynopsis }) {
  // The gear's code completes the key, as in gear_zs, and a missing count becomes 0. The legend
  // shows zeros too, unlike the bar.
  const gears = GEARS.map(({ label, code, color }) => ({
    label,
    backgroundColor: code === 'zs' ? colors.brand : color,
    count: Number(synopsis[`gear_${code}`] ?? 0),
  }));
  // True for 0, '0' and a missing count alike, as Number(undefined) is NaN. The bar then keeps all
  // gears, and the placeholder's flex of 1 overrides their count, giving equal pieces. Otherwise
  // the pieces grow with their counts: 2, 1 and 3 take 2/6, 1/6 and 3/6, and gears at zero are
  // left out so they add no gap.
  const isEmpty = !Number(synopsis.choice_count);
  return (
    <View style={styles.gears}>
      <View style={styles.legend}>
        {gears.map(({ label, backgroundColor, count }) => (
          <View key={label} style={styles.entry}>
            <View style={[styles.dot, { backgroundColor }]} />
            <Text style={styles.small}>{`${label} ${count}个`}</Text>
          </View>
        ))}
      </View>
      <View style={styles.bar}>
        {gears
          .filter(({ count }) => isEmpty || count > 0)
          .map(({ label, backgroundColor, count }) => (
            <View
              key={label}
              style={[{ flex: count, backgroundColor }, isEmpty && styles.placeholder]}
            />
          ))}
      </View>
    </View>
  );
}

/**
 * entries is the length of the loaded list, while choice_count inside the synopsis is the server's
 * own figure.
 */
type Props = { synopsis: DialogSynopsis; entries: number; isOnPoster?: boolean };

/** Whose plan it is, and how it spreads over the gears. */
export function SynopsisCard({ synopsis, entries, isOnPoster = false }: Props) {
  // A limit that is missing or 0 falls back to 10, so three entries read 3/10. The line under it
  // takes choice_count on the page but entries on the poster, where both figures then agree. The
  // experiences are left off the poster. A success rate of 0 or none hides its badge, and trips
  // decides both the tip and the taller background.
  const { trips, success_rate, choice_limit, choice_count } = synopsis;
  return (
    <View style={styles.card}>
      <AwaitedPicture
        path={`orv-app/ai/detail_card_bg${trips ? '' : '_short'}.png`}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.entry}>
        <View style={styles.student}>
          <Text numberOfLines={1} style={styles.school}>
            {synopsis.cust_school_name}
          </Text>
          <Text numberOfLines={1} style={styles.small}>
            {synopsis.cust_major_name}·{synopsis.cust_gpa}分
          </Text>
        </View>
        {!!Number(success_rate) && (
          <View style={styles.rate}>
            <AwaitedPicture path="orv-app/ai/success_rate_bg.png" style={StyleSheet.absoluteFill} />
            <Text style={styles.rateCaption}>成功率</Text>
            <Text style={styles.rateValue}>{success_rate}%</Text>
          </View>
        )}
      </View>
      {!isOnPoster && <ExperienceLine synopsis={synopsis} />}
      <View style={styles.box}>
        <View>
          <Text style={styles.counter}>{`${entries}/${Number(choice_limit) || 10}`}</Text>
          <Text
            style={styles.tag}
          >{`项目已选${isOnPoster ? entries : (choice_count ?? 0)}个`}</Text>
        </View>
        <Gears synopsis={synopsis} />
      </View>
      {!!trips && (
        <>
          <View>
            <Svg width="100%" height={1}>
              <Line x2="100%" y1={0.5} y2={0.5} stroke="#B9CDEE" strokeDasharray="3 3" />
            </Svg>
          </View>
          <Text style={styles.small}>
            <Text style={styles.tip}>小澜提示：</Text>
            {trips.trips}
          </Text>
        </>
      )}
    </View>
  );
}

/**
 * The width of 345 is the 375 of the page's top less its padding of 15 on each side. entry serves
 * both the heading row and the legend items. The bar hides its overflow so that the outer pieces
 * follow its rounded ends.
 */
const styles = createAdaptiveStyleSheet({
  card: { width: 345, gap: 7, padding: 10 },
  student: { flex: 1 },
  school: { fontSize: 17, lineHeight: 24, fontWeight: '600', color: colors.title },
  small: { fontSize: 12, lineHeight: 17, color: '#364164' },
  separator: { color: '#A9B4C8' },
  rate: { width: 52, height: 40, justifyContent: 'center', alignItems: 'center' },
  rateCaption: { fontSize: 10, lineHeight: 13, color: colors.white },
  rateValue: { fontSize: 15, lineHeight: 19, fontWeight: '700', color: colors.white },
  box: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderRadius: radii.m,
    backgroundColor: colors.white,
  },
  counter: { fontSize: 18, lineHeight: 23, fontWeight: '700', color: colors.title },
  tag: { fontSize: 10, lineHeight: 14, color: colors.faint },
  gears: { width: 230, gap: 6 },
  legend: { flexDirection: 'row', justifyContent: 'space-between' },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  dot: { width: 6, height: 6, borderRadius: 3 },
  bar: { height: 5, flexDirection: 'row', gap: 1, overflow: 'hidden', borderRadius: 3 },
  placeholder: { flex: 1, borderRadius: 3 },
  tip: { fontWeight: '600', color: colors.brand },
});
