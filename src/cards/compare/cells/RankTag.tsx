/*
 * Draws one place in a ranking as a flat tag with a logo and the number. The same face serves both
 * forms: a plain view when there is no `onPress`, and a touchable with an arrow when there is one.
 * The brown is exported so that the larger rank cards match the tag.
 */
import { View } from 'react-native';
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { ChevronRight } from '#/ui/icons';
import { AwaitedPicture } from '#/ui/share/report/AwaitedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';

type Props = { type: string; rank: number | string; onPress?: () => void };

export const RANK_BROWN = '#6B2D1E';
/**
 * A type without an entry gets the `times` logo, so a new ranking needs its own line here.
 */
const LOGOS: Record<string, string> = { qs: 'QS', usnews: 'USnews' };

/** A place in a ranking, behind the ranking's logo. Without `onPress` it only tells. */
export function RankTag({ type, rank, onPress }: Props) {
  const face = (
    <>
      <AwaitedPicture
        path={`orv-app/univ/${LOGOS[type] ?? 'times'}.png`}
        style={type === 'qs' ? styles.narrowLogo : styles.logo}
      />
      <Text style={styles.text}>
        第<Text style={styles.rank}>{rank}</Text>名
      </Text>
    </>
  );
  if (!onPress) return <View style={styles.tag}>{face}</View>;
  // The arrow appears only here, as the sign that the tag can be pressed; `hitSlop` widens the
  // touch area of a low tag.
  return (
    <Touchable hitSlop={6} onPress={onPress} style={styles.tag}>
      {face}
      <ChevronRight size={8} strokeWidth={4} color={RANK_BROWN} />
    </Touchable>
  );
}

const styles = createAdaptiveStyleSheet({
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 18,
    paddingRight: 3,
    borderRadius: 2,
    backgroundColor: '#FFEDDF',
  },
  logo: { width: 48, height: 18 },
  narrowLogo: { width: 27, height: 18 },
  text: { marginLeft: 4, marginRight: 1, fontSize: 11, lineHeight: 16, color: RANK_BROWN },
  rank: { fontWeight: '600', fontVariant: ['tabular-nums'] },
});
