/*
 * Draws the bar with the report's two actions, tips and share, and hands both taps to the caller.
 * `FOOTER_HEIGHT` is exported because the filter dropdown must end above this bar, so the bar and
 * that reserve change together.
 */
import { View } from 'react-native';
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { ShadowTop } from '#/ui/page/ShadowTop';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { palette } from '../palette';
import { WarmButton } from '../WarmButton';

/** In design units. */
export const FOOTER_HEIGHT = 88;

export const ReportFooter = ({ onTips, onShare }: { onTips: () => void; onShare: () => void }) => (
  <View style={styles.bar}>
    <ShadowTop />
    <Touchable onPress={onTips} style={styles.tips}>
      <Text style={styles.tipsText}>省钱Tips</Text>
    </Touchable>
    <WarmButton text="分享我的留学预算" onPress={onShare} style={styles.share} />
  </View>
);

/**
 * Sharing takes 65% of the row; the tips button, with `flex: 1`, gets what is left after its
 * margin of 10.
 */
const styles = createAdaptiveStyleSheet({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: FOOTER_HEIGHT,
    paddingHorizontal: 14,
    backgroundColor: colors.white,
  },
  tips: {
    flex: 1,
    height: 46,
    marginRight: 10,
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: palette.orange,
    borderRadius: 23,
  },
  tipsText: { fontSize: 15, fontWeight: '600', color: palette.orange, textAlign: 'center' },
  share: { width: '65%' },
});
