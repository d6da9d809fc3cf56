/*
 * Draws the head of the library: title picture, slogan and a field that looks like a search box
 * but is a button calling `onSearch`. Its two heights are shared with the library page, which
 * sizes the ground picture by one and uses the other for its scrolling.
 */
import { StyleSheet, View } from 'react-native';
import { BaseStyle, HEIGHT_NAVBAR, HEIGHT_STATUSBAR } from '#/core/device/layout';
import { Search } from '#/ui/icons';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii, spaces } from '#/ui/theme';

/**
 * The ground picture starts at the top of the page, behind status bar and header, while the banner
 * starts below them. With a status bar of 24 and a navigation bar of 44, the banner gets 230 - 24
 * - 44 = 162.
 */
export const GROUND_HEIGHT = 230;

/** It ends with the picture behind it, whatever the system's bar takes. */
export const BANNER_HEIGHT = GROUND_HEIGHT - HEIGHT_STATUSBAR - HEIGHT_NAVBAR;

export function LibraryBanner({ onSearch }: { onSearch: () => void }) {
  return (
    <View style={styles.banner}>
      <View>
        <SizedPicture
          alt="资料库"
          source="mobile/database/index/home-title-mini.png"
          width={78}
          height={25}
        />
        <Text style={styles.tag}>海量留学资料</Text>
      </View>
      <Text style={styles.motto}>让你的硕士留学申请更加得心应手</Text>
      <Touchable activeOpacity={0.9} onPress={onSearch} style={[BaseStyle.row, styles.search]}>
        <Text style={styles.hint}>搜索你感兴趣的资料</Text>
        <Search size={18} color={colors.link} />
      </Touchable>
    </View>
  );
}

/**
 * The tag is placed against the title picture: 82 from the left leaves a gap of 4 after its width
 * of 78.
 */
const styles = StyleSheet.create({
  banner: {
    height: BANNER_HEIGHT,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: spaces.l,
  },
  tag: {
    position: 'absolute',
    top: -6,
    left: 82,
    width: 72,
    borderRadius: radii.m,
    borderBottomLeftRadius: 0,
    overflow: 'hidden',
    backgroundColor: colors.white,
    fontSize: 10,
    lineHeight: 16,
    color: colors.link,
    textAlign: 'center',
  },
  motto: {
    marginTop: 6,
    marginBottom: spaces.m,
    fontSize: 13,
    lineHeight: 18,
    color: colors.white,
  },
  search: {
    alignSelf: 'stretch',
    height: 40,
    marginHorizontal: spaces.m,
    paddingHorizontal: spaces.m,
    borderRadius: radii.m,
    backgroundColor: colors.white,
  },
  hint: { flex: 1, fontSize: 14, color: colors.faint },
});
