import { type ReactNode, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { CircleX } from '#/ui/icons';
import { Layer } from '#/ui/layers/Layer';
import type { LayerControl } from '#/ui/layers/useLayer';
import { useModalLock } from '#/ui/layers/useModalLock';
import { Touchable } from '#/ui/Touchable';
import { colors } from '#/ui/theme';
import { Backdrop } from './Art';

type Props = {
  layer: LayerControl;
  ground: string;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A card in the middle of the screen that lies on a picture, with a cross under it. */
export function PictureCard({ layer: { isOpen, close }, ground, style, children }: Props) {
  useModalLock('ielts-card', isOpen);
  const [hasPicture, setHasPicture] = useState(false);
  return (
    <Layer isOpen={isOpen} onBackdrop={close} onBack={close}>
      <View style={[styles.card, !hasPicture && styles.plain, style]}>
        <Backdrop name={ground} onLoad={() => setHasPicture(true)} />
        {children}
      </View>
      <Touchable aria-label="关闭" onPress={close} style={styles.close}>
        <CircleX size={32} strokeWidth={1.25} color={colors.white} />
      </Touchable>
    </Layer>
  );
}

const styles = createAdaptiveStyleSheet({
  card: { width: '90%', flexShrink: 1 },
  /** Not under the picture, which has a shape of its own. */
  plain: { borderRadius: 16, backgroundColor: colors.white },
  close: { padding: 16 },
});
