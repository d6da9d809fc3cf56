/*
 * Shows a photo behind a round opening and turns drags and pinches into a square area of its
 * pixels. The layer's value is the photo; while there is one, the inner component keeps a single
 * shared place, which both gestures rewrite through movePicture and the animated style draws.
 * Finishing reads that place, converts it with areaInFrame, closes the layer and hands photo and
 * area to the caller. Nothing is cut here.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import {
  GestureDetector,
  usePanGesture,
  usePinchGesture,
  useSimultaneousGestures,
} from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';
import { HEIGHT, WIDTH } from '#/core/device/layout';
import { Layer } from '#/ui/layers/Layer';
import type { LayerControl } from '#/ui/layers/useLayer';
import { useModalLock } from '#/ui/layers/useModalLock';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { areaInFrame, CENTRED, movePicture } from './crop';

export type Photo = { uri: string; width: number; height: number };
export type Area = ReturnType<typeof areaInFrame>;

type Props = {
  layer: LayerControl & { value: Photo | undefined };
  onDone: (photo: Photo, area: Area) => void;
};

/**
 * Diameter of the opening in points. Gestures, drawing, veil and final area must share this
 * number, or the area handed on would differ from what the circle shows.
 */
const FRAME = WIDTH - 40;

/** Lets the student draw and pinch a photo until the round frame shows what an avatar is to be. */
export function CropLayer({ layer, onDone }: Props) {
  const { isOpen, value: photo, close } = layer;
  useModalLock('avatar-crop-modal', isOpen);
  return (
    <Layer isOpen={isOpen} backdropColor="black" onBack={close}>
      {photo && (
        <Cropper
          key={photo.uri}
          photo={photo}
          onCancel={close}
          onDone={(area) => {
            // Closing first doesn't take the photo from the callback, which holds the one it was
            // rendered with.
            close();
            onDone(photo, area);
          }}
        />
      )}
    </Layer>
  );
}

type CropperProps = { photo: Photo; onCancel: () => void; onDone: (area: Area) => void };

function Cropper({ photo, onCancel, onDone }: CropperProps) {
  // A shared value instead of state: the gestures write it and the style reads it without a render
  // for each movement.
  const place = useSharedValue(CENTRED);
  const size = { width: photo.width, height: photo.height };

  const pan = usePanGesture({
    onUpdate: ({ changeX, changeY }) => {
      'worklet';
      // These are steps since the previous event, not totals since the touch began, because
      // movePicture adds them to the place already reached.
      place.set(movePicture(place.get(), { dx: changeX, dy: changeY }, size, FRAME));
    },
  });
  const pinch = usePinchGesture({
    onUpdate: ({ scaleChange }) => {
      'worklet';
      // This is a factor since the previous event: from zoom 1, two steps of 1.1 give 1.21, within
      // movePicture's limits of 1 and 5.
      place.set(movePicture(place.get(), { growth: scaleChange }, size, FRAME));
    },
  });

  const moved = useAnimatedStyle(() => {
    const { x, y, zoom } = place.get();
    // The translations stand before the scale, so x and y remain screen points: at zoom 2 an x of
    // 50 still shifts the picture by 50, not 100.
    return { transform: [{ translateX: x }, { translateY: y }, { scale: zoom }] };
  });
  // Points for each pixel at zoom 1, taken from the shorter side so that neither leaves a gap:
  // with a frame of 300, a photo of 900 by 600 gets 0.5 and is drawn 450 by 300. It has to agree
  // with the scale in crop.ts.
  const cover = FRAME / Math.min(size.width, size.height);

  return (
    <View style={styles.screen}>
      <GestureDetector gesture={useSimultaneousGestures(pan, pinch)} touchAction="none">
        <View aria-label="拖动或缩放照片" style={styles.field}>
          <Animated.View
            style={[{ width: size.width * cover, height: size.height * cover }, moved]}
          >
            <Image source={photo.uri} contentFit="fill" style={StyleSheet.absoluteFill} />
          </Animated.View>
          <View style={styles.veil} />
        </View>
      </GestureDetector>
      <SafeAreaView edges={['bottom']} style={styles.bar}>
        <Touchable onPress={onCancel} style={styles.button}>
          <Text style={styles.label}>取消</Text>
        </Touchable>
        <Touchable
          onPress={() => onDone(areaInFrame(place.get(), size, FRAME))}
          style={styles.button}
        >
          <Text style={styles.label}>完成</Text>
        </Touchable>
      </SafeAreaView>
    </View>
  );
}

/** A border so wide that it covers all but the circle in its middle. */
const VEIL = HEIGHT / 2;

/**
 * The veil's border lies inside its box, so an opening of FRAME remains, with a radius of FRAME /
 * 2. The negative margins are half the box and bring its middle to that of the field. It takes no
 * touches, which would otherwise not reach the picture under it.
 */
const styles = StyleSheet.create({
  screen: { alignSelf: 'stretch', flex: 1 },
  field: { flex: 1, justifyContent: 'center', alignItems: 'center', overflow: 'hidden' },
  veil: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    width: FRAME + 2 * VEIL,
    height: FRAME + 2 * VEIL,
    marginTop: -FRAME / 2 - VEIL,
    marginLeft: -FRAME / 2 - VEIL,
    borderWidth: VEIL,
    borderColor: '#000000A6',
    borderRadius: FRAME / 2 + VEIL,
    pointerEvents: 'none',
  },
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    backgroundColor: 'black',
  },
  button: { paddingHorizontal: 24, paddingVertical: 18 },
  label: { fontSize: 17, lineHeight: 24, color: colors.white },
});
