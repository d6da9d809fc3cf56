import { StyleSheet, View } from 'react-native';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { AwaitedPicture } from './AwaitedPicture';

type Props = {
  /** `code` of `useReport`. */
  code: string;
  /** What the mini-program has to offer. */
  line: string;
  /** On the content host. */
  picture?: string;
  isRounded?: boolean;
};

/** The foot of a report: the way to the same thing in the mini-program. */
export const CodeBand = ({
  code,
  line,
  picture = '/orv-app/major/bg-pk-share-bottom.png',
  isRounded = true,
}: Props) => (
  <View style={[styles.band, isRounded && styles.rounded]}>
    <AwaitedPicture path={picture} style={StyleSheet.absoluteFill} />
    <AwaitedPicture uri={code} style={styles.code} />
    <View style={styles.lines}>
      <Text style={styles.how}>长按识别二维码进入小程序</Text>
      <Text style={styles.what}>{line}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  band: { height: 80, flexDirection: 'row', alignItems: 'center', backgroundColor: colors.white },
  rounded: {
    overflow: 'hidden',
    borderBottomLeftRadius: radii.l,
    borderBottomRightRadius: radii.l,
  },
  code: { width: 55, height: 55, margin: 10, backgroundColor: '#F2F2F2' },
  lines: { flex: 1, gap: 4 },
  how: { fontSize: 14, lineHeight: 20, color: colors.title },
  what: { fontSize: 12, lineHeight: 17, color: colors.faint },
});
