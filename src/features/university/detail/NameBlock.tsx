/*
 * Provides the two forms in which a university's logo, names and chips appear: a block whose logo
 * rises over the pictures above it, and a coloured band for a page without pictures. Both use the
 * same Names and Logo and differ in where the logo stands and whether it is filled.
 */
import { StyleSheet, View } from 'react-native';
import { optimizedImage } from '#/core/addresses/optimizedImage';
import { HEIGHT_HEADER, PD_14 } from '#/core/device/layout';
import { isSet } from '#/core/values/isSet';
import type { PostRecord } from '#/ui/detail/PostRecord';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { ChipRow } from './ChipRow';
import type { UnivBaseInfo } from './UnivBaseInfo';

type Props = { baseInfo: UnivBaseInfo; postAnalyticsData: PostRecord };

/**
 * Used for the picture request and for both logo styles; the white backing is 54, so it stands out
 * by half a unit on each side.
 */
const LOGO = { width: 53, height: 53 };

/** Under the pictures, at the top of the first box. */
export const NameBlock = (props: Props) => (
  <View style={styles.block}>
    <View style={styles.overPictures}>
      <Logo uri={props.baseInfo.imageurl} isFilled />
    </View>
    <Names {...props} />
  </View>
);

/** The top of a page that has no pictures. */
export const PlainHeaderCard = (props: Props) => (
  <View style={styles.band}>
    <Logo uri={props.baseInfo.imageurl} isFilled={!isSet(props.baseInfo.is_njstar)} />
    <View style={styles.beside}>
      <Names {...props} />
    </View>
  </View>
);

/**
 * The fragment adds no view of its own, so the parent's layout applies directly to the two names
 * and the chips.
 */
const Names = (props: Props) => (
  <>
    <Text style={styles.name}>{props.baseInfo.univ_name}</Text>
    <Text style={styles.english}>{props.baseInfo.univ_ename}</Text>
    <ChipRow {...props} />
  </>
);

/**
 * isFilled only puts white behind the picture itself; size, corners and backing stay the same.
 */
const Logo = ({ uri, isFilled }: { uri?: string | null; isFilled: boolean }) => (
  <View style={styles.backing}>
    <CacheImage
      source={{ uri: optimizedImage(uri, LOGO) }}
      resizeMode="contain"
      style={isFilled ? styles.filledLogo : styles.logo}
    />
  </View>
);

/**
 * The raised logo is 54 wide and 6 from the right edge, so it takes 60; the names' right margin of
 * 80 leaves 20 between them. With a top of -48 it reaches 6 into the block. The band adds the
 * header's height to its top padding, which keeps its content below the header.
 */
const styles = StyleSheet.create({
  block: { marginBottom: PD_14 },
  overPictures: { position: 'absolute', top: -48, right: 6 },
  band: {
    flexDirection: 'row',
    gap: 12,
    paddingTop: HEIGHT_HEADER + 20,
    paddingBottom: 25,
    paddingHorizontal: PD_14,
    backgroundColor: '#E8F1FF',
  },
  beside: { flex: 1 },
  backing: {
    width: 54,
    height: 54,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.m,
    backgroundColor: colors.white,
    boxShadow: '0 2px 8px rgba(38,62,110,0.14)',
  },
  logo: { ...LOGO, borderRadius: radii.m },
  filledLogo: { ...LOGO, borderRadius: radii.m, backgroundColor: colors.white },
  name: { marginRight: 80, fontSize: 18, lineHeight: 25, fontWeight: '500', color: colors.title },
  english: { marginTop: 2, marginRight: 80, fontSize: 13, lineHeight: 18, color: colors.faint },
});
