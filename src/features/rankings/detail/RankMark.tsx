/*
 * Draws the strip in the corner of a card: a badge with the rank and, if a change is known, an
 * arrow or a dash beside it. The numeric rank picks the badge's look, while the text on it prefers
 * rank_alias.
 */
import { StyleSheet } from 'react-native';
import { contentUrl } from '#/core/addresses/contentUrl';
import { TrendingDown, TrendingUp } from '#/ui/icons';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { Picture } from '#/ui/pictures/Picture';
import { colors, radii } from '#/ui/theme';
import type { RankRow } from '../records';

/**
 * In order of place, with rank 1 at index 0. A tint must be six-digit hex: the strip appends 00 to
 * it, which gives the same colour fully transparent at the far end.
 */
const MEDALS = [
  { picture: 'topOneBg', tint: '#FFDED1' },
  { picture: 'topTwoBg', tint: '#FFE2C4' },
  { picture: 'topThreeBg', tint: '#FBEEE1' },
];

/** The corner of a row's card: its place, and how that has changed. */
export function RankMark({ row: { rank, rank_alias, change_rank } }: { row: RankRow }) {
  // Rank 1 or '1' gives index 0. Rank 4 and a null rank (index -1) find no medal and take the
  // plain badge, whose long form starts at 100. Text that is no number becomes NaN and gets the
  // short one.
  const medal = MEDALS[Number(rank) - 1];
  const { picture, tint } = medal ?? {
    picture: Number(rank) >= 100 ? 'topFourBgLong' : 'topFourBg',
    tint: '#E6EFFF',
  };
  return (
    <PlainView style={styles.mark}>
      <PlainView
        style={[styles.strip, { backgroundImage: `linear-gradient(90deg, ${tint}, ${tint}00)` }]}
      />
      <PlainView style={styles.badge}>
        <Picture
          source={contentUrl(`orv-app/rankv2/${picture}.png`)}
          contentFit="fill"
          style={StyleSheet.absoluteFill}
        />
        <PlainText style={[styles.rank, medal && styles.onMedal]}>{rank_alias || rank}</PlainText>
      </PlainView>
      {change_rank != null && <Change places={Number(change_rank)} />}
    </PlainView>
  );
}

function Change({ places }: { places: number }) {
  // Zero means no change. NaN is falsy too, so a change that can't be read as a number also ends
  // as a dash.
  if (!places) return <PlainView style={styles.dash} />;
  // Positive is a rise: 3 gives the upward icon with 3, and -3 the downward icon, also with 3,
  // since icon and colour already tell the direction.
  const [Icon, color] = places > 0 ? [TrendingUp, colors.accent] : [TrendingDown, colors.good];
  return (
    <PlainView style={styles.change}>
      <Icon size={11} strokeWidth={2.5} color={color} />
      <PlainText style={[styles.places, { color }]}>{Math.abs(places)}</PlainText>
    </PlainView>
  );
}

const styles = StyleSheet.create({
  mark: { position: 'absolute', top: 0, left: 0, height: 17, flexDirection: 'row', gap: 5 },
  strip: { position: 'absolute', width: 120, height: 17, borderTopLeftRadius: radii.m },
  badge: { minWidth: 50, height: 22, marginTop: -4 },
  rank: {
    paddingHorizontal: 9,
    fontSize: 15,
    lineHeight: 22,
    fontWeight: '600',
    textAlign: 'center',
    color: '#1B3F8F',
  },
  onMedal: { color: colors.white },
  dash: { alignSelf: 'center', width: 8, height: 2, backgroundColor: '#B4B9C2' },
  change: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  places: { fontSize: 11, lineHeight: 17, fontWeight: '500' },
});
