/*
 * Draws a scroll with a card on top, showing the portrait, name and number of honours, and below
 * it a timeline with one row for each entry in `tag`. Every row has the same fixed height and
 * draws its own piece of the vertical line, so the pieces join into one. The number on the card
 * comes from `tag_num`, not from the length of the list.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { AdviserProfile, HonorTag } from '#/cards/records';
import { PD_20, WIDTH } from '#/core/device/layout';
import { ChevronUp } from '#/ui/icons';
import { uniqueKeys } from '#/ui/lists/uniqueKeys';
import { Picture } from '#/ui/pictures/Picture';
import { Portrait } from '#/ui/pictures/Portrait';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { artwork } from '../artwork';
import { NIGHT } from '../night';
import { honourDate } from './profileTexts';

/**
 * Row height, track height and the start of the first line all depend on this. A gap or margin
 * between rows would break the line.
 */
const ROW = 60;

/** The card that counts a consultant's honours, and their timeline. */
export function HonourWall({ profile }: { profile: AdviserProfile }) {
  // A profile without honours still gets its card, with no rows under it.
  const honours = profile.tag ?? [];
  // Names may be missing or repeated, so they can't serve as React keys as they are. The keys are
  // matched to the honours by index, so both must keep the same order.
  const keys = uniqueKeys(honours.map(({ name }) => name ?? ''));
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <Picture source={artwork('honour-band')} style={styles.band} />
      <View style={styles.card}>
        <Picture
          source={artwork('honour-card')}
          contentFit="fill"
          style={StyleSheet.absoluteFill}
        />
        <Portrait uri={profile.ava} size={65} style={styles.avatar} />
        <Text numberOfLines={1} style={styles.title}>{`${profile.name ?? ''}的荣誉墙`}</Text>
        <Text style={styles.count}>
          共获得 <Text style={styles.figure}>{` ${profile.tag_num ?? 0} `}</Text>个荣誉
        </Text>
      </View>
      {honours.map((honour, index) => (
        <HonourRow key={keys[index]} honour={honour} isFirst={index === 0} />
      ))}
    </ScrollView>
  );
}

/**
 * The first row's line starts at half the height, 30 of 60, behind the middle of its mark, so that
 * nothing sticks out above the timeline. Later rows draw it from top to bottom.
 */
function HonourRow({ honour, isFirst }: { honour: HonorTag; isFirst: boolean }) {
  const { year, month } = honourDate(honour);
  return (
    <View style={styles.row}>
      <View style={styles.date}>
        <Text style={styles.year}>{year}</Text>
        <Text style={styles.text}>{month}</Text>
      </View>
      <View style={styles.track}>
        <View style={[styles.line, isFirst && styles.firstLine]} />
        <View style={styles.mark}>
          <ChevronUp size={12} strokeWidth={3} color={colors.white} />
        </View>
      </View>
      <Picture source={honour.icon ?? undefined} contentFit="fill" style={styles.badge} />
      <Text numberOfLines={2} style={[styles.text, styles.name]}>
        {honour.name}
      </Text>
    </View>
  );
}

/**
 * The band is absolute with `left: 0` and the full width, so it ignores the side padding of the
 * content. It is 147 high and the card starts at 32, so it reaches 115 down behind the card.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: PD_20, paddingBottom: 24 },
  band: { position: 'absolute', left: 0, width: WIDTH, height: 147, backgroundColor: NIGHT },
  card: {
    height: 195,
    marginTop: 32,
    marginBottom: 16,
    justifyContent: 'center',
    alignItems: 'center',
  },
  avatar: { borderWidth: 2, borderColor: colors.white },
  title: { marginTop: 12, fontSize: 20, lineHeight: 28, fontWeight: '600', color: colors.title },
  count: { marginTop: 4, fontSize: 14, lineHeight: 32, color: colors.text },
  figure: { fontSize: 24, fontWeight: '600', color: colors.brand },
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, height: ROW },
  date: { width: 44, alignItems: 'flex-end' },
  year: { fontSize: 12, lineHeight: 16, color: colors.faint },
  text: { fontSize: 16, lineHeight: 22, color: colors.title },
  name: { flex: 1 },
  track: { height: ROW, justifyContent: 'center', alignItems: 'center' },
  line: { position: 'absolute', top: 0, bottom: 0, width: 1, backgroundColor: '#C5D9FF' },
  firstLine: { top: ROW / 2 },
  mark: { padding: 2, borderRadius: 8, backgroundColor: colors.brand },
  badge: { width: 39, height: 39 },
});
