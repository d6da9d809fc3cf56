/*
 * Draws one success case as a white card: the offer letter, the university and programme, and some
 * facts about the student. `caseLines` decides which facts there are, one line or three. The row
 * brings the light card's body with it, so that consecutive rows look like a single card.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { RankBadge } from '#/cards/schools/RankBadge';
import { isSet } from '#/core/values/isSet';
import { PlainText as Text } from '#/ui/lists/PlainText';
import { PlainView as View } from '#/ui/lists/PlainView';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Touchable } from '#/ui/Touchable';
import { colors, radii } from '#/ui/theme';
import { Art } from './Art';
import { cardStyles } from './cardStyles';
import { caseLines, type SuccessCaseItem } from './marketingRules';

/**
 * `onPress` is not told which case was pressed; every row does the same.
 */
type Props = { item: SuccessCaseItem; onPress: () => void };

/**
 * A missing programme leaves just the word "offer". The lines can use their icon as key because
 * `caseLines` never returns the same icon twice.
 */
export const SuccessCaseRow = memo(function SuccessCaseRow({ item, onPress }: Props) {
  // Decides whether there is a badge at all, so an unranked university shows none.
  const isRanked = isSet(item.qs_sort);
  return (
    <View style={cardStyles.body}>
      <Touchable activeOpacity={0.7} onPress={onPress} style={styles.card}>
        <View style={styles.letter}>
          <CacheImage source={{ uri: item.avatar_news_origin }} style={styles.letter} />
          <Text style={styles.strip}>OFFER</Text>
        </View>
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.university}>
            {item.auniv_news}
          </Text>
          <Text numberOfLines={1} style={styles.programme}>{`${item.majr_news ?? ''}offer`}</Text>
          {caseLines(item).map(({ icon, text }) => (
            <View key={icon} style={styles.line}>
              <Art name={icon} width={13} />
              <Text numberOfLines={1} style={styles.fact}>
                {text}
              </Text>
            </View>
          ))}
        </View>
        {isRanked && <RankBadge sort_name="qs" sort={item.qs_sort} />}
      </Touchable>
    </View>
  );
});

/**
 * The strip lies over the lowest 16 of the letter's 70, and its width has to match the 52 of
 * `letter`. The gap of 10 is a margin inside the body, so it shows the light card and not the
 * page's ground. The university's name keeps 28 free on the right, ranked or not.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: 12,
    marginBottom: 10,
    padding: 12,
    borderRadius: radii.m,
    backgroundColor: colors.white,
  },
  letter: { width: 52, height: 70 },
  strip: {
    position: 'absolute',
    bottom: 0,
    width: 52,
    fontSize: 10,
    lineHeight: 16,
    fontWeight: '700',
    textAlign: 'center',
    color: colors.white,
    backgroundColor: colors.brand,
  },
  texts: { flex: 1, gap: 2 },
  university: {
    marginRight: 28,
    fontSize: 16,
    lineHeight: 22,
    fontWeight: '600',
    color: colors.title,
  },
  programme: { marginBottom: 2, fontSize: 13, lineHeight: 19, color: colors.title },
  line: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  fact: { flex: 1, fontSize: 12, lineHeight: 18, color: colors.text },
});
