/*
 * Shows the image store's pictures in a black layer, with a counter and a save button below them.
 * The store holds the list, the first index and the open flag, while Viewer keeps the index of the
 * picture now in view, which the counter and the save button read. Closing empties the store's
 * list in the same action that drops the flag, so the layer is then given no Viewer.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PD_14 } from '#/core/device/layout';
import { saveImageToAlbum } from '#/core/native/saveImageToAlbum';
import { SystemBar } from '#/ui/header/SystemBar';
import { Download } from '#/ui/icons';
import { Layer } from '#/ui/layers/Layer';
import { useLayerReport } from '#/ui/layers/useLayerReport';
import { PictureViewer } from '#/ui/pictures/PictureViewer';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { useImageStore } from './useImageStore';

/** The app-wide picture viewer. */
export const ImageModal = observer(function ImageModal() {
  // closeModal can be taken off the store and passed on because the store binds its methods to
  // itself.
  const { isModalOpen, urlList, index, closeModal } = useImageStore();
  // The copy is a plain array for the viewer, and making it reads the whole observable list, so a
  // picture added later also renders again.
  const images = urlList.slice();
  useLayerReport('image_modal_view', isModalOpen, { imageCount: images.length });

  return (
    <Layer
      isOpen={isModalOpen}
      backdropColor="black"
      // Only without pictures can it be touched.
      onBackdrop={closeModal}
      onBack={closeModal}
    >
      <SystemBar barStyle="light-content" />
      {images.length > 0 && (
        <Viewer
          key={`${index} ${images.join()}`}
          images={images}
          initialIndex={index}
          onClose={closeModal}
        />
      )}
    </Layer>
  );
});

type Props = { images: string[]; initialIndex: number; onClose: () => void };

function Viewer({ images, initialIndex, onClose }: Props) {
  // The initial value counts only on mounting, so the key given by ImageModal holds the index and
  // the addresses: another list or start makes a new Viewer. Opened at index 2 of 5 pictures, it
  // reads 3/5.
  const [index, setIndex] = useState(initialIndex);

  return (
    <>
      <PictureViewer
        images={images}
        initialIndex={initialIndex}
        onIndexChange={setIndex}
        onClose={onClose}
      />

      <View style={styles.footer}>
        <Text style={styles.position}>
          {index + 1}/{images.length}
        </Text>
        <Touchable
          aria-label="保存图片"
          hitSlop={10}
          onPress={() => saveImageToAlbum(images[index] ?? '')}
        >
          <Download size={24} color={colors.white} />
        </Touchable>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 50,
    height: 44,
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    paddingHorizontal: PD_14,
    pointerEvents: 'box-none',
  },
  position: { fontSize: 16, lineHeight: 22, color: colors.white, pointerEvents: 'none' },
});
