/*
 * Shows a QR code with a hint on a picture card and saves the code to the album on a long press.
 */
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { saveImageToAlbum } from '#/core/native/saveImageToAlbum';
import type { LayerControl } from '#/ui/layers/useLayer';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { Art, artUrl } from '../page/Art';
import { PictureCard } from '../page/PictureCard';

/**
 * Used for both the picture shown and the one saved, so the two stay the same.
 */
const CODE = 'ecode3.png';

/** The invitation to the study group. */
export const YasiGroupModal = ({ layer }: { layer: LayerControl }) => (
  <PictureCard layer={layer} ground="ecode-bg.png" style={styles.card}>
    <Touchable
      aria-label="交流群二维码"
      activeOpacity={0.9}
      onLongPress={() => void saveImageToAlbum(artUrl(CODE))}
      style={styles.code}
    >
      <Art name={CODE} size={100} />
    </Touchable>
    <Text style={styles.hint}>长按二维码保存</Text>
  </PictureCard>
);

/**
 * By these numbers the code starts at 80 and is 100 high, so the hint at 180 begins where it ends.
 * Change one and the other has to follow.
 */
const styles = createAdaptiveStyleSheet({
  card: { height: 300 },
  code: { position: 'absolute', top: 80, right: 35 },
  hint: {
    position: 'absolute',
    top: 180,
    right: 40,
    fontSize: 13,
    lineHeight: 26,
    color: colors.text,
  },
});
