/*
 * Lists new application dates, one timeline box for each group of rounds. The content is nested by
 * intake, then group, then date; the card flattens the first two levels into titled groups, and
 * `Timeline` draws the dates of one group.
 */
import { StyleSheet, View } from 'react-native';
import type { RoundGroup, RoundsContent } from '#/account/types';
import { CalendarCheck } from '#/ui/icons';
import { uniqueKeys } from '#/ui/lists/uniqueKeys';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { CardLabel } from './CardLabel';
import type { CardProps } from './CardProps';
import { roundText } from './cardRules';
import { cardStyles, RISE } from './cardStyles';

/**
 * Four dashes of 2.5, the dot of 8 and four gaps of 2 make 26; with the axis margins of -3 and 5
 * that is 28, the row's minimum height, so the line runs on from dot to dot.
 */
const DASHES = [0, 1, 2, 3];

export function ApplyTimeChange({ info: { content } }: CardProps<RoundsContent>) {
  // Content that isn't an array gives no groups, and an intake without children adds none. Missing
  // parts of the title stay blank: year 2025, enroll_time 秋 and no label give 2025年秋季入学:.
  const groups = (Array.isArray(content) ? content : []).flatMap(
    ({ year, enroll_time, children }) =>
      (children ?? []).map((group) => ({
        ...group,
        title: `${year ?? ''}年${enroll_time ?? ''}季入学${group.label ?? ''}:`,
      })),
  );
  // Two groups can have the same title, but React needs distinct keys among siblings.
  const keys = uniqueKeys(groups.map(({ title }) => title));
  return (
    <View style={cardStyles.body}>
      <CardLabel icon={CalendarCheck}>专业申请时间更新</CardLabel>
      {groups.map((group, index) => (
        <Timeline key={keys[index]} group={group} />
      ))}
    </View>
  );
}

function Timeline({ group: { title, head, children } }: { group: RoundGroup & { title: string } }) {
  // A head of 0, '0' or null gives the brand colour; a missing one becomes NaN and gets `RISE`.
  // The band below appends the alpha 2E, about 18%, so both colours must be six-digit hex.
  const color = Number(head) === 0 ? colors.brand : RISE;
  const dates = children ?? [];
  // Dates can repeat or be missing, so they need the same treatment as the titles.
  const keys = uniqueKeys(dates.map(({ time }) => time ?? ''));
  return (
    <View style={cardStyles.box}>
      <View style={styles.head}>
        <View style={[cardStyles.band, { backgroundColor: `${color}2E` }]} />
        <Text style={styles.title}>{title}</Text>
      </View>
      {dates.map(({ time, labelRound }, place) => (
        <View key={keys[place]} style={styles.date}>
          <Text style={[styles.text, styles.time]}>{time}</Text>
          <View style={styles.axis}>
            {place > 0 && DASHES.map((dash) => <View key={dash} style={styles.dash} />)}
            <View style={[styles.dot, { borderColor: color }]} />
          </View>
          <Text style={styles.text}>{roundText(place, dates.length, labelRound)}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { alignSelf: 'flex-start', marginBottom: 2 },
  title: { fontSize: 14, lineHeight: 20, fontWeight: '600', color: colors.title },
  date: { flexDirection: 'row', alignItems: 'flex-end', minHeight: 28 },
  text: { fontSize: 13, lineHeight: 18, color: colors.title },
  time: { width: 85, color: colors.text },
  axis: { alignItems: 'center', gap: 2, marginTop: -3, marginRight: 12, marginBottom: 5 },
  dash: { width: 1, height: 2.5, backgroundColor: '#B8BFCC' },
  dot: { width: 8, height: 8, borderWidth: 1.5, borderRadius: 4, backgroundColor: colors.white },
});
