/*
 * Shows the photos in a layer over the screen, starting at the one that was tapped, with its
 * caption and place below. The layer's value picks the first photo; from then on the viewer
 * reports a change of photo and the footer follows it through index. Saving a picture is recorded
 * through the caller's postAnalyticsData.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ClickTypes } from '#/api/analytics';
import { PD_20 } from '#/core/device/layout';
import type { PostRecord } from '#/ui/detail/PostRecord';
import { SystemBar } from '#/ui/header/SystemBar';
import { Layer } from '#/ui/layers/Layer';
import type { LayerControl } from '#/ui/layers/useLayer';
import { useModalLock } from '#/ui/layers/useModalLock';
import { PictureViewer } from '#/ui/pictures/PictureViewer';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import type { AlbumItem } from './albumRows';

type PhotosProps = {
  photos: readonly AlbumItem[];
  first: number;
  onClose: () => void;
  postAnalyticsData: PostRecord;
};

type Props = Pick<PhotosProps, 'photos' | 'postAnalyticsData'> & {
  /** Its value is the place of the photo that was tapped. */
  layer: LayerControl & { value?: number };
};

/** The album's photos over the whole screen. */
export function AlbumViewer({ layer: { isOpen, close, value = 0 }, ...others }: Props) {
  useModalLock('photo-album-viewer', isOpen);
  // The key ties the photos to the opening value: opened at another place they are mounted anew,
  // and index starts from there. Without it, useState could keep the index of the former opening.
  return (
    <Layer isOpen={isOpen} backdropColor="black" onBackdrop={close} onBack={close}>
      <SystemBar barStyle="light-content" />
      <Photos key={value} {...others} first={value} onClose={close} />
    </Layer>
  );
}

function Photos({ photos, first, onClose, postAnalyticsData }: PhotosProps) {
  // Counts from 0, the footer from 1: the third of five reads 3/5.
  const [index, setIndex] = useState(first);
  const { bottom } = useSafeAreaInsets();

  return (
    <>
      <PictureViewer
        images={photos.map(({ file_full_url, file_url }) => file_full_url || file_url || '')}
        initialIndex={first}
        onIndexChange={setIndex}
        onClose={onClose}
        onSave={(module_name) =>
          postAnalyticsData({ button_id: ClickTypes.SaveImage, module_name })
        }
      />
      <View style={[styles.footer, { bottom }]}>
        <Text numberOfLines={1} style={[styles.text, styles.caption]}>
          {photos[index]?.tag_name}
        </Text>
        <Text style={styles.text}>{`${index + 1}/${photos.length}`}</Text>
      </View>
    </>
  );
}

/**
 * The footer lies over the picture and takes no touches, so swipes that begin on it reach the
 * viewer.
 */
const styles = StyleSheet.create({
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    height: 44,
    paddingHorizontal: PD_20,
    pointerEvents: 'none',
  },
  text: { fontSize: 14, color: colors.white },
  caption: { flex: 1 },
});
