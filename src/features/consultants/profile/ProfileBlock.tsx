/*
 * Draws the dark head of a consultant's page: portrait, name, honours chip, grade, two figures and
 * the introduction. Everything comes from the one `profile`, and missing numbers are shown as 0.
 * Pressing the portrait opens the album directly through the image store, while pressing the chip
 * is left to the caller through `onHonours`.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import type { AdviserProfile } from '#/cards/records';
import { HEIGHT_HEADER, PD_20 } from '#/core/device/layout';
import { stores } from '#/core/state/stores';
import { ChevronRight } from '#/ui/icons';
import { Picture } from '#/ui/pictures/Picture';
import { Portrait } from '#/ui/pictures/Portrait';
import { Touchable } from '#/ui/Touchable';
import { MutiRowText } from '#/ui/text/MutiRowText';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { artwork } from '../artwork';
import { NIGHT } from '../night';
import { gradeOf } from './profileTexts';

/**
 * `onHonours` can be reached only when `tag_num` is above 0. Null, missing and non-numeric values
 * fail that test, and the chip is not drawn.
 */
type Props = { profile: AdviserProfile; onHonours: () => void };

/** Who the consultant is, on the dark top of their page. */
export function ProfileBlock({ profile, onHonours }: Props) {
  const { name, ava, intro, tag_num, work_year, case_count } = profile;
  // An empty album disables the portrait's press, so the viewer is never opened with no pictures.
  const album = profile.adviser_pictures ?? [];
  // Takes the first two honours and then drops those without an icon; flatMap turns an empty array
  // into nothing. Icons 'a', null, 'c' give just 'a', as the third does not move up. With no icons
  // left the chip still shows its text.
  const badges = (profile.tag ?? []).slice(0, 2).flatMap(({ icon }) => icon || []);

  return (
    <View style={styles.block}>
      <Picture source={artwork('profile-ground')} style={StyleSheet.absoluteFill} />
      <View style={styles.person}>
        <Pressable
          role="button"
          aria-label="相册"
          disabled={album.length === 0}
          onPress={() => stores.imageStore.openModalList(album, 0)}
        >
          <Portrait uri={ava} size={65} />
        </Pressable>
        <View style={styles.texts}>
          <View style={styles.row}>
            <Text numberOfLines={1} style={styles.name}>
              {name}
            </Text>
            {Number(tag_num) > 0 && (
              <Touchable onPress={onHonours} hitSlop={8} style={styles.honours}>
                {badges.map((icon, index) => (
                  // biome-ignore lint/suspicious/noArrayIndexKey: two honours may have the same medal
                  <Picture key={index} source={icon} style={styles.icon} />
                ))}
                <Text numberOfLines={1} style={styles.small}>{`获得${tag_num}个荣誉`}</Text>
                <ChevronRight size={12} color={colors.white} />
              </Touchable>
            )}
          </View>
          <View style={styles.row}>
            <Picture source={artwork('grade')} style={styles.icon} />
            <Text style={styles.text}>{` ${gradeOf(profile)}`}</Text>
          </View>
        </View>
      </View>
      <View style={styles.figures}>
        <Text style={styles.word}>
          入司年限 <Text style={styles.figure}>{work_year ?? 0}</Text> 年
        </Text>
        <Text style={styles.word}>
          案例总数 <Text style={styles.figure}>{case_count ?? 0}</Text> 个
        </Text>
      </View>
      <MutiRowText numberOfLines={2} btnType={1} textStyle={styles.intro} btnStyle={styles.unfold}>
        {intro ?? ''}
      </MutiRowText>
    </View>
  );
}

/**
 * The top padding keeps the content clear of the header, which lies over this block. Shrinking is
 * weighted by width: if a name and a chip of 100 each are 50 too wide together, the name loses
 * about 0.5 and the chip 49.5. In `unfold` the padding of 10 enlarges the press area, and `bottom:
 * -10` makes up for it so the label does not move up. The wider right margin of `intro` leaves
 * room for that button.
 */
const styles = StyleSheet.create({
  block: { paddingTop: HEIGHT_HEADER + 8, paddingBottom: 18, backgroundColor: NIGHT },
  person: { flexDirection: 'row', alignItems: 'center', gap: 14, paddingHorizontal: PD_20 },
  texts: { flex: 1, gap: 6 },
  row: { flexDirection: 'row', alignItems: 'center' },
  name: { flexShrink: 1, fontSize: 22, lineHeight: 30, fontWeight: '600', color: colors.white },
  /** On a narrow phone it gives way to the name. */
  honours: {
    flexShrink: 100,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    height: 24,
    marginLeft: 10,
    paddingHorizontal: 6,
    borderRadius: radii.pill,
    backgroundColor: '#FFFFFF26',
  },
  icon: { width: 16, height: 16 },
  small: { flexShrink: 1, fontSize: 11, color: colors.white },
  text: { fontSize: 13, lineHeight: 20, color: colors.white },
  figures: { flexDirection: 'row', gap: 32, marginTop: 16, marginBottom: 10, marginLeft: PD_20 },
  word: { fontSize: 13, lineHeight: 26, color: '#FFFFFFB3' },
  figure: { fontSize: 20, fontWeight: '600', color: colors.white },
  intro: {
    marginBottom: 0,
    marginLeft: PD_20,
    marginRight: PD_20 + 24,
    fontSize: 13,
    lineHeight: 21,
    color: colors.white,
  },
  unfold: { position: 'absolute', right: 10, bottom: -10, marginBottom: 0, padding: 10 },
});
