/*
 * Draws one line of the ranking: rank, avatar with a level badge, name and contribution. The page
 * uses it both for entries below the podium and for the member's own rank, so it relies on nothing
 * but the fields of one entry.
 */
import { Image, StyleSheet } from 'react-native';
import { Avatar } from '#/account/profile/Avatar';
import { VipImage } from '#/api/levelImages';
import { BaseStyle, PD_20 } from '#/core/device/layout';
import { numberFormat } from '#/core/text/numberFormat';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { spaces } from '#/ui/theme';
import type { LevelRankEntry } from './loadLevels';
import { levelOf } from './memberLevels';
import { night } from './night';

/**
 * The badge is looked up by the level number that levelOf gives for the id, not by the id itself.
 */
export function RankItem({ rank, avatar, level_id, username, contribute }: LevelRankEntry) {
  return (
    <PlainView style={[BaseStyle.row, styles.row]}>
      <PlainText style={styles.rank}>{numberFormat(rank)}</PlainText>
      <PlainView>
        <Avatar uri={avatar} size={44} />
        <Image
          source={VipImage[levelOf(level_id).level]}
          resizeMode="contain"
          style={styles.badge}
        />
      </PlainView>
      <PlainText numberOfLines={1} style={styles.name}>
        {username}
      </PlainText>
      <PlainText style={styles.label}>
        贡献值 <PlainText style={styles.value}>{numberFormat(contribute)}</PlainText>
      </PlainText>
    </PlainView>
  );
}

/**
 * When space is short the name gives way first, since rank and label do not shrink; it is also
 * held to 100 and one line. The auto margin moves the label to the right edge, and the negative
 * offsets let the badge hang over the avatar's corner.
 */
const styles = StyleSheet.create({
  row: {
    gap: spaces.m,
    height: 80,
    marginHorizontal: PD_20,
    borderBottomWidth: 1,
    borderColor: night.card,
  },
  rank: {
    flexShrink: 0,
    minWidth: 22,
    fontSize: 16,
    fontWeight: '600',
    color: night.faint,
    textAlign: 'center',
  },
  badge: { position: 'absolute', right: -5, bottom: -2, width: 20, height: 20 },
  name: { flexShrink: 1, maxWidth: 100, fontSize: 15, color: night.text },
  label: { flexShrink: 0, marginLeft: 'auto', fontSize: 12, color: night.faint },
  value: { fontSize: 15, fontWeight: '600', color: night.gold },
});
