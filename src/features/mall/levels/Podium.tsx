/*
 * Draws the top of the ranking as three columns, with the first place in the middle and larger.
 * PLACES fixes the order on screen, the sizes and the colours, and each column looks up its own
 * entry in the list, which must therefore be sorted by rank.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Avatar } from '#/account/profile/Avatar';
import { TopImage } from '#/api/levelImages';
import { PD_20 } from '#/core/device/layout';
import { numberFormat } from '#/core/text/numberFormat';
import { Crown } from '#/ui/icons';
import { Text } from '#/ui/text/Text';
import { radii, spaces } from '#/ui/theme';
import type { LevelRankEntry } from './loadLevels';
import { levelOf } from './memberLevels';
import { night } from './night';

/** From left to right. */
const PLACES = [
  { place: 2, size: 54, metal: '#C9D1DE', badges: TopImage[2] },
  { place: 1, size: 72, metal: '#F3CE7A', badges: TopImage[1] },
  { place: 3, size: 54, metal: '#D9A47C', badges: TopImage[1] },
];

/** The first three. A place that nobody holds keeps its frame. */
export function Podium({ list }: { list: readonly LevelRankEntry[] }) {
  // Crown and ring are drawn from PLACES alone, whereas avatar and badge need an entry. The ring
  // is 8 larger than the avatar because padding and border take 2 each on both sides: 80 around an
  // avatar of 72.
  return (
    <View style={styles.podium}>
      {PLACES.map(({ place, size, metal, badges }) => {
        // Places count from 1 and the list from 0, so place 2 reads list[1]. With two entries,
        // place 3 finds undefined here.
        const entry = list[place - 1];
        return (
          <View key={place} style={styles.place}>
            <Crown aria-label={`第${place}名`} size={size * 0.38} color={metal} fill={metal} />
            <View style={[styles.frame, { width: size + 8, height: size + 8, borderColor: metal }]}>
              {entry && <Avatar uri={entry.avatar} size={size} />}
            </View>
            <View style={styles.badge}>
              {entry && (
                <Image
                  source={badges[levelOf(entry.level_id).level]}
                  resizeMode="contain"
                  style={styles.fill}
                />
              )}
            </View>
            <Text numberOfLines={1} style={styles.name}>
              {entry?.username}
            </Text>
            <Text style={styles.value}>{numberFormat(entry?.contribute)}</Text>
          </View>
        );
      })}
    </View>
  );
}

/**
 * Columns line up at the bottom, so the larger middle one stands out at the top. The badge box and
 * the name have fixed heights, which keeps an empty place level with the others, and the negative
 * margin pulls the badge up over the ring.
 */
const styles = StyleSheet.create({
  podium: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    marginHorizontal: PD_20,
    paddingVertical: spaces.l,
    borderRadius: radii.l,
    backgroundColor: night.card,
  },
  place: { flex: 1, alignItems: 'center', paddingHorizontal: spaces.xs },
  frame: { padding: 2, borderWidth: 2, borderRadius: radii.pill },
  badge: { width: 52, height: 26, marginTop: -14 },
  fill: { width: '100%', height: '100%' },
  name: { height: 20, marginTop: 6, fontSize: 13, lineHeight: 20, color: night.text },
  value: { fontSize: 14, lineHeight: 20, fontWeight: '600', color: night.gold },
});
