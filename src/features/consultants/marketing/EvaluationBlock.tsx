/*
 * Shows what one student wrote about the consultant: who it is, the rating and the text in a
 * speech bubble. `ratingOf` turns the raw score into a label, a number and five shares, and the
 * stars are drawn from these shares. Without a usable score the rating row is left out and the
 * rest remains.
 */
import { StyleSheet, View } from 'react-native';
import { Star } from '#/ui/icons';
import { Portrait } from '#/ui/pictures/Portrait';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { ExpandableText } from '../ExpandableText';
import { Art } from './Art';
import { type EvaluateItem, ratingOf } from './marketingRules';

const ORANGE = '#FF7A2F';
/**
 * Also the full width of a filling, so a share of 1 covers the box exactly.
 */
const STAR_BOX = 17;

export function EvaluationBlock({ item }: { item: EvaluateItem }) {
  // Undefined for a missing score and also for 0, so no row of five empty stars appears. A score
  // of "4.8分" gives the value 4.8 and the higher of the two labels.
  const rating = ratingOf(item.score);
  // Each star is a grey box, an orange filling over its left part, and a white star on top. A
  // score of 4.3 fills four boxes and 0.3 * 17 = 5.1 of the fifth. The star follows the filling in
  // its own `View`, so that it is painted above the absolutely placed filling.
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <Portrait uri={item.avatar} size={36} />
        <View style={styles.student}>
          <Text numberOfLines={1} style={styles.name}>
            {item.name_cust}
          </Text>
          <Text numberOfLines={1} style={styles.admission}>
            {`录取信息：${(item.admission_info ?? '').replaceAll(' ', ' | ')}`}
          </Text>
        </View>
      </View>
      {rating && (
        <View style={styles.row}>
          <View style={[styles.row, styles.badge]}>
            <Art name={rating.icon} width={13} />
            <Text style={styles.label}>{rating.label}</Text>
          </View>
          {rating.stars.map((share, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a star is nothing but its place
            <View key={place} style={styles.star}>
              <View style={[styles.filling, { width: share * STAR_BOX }]} />
              <View>
                <Star size={12} color={colors.white} fill={colors.white} />
              </View>
            </View>
          ))}
          <Text style={styles.value}>{rating.value}</Text>
        </View>
      )}
      <View style={styles.bubble}>
        <View style={styles.pointer} />
        <Art name="quote-open" width={16} />
        <ExpandableText
          text={item.evaluate_cont}
          numberOfLines={6}
          fontSize={12}
          keepWhenFull
          whenExpanded={<Art name="quote-close" width={16} style={styles.closingQuote} />}
        />
      </View>
    </View>
  );
}

/**
 * The pointer is a square of 10 turned by 45 degrees and lifted by 5, so that half of it stands
 * out of the bubble. Its middle is at 13 + 5 = 18, which is also the middle of the portrait of 36
 * above. `overflow: 'hidden'` on the star cuts the filling to the rounded corners.
 */
const styles = StyleSheet.create({
  block: { gap: 8, marginBottom: 14 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  student: { flex: 1, marginLeft: 5 },
  name: { fontSize: 14, lineHeight: 20, fontWeight: '500', color: colors.title },
  admission: { fontSize: 11, lineHeight: 16, color: colors.text },
  badge: {
    marginRight: 5,
    paddingHorizontal: 7,
    borderRadius: radii.pill,
    backgroundColor: '#FFE9D6',
  },
  label: { fontSize: 11, lineHeight: 20, color: '#D95F0E' },
  star: {
    width: STAR_BOX,
    height: 16,
    justifyContent: 'center',
    alignItems: 'center',
    overflow: 'hidden',
    borderRadius: 3,
    backgroundColor: '#C9D1DE',
  },
  filling: { position: 'absolute', left: 0, height: 16, backgroundColor: ORANGE },
  value: { marginLeft: 4, fontSize: 14, fontWeight: '600', color: ORANGE },
  bubble: { marginTop: 2, padding: 12, borderRadius: radii.m, backgroundColor: colors.white },
  pointer: {
    position: 'absolute',
    top: -5,
    left: 13,
    width: 10,
    height: 10,
    transform: [{ rotate: '45deg' }],
    backgroundColor: colors.white,
  },
  closingQuote: { alignSelf: 'flex-end' },
});
