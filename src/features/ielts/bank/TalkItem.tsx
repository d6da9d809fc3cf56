/*
 * Draws one talk of the question bank as a card: its name, how many people practised it, and how
 * far the user has come. A press anywhere on the card opens the talk at its first question through
 * `openTalk`. Figures that are missing count as 0.
 */
import { memo } from 'react';
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { Art, Backdrop } from '../page/Art';
import { tints } from '../page/tints';
import type { YasiTalk } from '../records';
import { openTalk } from './openTalk';

/**
 * Memoised by the identity of `item`, so a changed talk has to arrive as a new object; a field
 * changed in place would not redraw the card.
 */
export const TalkItem = memo(function TalkItem({ item }: { item: YasiTalk }) {
  // The status may be a number or a string, and `Number` lets 1 and '1' both count as new. It
  // decides on the badge and the name of the quarter together.
  const isNew = Number(item.quarter_status) === 1;
  // With 3 answered of 12 questions the bar gets 3 / 12 = 0.25 and is filled to 25%. A talk
  // without questions gets 0 instead of a division by zero, and `ProgressLine` caps the value at
  // 1, so 13 of 12 still ends at the track's edge.
  const answered = item.user_answered ?? 0;
  return (
    <Touchable activeOpacity={0.8} onPress={() => openTalk(item)} style={styles.card}>
      <PlainView style={styles.line}>
        {isNew && (
          <PlainView style={styles.badge}>
            <Backdrop name="new-question.png" />
            <PlainText style={styles.new}>新题</PlainText>
          </PlainView>
        )}
        <PlainText numberOfLines={1} style={styles.name}>
          {item.talk_name}
        </PlainText>
        {isNew && <PlainText style={styles.small}>{item.quarter_name}</PlainText>}
      </PlainView>
      <PlainView style={styles.line}>
        <Art name="talk_icon11.png" size={14} />
        <Text
          style={[styles.small, styles.students]}
        >{` 近期${item.answer_user ?? 0}人练习过`}</Text>
        <Art name="talk_icon22.png" size={14} />
        <Text style={styles.small}>{` ${item.answer_total ?? 0}条录音`}</Text>
      </PlainView>
      <PlainView style={styles.line}>
        <ProgressLine value={item.topic_count > 0 ? answered / item.topic_count : 0} />
        <PlainText style={styles.small}>
          {item.percent}
          {answered}/{item.topic_count}
        </PlainText>
      </PlainView>
    </Touchable>
  );
});

/** At 0 a dot remains. */
const ProgressLine = ({ value }: { value: number }) => (
  <PlainView style={styles.track}>
    <PlainView style={[styles.fill, { width: `${100 * Math.min(1, value)}%` }]} />
  </PlainView>
);

/**
 * The least width of `fill` equals its height, which is what makes the dot at 0. The three lines
 * share the fixed height of the card by `space-between`.
 */
const styles = createAdaptiveStyleSheet({
  card: {
    height: 100,
    marginHorizontal: 14,
    marginBottom: 10,
    padding: 13,
    justifyContent: 'space-between',
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  line: { flexDirection: 'row', alignItems: 'center' },
  badge: { marginRight: 6, paddingHorizontal: 6 },
  new: { fontSize: 10, lineHeight: 17, fontWeight: '600', color: colors.white },
  name: {
    flex: 1,
    marginRight: 8,
    fontSize: 16,
    lineHeight: 22,
    fontWeight: '600',
    color: colors.title,
  },
  small: { fontSize: 12, lineHeight: 16, color: colors.faint },
  students: { width: 120 },
  track: { flex: 1, height: 7, marginRight: 10, borderRadius: 4, backgroundColor: '#F8F9FF' },
  fill: { minWidth: 7, height: 7, borderRadius: 4, backgroundColor: tints.blue },
});
