/*
 * Offers the picture sources in a rising layer, one row for each and a last one to cancel. Whether
 * it is open is decided by the layer control, and a choice is only reported by its id; nothing is
 * picked or uploaded here.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { PICTURE_SOURCES, type PictureSource } from '#/navigation/web/uploadPicture';
import { Layer } from '#/ui/layers/Layer';
import type { LayerControl } from '#/ui/layers/useLayer';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

/**
 * onChoose doesn't close the layer: whoever holds the control has to do that.
 */
type Props = { layer: LayerControl; onChoose: (source: PictureSource) => void };

export function PictureSourceSheet({ layer, onChoose }: Props) {
  // The text serves as the key as well, so no two sources may have the same name.
  const row = (text: string, onPress: () => void) => (
    <TouchableOpacity key={text} role="button" onPress={onPress} style={styles.row}>
      <Text style={styles.text}>{text}</Text>
    </TouchableOpacity>
  );
  // Backdrop, back key and the cancel row all end in layer.close, and onChoose is not called.
  return (
    <Layer isOpen={layer.isOpen} motion="rise" onBackdrop={layer.close} onBack={layer.close}>
      {PICTURE_SOURCES.map(({ id, name }) => row(name, () => onChoose(id)))}
      {row('取消', layer.close)}
      <BottomSafeSpacer />
    </Layer>
  );
}

const styles = StyleSheet.create({
  row: {
    height: 50,
    justifyContent: 'center',
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
    backgroundColor: colors.white,
  },
  text: { fontSize: 16, color: colors.title },
});
