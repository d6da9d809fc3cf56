import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { KeyboardAvoidingView, Pressable, StyleSheet } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { readShowModal } from '#/core/state/modalLocks';
import { recordRootTouch } from '#/core/touchDiagnostics';
import { colors } from '../theme';
import { removeLayer, type ShownLayer, shownLayers } from './shownLayers';
import { useBackPress } from './useBackPress';

const EASING = Easing.out(Easing.cubic);
/** Where the content waits outside, in parts of its own height. */
const AWAY = { fade: 0, float: 8, rise: 100, drop: -100 };

/** Draws all open layers. Stands once in the root, between the navigator and the toasts. */
export const OverlayHost = observer(function OverlayHost() {
  return shownLayers.map((layer) => <LayerView key={layer.id} {...layer} />);
});

/** Touches on a layer without a lock would count as lost, and the third would close it. They are never claimed. */
const noteTouch = () => {
  if (!readShowModal()) recordRootTouch();
  return false;
};

function LayerView({ id, isOpen, content, options }: ShownLayer) {
  const { motion = 'fade', duration = 220, zIndex, onBackdrop, onBack } = options;
  const isCentred = motion === 'fade' || motion === 'float';
  const progress = useSharedValue(0);

  const goBack = () => {
    onBack?.();
    return true;
  };
  useBackPress(isOpen && onBack ? goBack : null);

  useEffect(() => {
    progress.set(
      withTiming(isOpen ? 1 : 0, { duration, easing: EASING }, (finished) => {
        if (finished && !isOpen) scheduleOnRN(removeLayer, id);
      }),
    );
  }, [isOpen, id, duration, progress]);

  const fade = useAnimatedStyle(() => ({ opacity: progress.get() }));
  const away = AWAY[motion];
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateY: `${(1 - progress.get()) * away}%` }],
  }));

  return (
    // On its way out a layer still catches touches, so that a double tap doesn't hit what lies below.
    <Animated.View
      role="dialog"
      aria-modal
      // VoiceOver's way back: an iPhone has no other where nothing in the layer closes it.
      onAccessibilityEscape={isOpen ? onBack : undefined}
      onStartShouldSetResponderCapture={noteTouch}
      // As styles of an animated view browsers would ignore these.
      pointerEvents={isOpen ? 'auto' : 'box-only'}
      style={[StyleSheet.absoluteFill, { zIndex }, fade]}
    >
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={onBackdrop}
        style={[StyleSheet.absoluteFill, { backgroundColor: options.backdropColor ?? colors.veil }]}
      />
      <KeyboardAvoidingView
        // In browsers the content would take touches all the same, and its focused button keys.
        {...(!isOpen && { inert: true })}
        behavior="padding"
        enabled={options.liftForKeyboard ?? false}
        style={[styles.place, !isCentred && styles[motion]]}
      >
        <Animated.View
          pointerEvents="box-none"
          style={[isCentred ? styles.centre : styles.sheet, slide]}
        >
          {content}
        </Animated.View>
      </KeyboardAvoidingView>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1, pointerEvents: 'box-none' },
  rise: { justifyContent: 'flex-end' },
  drop: { justifyContent: 'flex-start' },
  centre: { flex: 1, justifyContent: 'center', alignItems: 'center' },
  sheet: { flexShrink: 1 },
});
