/*
 * Draws the top of a homepage: a square picture as wide as the screen, a dark gradient over it,
 * and on that the logo, name, button and two counts. Picture and shade are positioned absolutely,
 * so only the profile row and the rounded edge take up height, and whatever is drawn next covers
 * the rest of the square. The profile may still be an empty object: the default picture and zero
 * counts then stand in.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { HEIGHT_HEADER, PD_14, WIDTH } from '#/core/device/layout';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { SubjectLogo } from '../SubjectLogo';
import type { Profile } from './useHomepage';

/**
 * Chosen with `||`, so an empty `bg_pic` falls back to it just as a missing one does.
 */
const GROUND = 'orv-app/follow/homepage-ground.png';

type Props = { profile: Profile; type: number; button: ReactNode };

/** Its picture reaches down behind the first rows, which lie on it like a sheet. */
export const ProfileHead = ({ profile, type, button }: Props) => (
  <View>
    <View style={styles.ground}>
      <SizedPicture source={profile.bg_pic || GROUND} width={WIDTH} />
      <View style={[styles.ground, styles.shade]} />
    </View>
    <View style={styles.profile}>
      <SubjectLogo uri={profile.logo} size={60} type={type} />
      <View style={styles.words}>
        <View style={styles.line}>
          <Text numberOfLines={3} style={styles.name}>
            {profile.name}
          </Text>
          {button}
        </View>
        <Text numberOfLines={1} style={styles.figures}>
          {`${profile.feeds_num ?? 0} 动态  |  ${profile.focus_count ?? 0} 个用户已加入选校清单`}
        </Text>
      </View>
    </View>
    <View style={styles.edge} />
  </View>
);

/**
 * `ground` places both the picture's box and, inside it, the shade, which therefore fill the same
 * square. `profile` starts below `HEIGHT_HEADER` because the top bar floats over this view.
 */
const styles = StyleSheet.create({
  ground: { position: 'absolute', top: 0, left: 0, width: WIDTH, height: WIDTH },
  shade: { backgroundImage: 'linear-gradient(#0B1A3300 8%, #0B1A33B3 42%, #0B1A33E6)' },
  profile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: HEIGHT_HEADER + 56,
    marginBottom: 22,
    marginHorizontal: PD_14,
  },
  words: { flex: 1, gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1, fontSize: 18, lineHeight: 25, fontWeight: '600', color: colors.white },
  figures: { fontSize: 12, lineHeight: 17, color: '#FFFFFFD9' },
  edge: {
    height: 16,
    marginBottom: -1,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: colors.page,
  },
});
