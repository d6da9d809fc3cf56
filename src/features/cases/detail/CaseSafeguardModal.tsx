/*
 * Raises a layer with the guarantee as a picture that scrolls over a fixed background. The parent
 * owns visible: the backdrop, the back action and the cross just call onClose. The alt text joins
 * the words of GUARANTEE, so a screen reader can read what the picture shows.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { PD_14, WIDTH } from '#/core/device/layout';
import { X } from '#/ui/icons';
import { Layer } from '#/ui/layers/Layer';
import { useModalLock } from '#/ui/layers/useModalLock';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { colors } from '#/ui/theme';
import { GUARANTEE } from './guarantee';

/**
 * Sizes follow the screen's width: at 400 the box is 700 high and the statement starts 100 down,
 * leaving 600 for it to scroll in.
 */
const BOX = { width: WIDTH, height: 1.75 * WIDTH };
const STATEMENT_WIDTH = WIDTH - 2 * PD_14;

/** The service's word that its cases are real. */
export function CaseSafeguardModal({
  visible,
  onClose,
}: {
  visible: boolean;
  onClose: () => void;
}) {
  // Called on each render, open or not, as a hook must be; visible tells it which.
  useModalLock('case-safeguard-modal', visible);
  return (
    <Layer isOpen={visible} motion="rise" onBackdrop={onClose} onBack={onClose}>
      <View style={BOX}>
        <SizedPicture source="orv-app/case/safeguard-bg.png" {...BOX} style={styles.ground} />
        <ScrollView showsVerticalScrollIndicator={false} style={styles.statement}>
          <SizedPicture
            source="orv-app/case/safeguard-statement.png"
            alt={GUARANTEE.flat().join(' ')}
            width={STATEMENT_WIDTH}
            height={1.56 * STATEMENT_WIDTH}
          />
        </ScrollView>
        <Touchable aria-label="关闭" hitSlop={12} onPress={onClose} style={styles.close}>
          <X size={20} color={colors.faint} />
        </Touchable>
      </View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  ground: { position: 'absolute' },
  statement: { marginTop: 0.25 * WIDTH, marginHorizontal: PD_14 },
  close: { position: 'absolute', top: PD_14, right: PD_14 },
});
