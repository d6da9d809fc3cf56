/*
 * Draws the foot of a page around one consultant: portrait, name and position on the left, then an
 * outlined button and a filled one. The caller supplies the three actions, and each goes through
 * its own usePressGuard before a touch can start it. The variant changes the ground, the shadow
 * and the colour of the consultant's texts, while version changes nothing but the label of the
 * outlined button.
 */
import { StyleSheet, View } from 'react-native';
import type { Id } from '#/api/catalogue/Id';
import { optimizedImage } from '#/core/addresses/optimizedImage';
import { adaptW, PD_14, WIDTH } from '#/core/device/layout';
import { ShadowTop } from '../page/ShadowTop';
import { Portrait } from '../pictures/Portrait';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors, radii, spaces } from '../theme';
import { usePressGuard } from '../usePressGuard';

/** A consultant, as the records of schools, programmes and cases name theirs. */
export type BoothAdviser = {
  id: number;
  /** The address of the portrait. */
  ava?: string | null;
  name: string;
  /**
   * Joined with the position without a space, and a missing one adds nothing: 高级 and 顾问 read 高级顾问,
   * while null and 顾问 read 顾问.
   */
  level?: string | null;
  position?: string | null;
  /** How many students have asked this consultant. */
  talk_number?: number | null;
  /** The server's marks of this consultant's place on the page. They go back with a consultation. */
  booth_record_id?: Id | null;
  exclusive_id?: Id | null;
};

/**
 * The caller must make handleLeftAction fit the version: the foot switches the label between 打电话
 * and 约专家 but calls the same handler for both.
 */
type Props = {
  data?: BoothAdviser | null;
  /** "a" offers a call, everything else an appointment. */
  version?: 'a' | 'b';
  handleGoAdviser: () => void;
  handleLeftAction: () => void;
  handleGoClue: () => void;
  /** "overlay" lies over a picture. */
  variant?: 'default' | 'overlay';
};

const AVATAR = adaptW(34);

/** The foot of a page with one consultant in front of the student. */
export function FooterConsultantAB({
  data,
  version,
  handleGoAdviser,
  handleLeftAction,
  handleGoClue,
  variant = 'default',
}: Props) {
  // The guards are hooks, so they stand above the return for missing data: React needs the same
  // hooks in the same order on every render, also on the one where the consultant arrives.
  const goAdviser = usePressGuard(handleGoAdviser);
  const leftAction = usePressGuard(handleLeftAction);
  const goClue = usePressGuard(handleGoClue);
  if (!data) return null;

  const isOverlay = variant === 'overlay';
  // False in the default variant, which React Native skips in a style array. On a picture it
  // stands last in the array, so its white wins over the colours of name and position.
  const onPicture = isOverlay && styles.white;

  return (
    <View style={[styles.bar, !isOverlay && styles.ground]}>
      {!isOverlay && <ShadowTop />}
      <Touchable onPress={() => goAdviser()} style={styles.adviser}>
        <Portrait uri={optimizedImage(data.ava, { width: AVATAR, height: AVATAR })} size={AVATAR} />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={[styles.name, onPicture]}>
            {data.name}
          </Text>
          <Text numberOfLines={1} style={[styles.position, onPicture]}>
            {`${data.level ?? ''}${data.position ?? ''}`}
          </Text>
        </View>
      </Touchable>
      <Touchable onPress={() => leftAction()} style={[styles.button, styles.outlined]}>
        <Text style={styles.label}>{version === 'a' ? '打电话' : '约专家'}</Text>
      </Touchable>
      <Touchable onPress={() => goClue()} style={[styles.button, styles.filled]}>
        <Text style={[styles.label, styles.white]}>加微信</Text>
        <Text
          numberOfLines={1}
          style={styles.talks}
        >{`已有${data.talk_number ?? 0}位用户咨询`}</Text>
      </Touchable>
    </View>
  );
}

/**
 * The buttons are sized by their own styles and flex: 1 gives the consultant what is left, so a
 * long name is cut to its one line instead of pushing the buttons out.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.s,
    width: WIDTH,
    height: 67,
    paddingHorizontal: PD_14,
  },
  ground: { backgroundColor: colors.white },
  adviser: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1, marginLeft: spaces.s },
  name: { fontSize: 14, lineHeight: 20, fontWeight: '500', color: colors.title },
  position: { fontSize: 12, lineHeight: 17, color: colors.faint },
  white: { color: colors.white },
  button: {
    height: adaptW(42),
    borderWidth: 1,
    borderColor: colors.brand,
    borderRadius: radii.pill,
    justifyContent: 'center',
    alignItems: 'center',
  },
  outlined: { width: adaptW(72), backgroundColor: colors.white },
  filled: { minWidth: adaptW(112), paddingHorizontal: 10, backgroundColor: colors.brand },
  label: { fontSize: 14, lineHeight: 18, fontWeight: '500', color: colors.brand },
  talks: { fontSize: 10, lineHeight: 14, color: colors.white },
});
