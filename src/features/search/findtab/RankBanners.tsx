/*
 * Shows the rankings as a row of picture banners that scrolls sideways. The sizes are worked out
 * once from the screen's width, and the row's height is exported because the school page needs it
 * to know where its filter bar stands. A tapped banner is recorded and then opens its ranking.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import { adaptW, PD_14, WIDTH } from '#/core/device/layout';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { PostRecord } from '#/ui/detail/PostRecord';
import { ChevronRight } from '#/ui/icons';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { TopRankItem } from './useTabTopRanksQuery';

/**
 * Sized so that about three banners fit side by side. On a width of 375: (375 - 18) / 3 - 10 =
 * 109.
 */
const BANNER_WIDTH = (WIDTH - 18) / 3 - 10;
/**
 * Keeps the proportion 11 to 8: a width of 109 gives about 79.3.
 */
const BANNER_HEIGHT = (BANNER_WIDTH * 8) / 11;

/**
 * Rounded up so that no part of a banner is cut off: 79.3 becomes 80, and 80 + 22 = 102. Of the
 * 22, 8 are the padding above the banners and the rest stays free below. The school page compares
 * scroll offsets with this number, so a change here also moves the point where its bar is pinned.
 */
export const BANNERS_HEIGHT = Math.ceil(BANNER_HEIGHT) + 22;

/**
 * The row keeps its full height even without ranks, so the caller leaves it out when there are
 * none. The badge needs `newest` to be 1 as a number or as text; null and undefined give no badge.
 * The picture's key is its address, so a changed picture mounts a new image.
 */
export function RankBanners({ ranks, post }: { ranks: readonly TopRankItem[]; post: PostRecord }) {
  const open = ({ id }: TopRankItem) => {
    post({ button_id: ClickTypes.RankDetail, related_id: id });
    newRouteTo(addressTo('rankdetail', { id }));
  };
  return (
    <ScrollView
      horizontal
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.banners}
    >
      {ranks.map((rank) => (
        <Touchable
          key={rank.id}
          activeOpacity={0.8}
          onPress={() => open(rank)}
          style={styles.banner}
        >
          <CacheImage
            key={rank.img}
            source={{ uri: rank.img }}
            resizeMode="cover"
            style={StyleSheet.absoluteFill}
          />
          {Number(rank.newest) === 1 && <Text style={styles.badge}>最新发布</Text>}
          <View style={styles.title}>
            <Text numberOfLines={1} style={styles.name}>
              {rank.name}
            </Text>
            <ChevronRight size={12} strokeWidth={3} color={colors.white} />
          </View>
          <Text numberOfLines={1} style={styles.line}>
            {`${rank.year ?? ''} ${rank.type ?? ''} `}
          </Text>
          <Text numberOfLines={1} style={styles.line}>
            {rank.rank_type}
          </Text>
        </Touchable>
      ))}
    </ScrollView>
  );
}

/**
 * `overflow: 'hidden'` on the banner clips the picture, which fills it, to the rounded corners.
 * The name's size follows the screen but never grows beyond 15.
 */
const styles = StyleSheet.create({
  row: { height: BANNERS_HEIGHT },
  banners: { gap: 10, paddingTop: 8, paddingHorizontal: PD_14 },
  banner: {
    width: BANNER_WIDTH,
    height: BANNER_HEIGHT,
    justifyContent: 'flex-end',
    paddingVertical: 8,
    paddingLeft: 8,
    paddingRight: 2,
    borderRadius: radii.m,
    overflow: 'hidden',
  },
  badge: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingHorizontal: 6,
    borderBottomLeftRadius: radii.m,
    overflow: 'hidden',
    fontSize: 9,
    lineHeight: 15,
    color: colors.white,
    backgroundColor: colors.danger,
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  name: {
    flexShrink: 1,
    fontSize: Math.min(15, adaptW(15)),
    lineHeight: 22,
    fontWeight: '700',
    color: colors.white,
  },
  line: { fontSize: 11, lineHeight: 15, color: colors.white },
});
