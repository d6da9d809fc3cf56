/*
 * Lays out the card of 235 by 188 that stands for the course list when it is shared: school, title
 * and a drawn button. The button has no press handler, as the card is meant to be a picture. The
 * caller's `ref` goes to `MiniProgramShareCard`, which is how the owner gets hold of the picture.
 * The title reports its lines after layout, and the top padding is then set to suit.
 */
import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Play } from '#/ui/icons';
import { MiniProgramShareCard } from '#/ui/pictures/MiniProgramShareCard';
import type { PictureHandle } from '#/ui/pictures/PictureHandle';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { MeasuredText } from '#/ui/text/MeasuredText';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { SkyGround } from './SkyGround';

/**
 * An empty `schoolLogo` is allowed and gives the default logo. `ref` is an ordinary prop here and
 * is passed on without being used.
 */
type Props = { ref: Ref<PictureHandle>; majorName: string; schoolName: string; schoolLogo: string };

export function CourseShareCard({ ref, majorName, schoolName, schoolLogo }: Props) {
  // A title counts as short until it is measured, so a long one is laid out twice. Taking the
  // school row as 20 high, two lines end at 24 + 20 + 10 + 64 = 118, clear of the button at 188 -
  // 24 - 28 = 136; with 38 on top they would end at 132. The padding does not alter the title's
  // width, so the line count stays put and the renders settle.
  const [isLong, setLong] = useState(false);
  return (
    <MiniProgramShareCard ref={ref} style={styles.card}>
      <SkyGround style={[styles.ground, { paddingTop: isLong ? 24 : 38 }]}>
        <View style={styles.school}>
          <SizedPicture source={schoolLogo || 'orv-app/univ/default-share-logo.png'} width={20} />
          <Text numberOfLines={1} style={styles.name}>
            {schoolName}
          </Text>
        </View>
        <MeasuredText
          numberOfLines={2}
          onLines={(lines) => setLong(lines.length > 1)}
          style={styles.title}
        >
          {`${majorName}课程设置`}
        </MeasuredText>
        <View style={styles.button}>
          <Text style={styles.label}>立即查看</Text>
          <Play size={9} color={colors.white} fill={colors.white} />
        </View>
      </SkyGround>
    </MiniProgramShareCard>
  );
}

/**
 * The button is placed from the bottom, so a second title line does not push it down.
 */
const styles = StyleSheet.create({
  card: { width: 235, height: 188 },
  ground: { flex: 1, gap: 10, paddingHorizontal: 11 },
  school: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flex: 1, fontSize: 13, lineHeight: 20, color: colors.title },
  title: { fontSize: 24, lineHeight: 32, fontWeight: '800', color: colors.title },
  button: {
    position: 'absolute',
    left: 61,
    bottom: 24,
    width: 116,
    height: 28,
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    gap: 4,
    borderRadius: radii.pill,
    backgroundColor: colors.brand,
  },
  label: { fontSize: 13, fontWeight: '600', color: colors.white },
});
