/*
 * Lays out a share card: a cover, the chips for country and rank, one line of tags and a button.
 * Everything comes from the base information, and a missing rank or missing tags simply leave
 * their place empty.
 */
import { StyleSheet, View } from 'react-native';
import { contentUrl } from '#/core/addresses/contentUrl';
import { optimizedImage } from '#/core/addresses/optimizedImage';
import { RankChip } from '#/ui/detail/RankChip';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { MiniProgramShareBtn } from '#/ui/pictures/MiniProgramShareBtn';
import { Text } from '#/ui/text/Text';
import { CountryChip } from './ChipRow';
import { sharedRank } from './rankRules';
import type { UnivBaseInfo } from './UnivBaseInfo';

/**
 * Serves both as the size given to optimizedImage and as the style of the picture, so what is
 * asked for fits the box.
 */
const COVER = { width: 250, height: 120 };

/** What a university's mini-program card shows. */
export function ShareCardContent({ baseInfo }: { baseInfo: UnivBaseInfo }) {
  const { attach_share, imageurl, univ_tagurl } = baseInfo;
  // `||` lets an empty string fall through as well as null: first the picture made for sharing,
  // then the logo, then the default.
  const cover = attach_share || imageurl || contentUrl('orv-app/univ/default-share-logo.png');
  const rank = sharedRank(baseInfo);
  // Only attach_share may be cropped to fill the box; a logo or the default is shown whole. The
  // tags 'A' and 'B' become 'A |B ', cut off after one line.
  return (
    <>
      <CacheImage
        source={{ uri: optimizedImage(cover, COVER) }}
        resizeMode={attach_share ? 'cover' : 'contain'}
        style={COVER}
      />
      <View style={styles.texts}>
        <View style={styles.chips}>
          <CountryChip baseInfo={baseInfo} />
          {rank && <RankChip rank={rank} />}
        </View>
        <Text numberOfLines={1} style={styles.tags}>
          {univ_tagurl?.map(({ tag }) => `${tag ?? ''} `).join('|')}
        </Text>
      </View>
      <MiniProgramShareBtn text="一键查看院校动态" />
    </>
  );
}

const styles = StyleSheet.create({
  texts: { flex: 1, paddingTop: 10, paddingHorizontal: 10, overflow: 'hidden' },
  chips: { flexDirection: 'row', gap: 6 },
  tags: { marginTop: 7, fontSize: 11, lineHeight: 15, color: '#7B8495' },
});
