/*
 * Draws the selected day's card for one event type, tinted by that type. `showsInFull` decides
 * between two bodies: an `EventEntry` for each entry, whose follow presses go up through
 * `onFollow`, or a summary with a button that hands the whole list to `onOpen`. The card keeps no
 * state, so what it shows follows from its props.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { ChevronRight } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { CalendarPicture } from '../CalendarPicture';
import type { CalendarEventType } from '../records';
import { EventEntry } from './EventEntry';
import { type EventList, showsInFull, summaryOf, tintOf, typeName } from './entries';
import type { FollowTarget } from './toggleFollow';

type Props = {
  list: EventList;
  options: readonly CalendarEventType[];
  tab: number;
  onOpen: (list: EventList) => void;
  onFollow: (target: FollowTarget) => void;
};

/** The selected day's entries of one type: in full when they are few, else as one line. */
export function CardItem({ list, options, tab, onOpen, onFollow }: Props) {
  const { type, entries } = list;
  // A type without entries gets no card, so neither body below has to cope with an empty list.
  if (entries.length === 0) return null;
  // `ground` has to be a six-digit hex colour: the band below appends alpha digits to it, as in
  // `#ECF1FE00`, to fade from clear to solid.
  const { ground, title } = tintOf(type);

  // Two schools with 3 and 4 programmes give the pieces 'A、B', 2, '所学校共', 7 and '个专业', and the two
  // numbers get the larger `count` style. In the own view the same list is drawn in full.
  return (
    <View style={[styles.card, { backgroundColor: ground }]}>
      <CalendarPicture name={`type${type}`} width={64} style={styles.picture} />
      <Text style={[styles.title, { color: title }]}>{typeName(options, type)}</Text>
      {showsInFull(list, tab) ? (
        entries.map((entry, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: companies have no id
          <EventEntry key={index} type={type} entry={entry} onFollow={onFollow} />
        ))
      ) : (
        <View style={styles.panel}>
          <Text style={styles.summary}>
            {summaryOf(list).map((piece, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: a piece is its place
              <Text key={index} style={typeof piece === 'number' && styles.count}>
                {piece}
              </Text>
            ))}
          </Text>
          <Touchable onPress={() => onOpen(list)}>
            <LinearGradient colors={[`${ground}00`, `${ground}A6`, ground]} style={styles.band}>
              <Text style={styles.all}>查看全部</Text>
              <ChevronRight size={13} color={colors.brand} />
            </LinearGradient>
          </Touchable>
        </View>
      )}
    </View>
  );
}

/**
 * The panel's bottom margin of -10 cancels the card's padding of 10, so the white panel reaches
 * the card's lower edge, where `overflow: 'hidden'` cuts it to the rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    gap: 8,
    marginHorizontal: 12,
    marginBottom: 10,
    padding: 10,
    overflow: 'hidden',
    borderRadius: radii.l,
  },
  picture: { position: 'absolute', top: 0, right: 12 },
  title: { height: 26, marginLeft: 4, fontSize: 16, lineHeight: 26, fontWeight: '600' },
  panel: {
    marginBottom: -10,
    borderTopLeftRadius: radii.m,
    borderTopRightRadius: radii.m,
    backgroundColor: colors.white,
  },
  summary: {
    paddingHorizontal: 12,
    paddingTop: 12,
    fontSize: 14,
    lineHeight: 22,
    color: colors.title,
  },
  count: { fontSize: 16, fontWeight: '600' },
  band: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', height: 40 },
  all: { fontSize: 13, lineHeight: 18, color: colors.brand },
});
