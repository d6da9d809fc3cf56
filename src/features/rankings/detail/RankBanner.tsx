/*
 * Draws the head of an edition: its picture, a pill with the year and a tab that leads to the
 * description. It holds no state; both taps go out through callbacks, and the caller decides what
 * opens.
 */
import { StyleSheet, View } from 'react-native';
import { HEIGHT, HEIGHT_HEADER, WIDTH } from '#/core/device/layout';
import { ChevronDown } from '#/ui/icons';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { RankLibInfo } from '../records';

/**
 * The bar's place, its pinning offset and the room above the rows are all counted from this
 * height. A screen 390 wide gives 260.
 */
export const BANNER_HEIGHT = WIDTH / 1.5;

type Props = { info: RankLibInfo; onYearOpen: () => void; onTipOpen: () => void };

export function RankBanner({
  info: { bgc, bgc_statement, color_v3, year },
  onYearOpen,
  onTipOpen,
}: Props) {
  // An empty color_v3 also falls back to the brand colour, hence || and not ??.
  const color = color_v3 || colors.brand;
  return (
    <View style={{ backgroundColor: color }}>
      <SizedPicture source={bgc} width={WIDTH} height={BANNER_HEIGHT} />
      <Touchable activeOpacity={0.8} onPress={onYearOpen} style={styles.pill}>
        <Text style={[styles.year, { color }]}>{year}</Text>
        <ChevronDown size={16} strokeWidth={3} color={color} />
      </Touchable>
      <Touchable aria-label="排名介绍" onPress={onTipOpen} style={styles.tab}>
        <CacheImage key={bgc_statement} source={{ uri: bgc_statement }} style={styles.statement} />
      </Touchable>
    </View>
  );
}

/**
 * The pill is out of the flow and centred by hand: at a width of 390, left is (390 - 96) / 2 =
 * 147. Its width stands in both lines and has to change in both.
 */
const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    top: HEIGHT_HEADER,
    left: (WIDTH - 96) / 2,
    width: 96,
    height: 26,
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    gap: 2,
    borderRadius: radii.pill,
    backgroundColor: colors.white,
    boxShadow: '0 2px 8px #00000026',
  },
  year: { fontSize: 20, lineHeight: 26, fontWeight: 'bold' },
  tab: { position: 'absolute', top: HEIGHT / 6 - 30, right: 0 },
  statement: { width: 24, height: 80 },
});
