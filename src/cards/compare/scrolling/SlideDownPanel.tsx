/*
 * Shows a panel that slides down over a scrolling page and is steered through its ref. `open`
 * mounts it and slides it to 0; `close` slides it up by its measured height, and only after that
 * does `hide` unmount it and tell the owner. `isClosing` ties these steps together, so that a
 * panel reopened on its way up stays.
 */
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { colors } from '#/ui/theme';

export type PanelHandle = { open(): void; close(): void; visible(): boolean };

type Props = {
  ref: Ref<PanelHandle>;
  scrollY: SharedValue<number>;
  /** How far below the top of the visible area it sits. */
  translateY: number;
  zIndex?: number;
  onClosePopup: () => void;
  children: ReactNode;
};

const UNMEASURED = 400;

/** Drops down inside a scrolling page, from under what is pinned there, and dims the rest. */
export function SlideDownPanel({
  ref,
  scrollY,
  translateY,
  zIndex = 40,
  onClosePopup,
  children,
}: Props) {
  const [isShown, setShown] = useState(false);
  const isClosing = useRef(false);
  const height = useRef(UNMEASURED);
  const slide = useSharedValue(-UNMEASURED);

  // Reopening replaces the running animation, whose callback still fires; the flag cleared by
  // `open` makes that late call do nothing.
  const hide = () => {
    // Opened again on its way out.
    if (!isClosing.current) return;
    setShown(false);
    onClosePopup();
  };
  const close = () => {
    // The veil calls `close` on press-in and again on press, and this lets only the first through.
    if (isClosing.current) return;
    isClosing.current = true;
    slide.set(withTiming(-height.current, undefined, () => scheduleOnRN(hide)));
  };
  const open = () => {
    isClosing.current = false;
    setShown(true);
    slide.set(withTiming(0));
  };
  // Without a dependency list the handle is renewed on each render, so `visible` reads the current
  // state. It stays true until the closing slide has ended.
  useImperativeHandle(ref, () => ({ open, close, visible: () => isShown }));

  // The panel lies in the scrolled content, so adding the scroll offset holds it still on the
  // screen.
  const place = useAnimatedStyle(() => ({
    transform: [{ translateY: slide.get() + translateY + scrollY.get() }],
  }));

  if (!isShown) return null;
  return (
    <View style={[StyleSheet.absoluteFill, { zIndex }]}>
      <Pressable
        role="button"
        aria-label="关闭"
        onPressIn={close}
        onPress={close}
        style={[StyleSheet.absoluteFill, styles.veil]}
      />
      <Animated.View
        onLayout={({ nativeEvent }) => {
          height.current = nativeEvent.layout.height;
        }}
        style={[styles.panel, place]}
      >
        {children}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  veil: { backgroundColor: colors.veil },
  panel: { backgroundColor: colors.white },
});
