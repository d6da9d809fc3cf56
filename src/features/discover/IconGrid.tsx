/*
 * Lays the icons out as picture tiles of fixed proportions, all derived from the screen's width.
 * One helper draws each tile by its place in the list, and a press hands the whole icon back to
 * the page.
 */
import { StyleSheet, View } from 'react-native';
import type { DiscoverIcon } from '#/api/records/home';
import { contentUrl } from '#/core/addresses/contentUrl';
import { adaptW, WIDTH } from '#/core/device/layout';
import { uniqueKeys } from '#/ui/lists/uniqueKeys';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Touchable } from '#/ui/Touchable';
import { tileName } from './tileName';

type Props = { icons: readonly DiscoverIcon[]; jumpLanmu: (icon: DiscoverIcon) => void };

const SIDE = adaptW(14);
const GAP = adaptW(8);
const INSIDE = WIDTH - 2 * SIDE;
const HALF = INSIDE / 2;
/**
 * A large and a small tile share each line of bricks, so this difference is the gap between them.
 * With a width of 375 and no scaling, a half is 173.5 and a small tile 169.5. Each column holds
 * one of both, so the two end level.
 */
const SMALL_WIDTH = HALF - adaptW(4);
const THIRD = INSIDE / 3;

const LARGE = { width: HALF, height: 0.49 * HALF };
const SMALL = { width: SMALL_WIDTH, height: 0.37 * SMALL_WIDTH };
const LOW = { width: THIRD, height: 0.48 * THIRD };

const PLACEHOLDER = contentUrl('orv-app/find/demo-2.png');

/** Four entries like bricks, and rows of three below them. */
export function IconGrid({ icons, jumpLanmu }: Props) {
  // Icons with neither id nor address all give an empty string here, so the list can hold
  // duplicates before `uniqueKeys`.
  const keys = uniqueKeys(icons.map(({ module_id, url }) => module_id ?? url ?? ''));
  // `place` counts through the whole list, so the lower rows add 4 back after slicing.
  const tile = (place: number, size: typeof LARGE) => {
    const icon = icons[place];
    if (!icon) return null;
    // `||` and not `??`: an empty address gets the placeholder too.
    const uri = icon.icon || PLACEHOLDER;
    return (
      <Touchable
        key={keys[place]}
        aria-label={tileName(icon.url, place)}
        onPress={() => jumpLanmu(icon)}
      >
        <CacheImage key={uri} source={{ uri }} resizeMode="stretch" style={size} />
      </Touchable>
    );
  };
  return (
    <View style={styles.grid}>
      <View style={styles.bricks}>
        <View style={styles.left}>
          {tile(0, LARGE)}
          {tile(2, SMALL)}
        </View>
        <View style={styles.right}>
          {tile(1, SMALL)}
          {tile(3, LARGE)}
        </View>
      </View>
      {icons.length > 4 && (
        <View style={styles.row}>{icons.slice(4).map((_, place) => tile(place + 4, LOW))}</View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { gap: GAP, marginHorizontal: SIDE },
  bricks: { flexDirection: 'row' },
  left: { width: HALF, gap: GAP, alignItems: 'flex-start' },
  right: { width: HALF, gap: GAP, alignItems: 'flex-end' },
  // A hair of room: phones add rounded widths, and three thirds may come to more than the whole.
  row: { flexDirection: 'row', flexWrap: 'wrap', rowGap: GAP, marginRight: -1 },
});
