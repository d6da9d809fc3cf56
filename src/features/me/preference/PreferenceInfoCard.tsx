/*
 * Shows either two rows of the student's background and plans or an invitation with a banner
 * behind the card. One emptiness test chooses between them, and the texts of the rows come from
 * preferenceLines. The page runs the same test to leave room for the banner, so the two have to
 * stay in step.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import type { UserInfo } from '#/account/types';
import { contentUrl } from '#/core/addresses/contentUrl';
import { adaptW, PD_14, WIDTH } from '#/core/device/layout';
import { ChevronRight } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { cardStyles } from '../cardStyles';
import { PreferenceRow } from './PreferenceRow';
import { backgroundLines, intentionLines, isPreferenceEmpty } from './preferenceLines';

/**
 * Were adaptW to leave numbers unchanged on a screen 375 wide, the banner's picture would be 315
 * wide and 0.076 × 315 = 23.94 high, and the banner would hang out by 47.94.
 */
const BANNER_WIDTH = WIDTH - adaptW(60);
const BANNER_PICTURE = 0.076 * BANNER_WIDTH;

/** How far the banner of an empty profile hangs out below the card. What follows keeps it free. */
export const BANNER_BELOW = BANNER_PICTURE + adaptW(24);

type Props = { data?: UserInfo['preference_format']; onPressEdit: () => void };

/** What the student has studied and wants to study, or an invitation to tell it. */
export function PreferenceInfoCard({ data, onPressEdit }: Props) {
  // No profile at all becomes an empty object and so leads to the invitation. A single set value,
  // such as a grade, is enough for the rows, which then mark the missing school and region.
  const preference = data?.data ?? {};
  const isEmpty = isPreferenceEmpty(preference);
  // The banner comes before the card, so the card is painted over its upper part and just the
  // strip below the card is seen. The header's link and the invitation both call onPressEdit.
  return (
    <View style={styles.place}>
      {isEmpty && (
        <View style={styles.banner}>
          <Image source={contentUrl('orv-app/mev2/application-file.png')} style={styles.steps} />
        </View>
      )}
      <View style={cardStyles.card}>
        <View style={cardStyles.header}>
          <Text style={cardStyles.title}>个人信息</Text>
          <Touchable hitSlop={12} onPress={onPressEdit} style={styles.edit}>
            <Text style={styles.editText}>更改</Text>
            <ChevronRight size={14} color={colors.faint} />
          </Touchable>
        </View>
        {isEmpty ? (
          <Invitation onPress={onPressEdit} />
        ) : (
          <>
            <PreferenceRow icon="mebg_icon" lines={backgroundLines(preference)} />
            <PreferenceRow icon="meyixiang_icon" lines={intentionLines(preference)} />
          </>
        )}
      </View>
    </View>
  );
}

/**
 * The whole strip is one touchable. The part that looks like a button is a plain view, so a press
 * on it counts as a press on the strip.
 */
const Invitation = ({ onPress }: { onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.invitation}>
    <Image source={contentUrl('orv-app/mev2/suo.png')} style={styles.lock} />
    <View style={styles.texts}>
      <Text style={styles.invite}>添加我的申学档案</Text>
      <Text style={styles.promise}>
        完善后可查看<Text style={styles.highlight}>可申请的项目</Text>
      </Text>
    </View>
    <View style={styles.button}>
      <Text style={styles.buttonText}>立即添加</Text>
    </View>
  </Touchable>
);

/**
 * A negative bottom pushes the banner out below the card. Of its 130 in height BANNER_BELOW can be
 * seen, and the rest lies behind the card. The picture sits at the lower end, above a padding that
 * is part of the adaptW(24) in BANNER_BELOW.
 */
const styles = StyleSheet.create({
  place: { marginTop: 12, marginHorizontal: PD_14 },
  banner: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: -BANNER_BELOW,
    height: 130,
    paddingBottom: adaptW(12),
    borderRadius: radii.l,
    justifyContent: 'flex-end',
    alignItems: 'center',
    backgroundImage: 'linear-gradient(90deg, #D3E4FF, #E4EEFF)',
  },
  steps: { width: BANNER_WIDTH, height: BANNER_PICTURE },
  edit: { flexDirection: 'row', alignItems: 'center' },
  editText: { fontSize: 13, lineHeight: 18, color: colors.faint },
  invitation: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 8 },
  lock: { width: adaptW(66.33), height: adaptW(66.33) },
  texts: { flex: 1, gap: 4 },
  invite: { fontSize: 15, lineHeight: 21, fontWeight: '600', color: colors.title },
  promise: { fontSize: 12, lineHeight: 17, color: colors.faint },
  highlight: { color: colors.brand },
  button: {
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: radii.pill,
    backgroundColor: colors.brand,
  },
  buttonText: { fontSize: 13, lineHeight: 18, fontWeight: '500', color: colors.white },
});
