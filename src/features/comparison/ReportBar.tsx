/*
 * Draws the two buttons at the foot of a comparison, one to download the report and one to share
 * it. Both follow a single flag: while it is false they are disabled and the bar fades.
 */
import { StyleSheet, View } from 'react-native';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { ShadowTop } from '#/ui/page/ShadowTop';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';

type Props = { isReady: boolean; onDownload: () => void; onShare: () => void };

export function ReportBar({ isReady, onDownload, onShare }: Props) {
  // The arrows call the handlers without arguments, so the press event doesn't reach them.
  return (
    <View style={styles.foot}>
      <ShadowTop />
      <View style={[styles.bar, !isReady && styles.waiting]}>
        <Touchable disabled={!isReady} onPress={() => onDownload()} style={styles.button}>
          <Text style={styles.label}>下载对比报告</Text>
        </Touchable>
        <Touchable
          disabled={!isReady}
          onPress={() => onShare()}
          style={[styles.button, styles.share]}
        >
          <Text style={styles.label}>分享对比报告</Text>
        </Touchable>
      </View>
      <BottomSafeSpacer />
    </View>
  );
}

/**
 * The buttons split the row evenly: on a 360 wide screen each gets (360 - 2 * 20 - 10) / 2 = 155.
 */
const styles = StyleSheet.create({
  foot: { backgroundColor: colors.white },
  bar: { height: 67, flexDirection: 'row', gap: 10, paddingHorizontal: 20, paddingVertical: 10 },
  waiting: { opacity: 0.7 },
  button: {
    flex: 1,
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: radii.s,
    backgroundColor: colors.brand,
  },
  share: { backgroundColor: '#FF8400' },
  label: { fontSize: 18, lineHeight: 25, color: colors.white },
});
