/*
 * Draws the cells that set two schools side by side: plain text, tags, fees, strong subjects and
 * scores. Each cell gets `isLeft` and aligns its text by it, so that the right school's words end
 * at the right edge. RenderPros alone holds state, namely whether its list is unfolded; the others
 * are drawn from their props. RenderScore also needs the other school's value, to decide whether
 * its own side gets the thumb.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { ChevronDown, ThumbsUp } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import type { Fee, UnivPkItem } from './records';
import { LEFT, RIGHT } from './sides';

type Side = { isLeft: boolean };
type Score = UnivPkItem['overall'];

export const FOLDED_PROS = 5;

export const RenderText = ({ text, isLeft }: Side & { text: string }) => (
  <Text style={[styles.text, !isLeft && styles.right]}>{text}</Text>
);

/**
 * The tag is its own key, so the tags of one school have to differ.
 */
export const RenderCharacter = ({ univ_tag, isLeft }: Side & { univ_tag: string[] }) =>
  univ_tag.map((tag) => <RenderText key={tag} text={tag} isLeft={isLeft} />);

/**
 * A rough fee of 300 with the coin "元" reads "约 300 元". A null fee or coin draws nothing in its
 * place.
 */
export const RenderFee = ({ fee, coin, isLeft, isRough }: Side & Fee & { isRough: boolean }) => (
  <Text style={[styles.text, !isLeft && styles.right]}>
    {isRough && '约 '}
    <Text style={styles.figure}>{fee}</Text>
    {isRough && ' '}
    {coin}
  </Text>
);

/**
 * Five subjects fit the folded list, so no toggle is drawn; with six the list shows five and the
 * toggle unfolds the last.
 */
export function RenderPros({ pros, isLeft }: Side & { pros: NonNullable<UnivPkItem['pros']> }) {
  const [isExpanded, setExpanded] = useState(false);
  // The new angle becomes the target when `isExpanded` changes, and withTiming turns the arrow
  // there from wherever it stands, even in the middle of a turn.
  const turn = useAnimatedStyle(() => ({
    transform: [{ rotate: withTiming(isExpanded ? '-180deg' : '0deg', { duration: 500 }) }],
  }));
  return (
    <>
      {(isExpanded ? pros : pros.slice(0, FOLDED_PROS)).map(({ rank, cname_rs }) => (
        <Text key={cname_rs} style={[styles.subject, !isLeft && styles.right]}>
          <Text style={styles.figure}>#{rank}</Text> {cname_rs}
        </Text>
      ))}
      {pros.length > FOLDED_PROS && (
        <Touchable hitSlop={8} onPress={() => setExpanded(!isExpanded)} style={styles.toggle}>
          <Text style={styles.toggleText}>{isExpanded ? '收起' : '展开全部'}</Text>
          <Animated.View style={turn}>
            <ChevronDown size={12} color={colors.brand} />
          </Animated.View>
        </Touchable>
      )}
    </>
  );
}

/** An indicator. It wins against an empty value too, but not where the other side has no such field. */
export const RenderScore = ({ data, pkData, isLeft }: Side & { data: Score; pkData: Score }) => (
  <View style={[styles.score, { flexDirection: isLeft ? 'row' : 'row-reverse' }]}>
    <Text style={[styles.text, styles.figure]}>{data}</Text>
    {Number(data) > Number(pkData) && (
      <View role="img" aria-label="更高">
        <ThumbsUp size={12} strokeWidth={2.5} color={(isLeft ? LEFT : RIGHT).color} />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  text: { fontSize: 13, lineHeight: 18, color: colors.title },
  subject: { fontSize: 12, lineHeight: 17, color: colors.title },
  right: { textAlign: 'right' },
  figure: { fontWeight: '600', fontVariant: ['tabular-nums'] },
  toggle: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  toggleText: { fontSize: 12, lineHeight: 17, color: colors.brand },
  score: { alignSelf: 'stretch', justifyContent: 'space-between', alignItems: 'center' },
});
