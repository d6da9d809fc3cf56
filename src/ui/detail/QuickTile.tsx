/*
 * Draws one small card: a logo on a coloured band, a country label in the corner, a title of up to
 * two lines and a rank at the bottom. The row supplies the picture and the first two texts, while
 * isCase picks other measures and leaves the rank out even when one is given.
 */
import { StyleSheet, View } from 'react-native';
import type { Id } from '#/api/catalogue/Id';
import { optimizedImage } from '#/core/addresses/optimizedImage';
import { CacheImage } from '../pictures/CacheImage';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors, radii } from '../theme';

/** A university, programme or case: seen before, or close to the one on show. */
export type QuickRow = {
  id: Id;
  title: string;
  univ_logo: string;
  country_name?: string | null;
  /** Of what was seen before: its place in the QS list. */
  qs?: Id | null;
  /** Of what is close: its place in the list of that name. */
  sort?: Id | null;
  sort_name?: string | null;
};

/**
 * The tile reads neither qs nor sort nor sort_name from its row: the line at the bottom is rank,
 * which the caller passes as finished text.
 */
type Props = { row: QuickRow; isCase: boolean; rank: string; onPress: () => void };

/**
 * The size asked of optimizedImage, larger than the 40 by 40 at which the style draws the logo.
 */
const LOGO = 60;

export function QuickTile({ row, isCase, rank, onPress }: Props) {
  const logo = optimizedImage(row.univ_logo, { width: LOGO, height: LOGO });
  return (
    <Touchable onPress={onPress} style={[styles.tile, isCase && styles.caseTile]}>
      <View style={[styles.band, isCase && styles.caseBand]}>
        <CacheImage source={{ uri: logo }} style={styles.logo} resizeMode="contain" />
      </View>
      {row.country_name && <Text style={styles.country}>{row.country_name}</Text>}
      <Text numberOfLines={2} style={styles.title}>
        {row.title}
      </Text>
      {rank && !isCase && (
        <Text numberOfLines={1} style={styles.rank}>
          {rank}
        </Text>
      )}
    </Touchable>
  );
}

/**
 * The heights belong together. Band 64, margin 6 and two lines of 17 end at 104, and the rank lies
 * from 117 to 133 of 141. A case ends at 70 + 6 + 34 = 110 of 118. Whatever is taller is cut off
 * by overflow, which also rounds the outer corner of the country label.
 */
const styles = StyleSheet.create({
  tile: {
    width: 111,
    height: 141,
    borderRadius: radii.m,
    overflow: 'hidden',
    alignItems: 'center',
    backgroundColor: colors.page,
  },
  caseTile: { height: 118 },
  band: {
    width: '100%',
    height: 64,
    paddingTop: 18,
    alignItems: 'center',
    backgroundColor: colors.brandSoft,
  },
  /** The logo stands lower: the case has no rank below. */
  caseBand: { height: 70, paddingTop: 24 },
  logo: { width: 40, height: 40, borderRadius: radii.s, backgroundColor: colors.white },
  country: {
    position: 'absolute',
    top: 0,
    left: 0,
    paddingHorizontal: 6,
    borderBottomRightRadius: radii.m,
    fontSize: 10,
    lineHeight: 16,
    color: colors.white,
    backgroundColor: colors.brand,
  },
  title: {
    marginTop: 6,
    paddingHorizontal: 8,
    fontSize: 12,
    lineHeight: 17,
    textAlign: 'center',
    color: colors.title,
  },
  rank: {
    position: 'absolute',
    bottom: 8,
    maxWidth: 99,
    paddingHorizontal: 6,
    borderRadius: radii.s,
    fontSize: 10,
    lineHeight: 16,
    color: colors.brand,
    backgroundColor: colors.brandSoft,
  },
});
