/*
 * Lays a strip with the title and the search pill over the top of the page. The strip repeats the
 * upper part of the page's ground, so content that scrolls up vanishes behind it while the ground
 * seems to run on unbroken.
 */
import { StyleSheet, View } from 'react-native';
import { contentUrl } from '#/core/addresses/contentUrl';
import {
  adaptW,
  BaseStyle,
  HEIGHT_HEADER,
  HEIGHT_NAVBAR,
  HEIGHT_STATUSBAR,
  PD_14,
  WIDTH,
} from '#/core/device/layout';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';

type Props = {
  /** The page's ground, whose top lies behind the header too: the content passes between them. */
  ground: string;
  /** Its height by its width. */
  ratio: number;
  onSearch: () => void;
};

/**
 * Kept outside the component, so each render passes the same source objects.
 */
const LINE = { uri: contentUrl('orv-app/find/title_line.png') };
const SEARCH = { uri: contentUrl('orv-app/find/search_icon_1.png') };

export function FindHeader({ ground, ratio, onSearch }: Props) {
  // At full width the picture keeps its proportions, but it is never lower than the strip, which
  // would leave a gap. With a width of 375, a ratio of 2 gives 750, and a very small ratio falls
  // back to `HEIGHT_HEADER`. The height is also the picture's key, so a new ratio mounts a new
  // picture.
  const height = Math.max(HEIGHT_HEADER, WIDTH * ratio);
  return (
    <View style={styles.strip}>
      <View style={styles.ground}>
        <CacheImage
          key={height}
          source={{ uri: ground }}
          resizeMode="stretch"
          style={{ width: WIDTH, height }}
        />
      </View>
      <View style={styles.row}>
        <View>
          <CacheImage source={LINE} style={styles.line} />
          <Text style={[BaseStyle.f20, BaseStyle.w5, styles.title]}>发现</Text>
        </View>
        <Touchable aria-label="搜索" onPress={onSearch} style={styles.pill}>
          <CacheImage source={SEARCH} style={styles.icon} />
          <Text style={[BaseStyle.f12, styles.hint]}>搜一搜</Text>
        </Touchable>
      </View>
    </View>
  );
}

/**
 * The strip's fixed height and hidden overflow cut the ground off at the header's lower edge.
 */
const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: HEIGHT_HEADER,
    paddingTop: HEIGHT_STATUSBAR,
    overflow: 'hidden',
  },
  ground: { position: 'absolute', top: 0, left: 0 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: HEIGHT_NAVBAR,
    paddingHorizontal: PD_14,
  },
  line: { position: 'absolute', left: 0, bottom: -2, width: adaptW(40), height: adaptW(8) },
  title: { color: colors.title },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 30,
    paddingHorizontal: 12,
    borderRadius: radii.pill,
    backgroundColor: '#FFFFFF99',
  },
  icon: { width: 14, height: 14 },
  hint: { color: colors.text },
});
