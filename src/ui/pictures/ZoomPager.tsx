/*
 * Measures the space it is given, then shows a gallery in it whose pictures are each fitted to
 * that frame. Taps, swipes and pulls from the gallery turn into `onClose`, unless a swipe or pull
 * happens while zoomed in. Each picture keeps its own ratio and loading status.
 */
import { Image } from 'expo-image';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { fitContainer, Gallery, type GalleryRefType } from 'react-native-zoom-toolkit';
import { TurningDots } from '../loading/TurningDots';
import { Text } from '../text/Text';
import { colors } from '../theme';

type Size = { width: number; height: number };

type Props = {
  images: string[];
  initialIndex?: number;
  onIndexChange?: (index: number) => void;
  /** A tap, or a pull downwards. */
  onClose: () => void;
  onLongPress?: (image: string) => void;
};

/** A slow pull counts from here on; a quick one at once. */
const PULL = 80;

/** Pictures to zoom and leaf through. It fills what it stands in. */
export function ZoomPager({
  images,
  initialIndex = 0,
  onIndexChange,
  onClose,
  onLongPress,
}: Props) {
  const gallery = useRef<GalleryRefType>(null);
  // Null until the first layout. The gallery waits for it, because `fitContainer` needs real sides
  // to work with.
  const [frame, setFrame] = useState<Size | null>(null);
  // Read from the gallery at the time of the gesture, so zooming needs no state here. Without a
  // gallery the scale counts as 1, not zoomed.
  const isZoomed = () => (gallery.current?.getState().scale ?? 1) > 1;

  return (
    <View style={styles.frame} onLayout={({ nativeEvent }) => setFrame(nativeEvent.layout)}>
      {frame && images.length > 0 && (
        <Gallery
          ref={gallery}
          data={images}
          initialIndex={initialIndex}
          keyExtractor={(image, index) => `${index} ${image}`}
          renderItem={(image) => <Picture image={image} frame={frame} />}
          tapOnEdgeToItem={false}
          onIndexChange={onIndexChange}
          onTap={onClose}
          onLongPress={(_event, index) => onLongPress?.(images[index] ?? '')}
          onSwipe={(direction) => {
            // While a picture is zoomed, a downward move is for looking around in it and must not
            // close the viewer.
            if (direction === 'down' && !isZoomed()) onClose();
          }}
          onPanEnd={({ translationX, translationY }) => {
            // The pull must also be steeper than it is wide, so that leafing doesn't close: 100
            // down and 30 across counts, 100 down and 120 across doesn't, and neither does exactly
            // 80 down.
            const isPull = translationY > PULL && translationY > Math.abs(translationX);
            if (isPull && !isZoomed()) onClose();
          }}
        />
      )}
    </View>
  );
}

/** As large as the frame allows. Its own edges, not the frame's, then hold it while it is zoomed. */
function Picture({ image, frame }: { image: string; frame: Size }) {
  // The frame's own ratio lets the box fill the frame while loading. Once a picture of 1000 by 500
  // has loaded in a frame of 400 by 800, the ratio becomes 2 and the box 400 by 200.
  const [ratio, setRatio] = useState(frame.width / frame.height);
  const [status, setStatus] = useState<'loading' | 'loaded' | 'failed'>('loading');
  return (
    <View style={[styles.picture, fitContainer(ratio, frame)]}>
      <Image
        source={image}
        contentFit="contain"
        style={StyleSheet.absoluteFill}
        onLoad={({ source: { width, height } }) => {
          setStatus('loaded');
          // A side of 0 would give a ratio of 0 or one that isn't finite, so the frame's ratio
          // stays.
          if (width && height) setRatio(width / height);
        }}
        onError={() => setStatus('failed')}
      />
      {status === 'loading' && <TurningDots />}
      {status === 'failed' && <Text style={styles.failure}>图片加载失败</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, alignSelf: 'stretch' },
  picture: { justifyContent: 'center', alignItems: 'center' },
  failure: { fontSize: 14, lineHeight: 20, color: colors.faint },
});
