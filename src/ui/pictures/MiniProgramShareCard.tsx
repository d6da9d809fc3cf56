import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { type HostInstance, StyleSheet, View, type ViewStyle } from 'react-native';
import { captureView } from '#/core/device/captureView';
import { clock } from '#/core/time/clock';
import { colors } from '../theme';
import type { PictureHandle } from './PictureHandle';

/** Browsers load the card's pictures again for each capture. */
const LONGEST_WAIT = 5000;

type Props = { ref: Ref<PictureHandle>; style?: ViewStyle; children: ReactNode };

/**
 * Draws what a screen puts into it out of sight, as the picture of a WeChat mini-program card. It stays as long as
 * its screen, so that its pictures have loaded when somebody shares.
 */
export function MiniProgramShareCard({ ref, style, children }: Props) {
  const card = useRef<HostInstance>(null);
  useImperativeHandle(
    ref,
    () => ({
      getImageUri: () => clock.within(LONGEST_WAIT, captureView(card, { quality: 0.8 }), null),
    }),
    [],
  );

  return (
    <View ref={card} collapsable={false} aria-hidden style={[styles.card, style]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    top: -500,
    left: -500,
    width: 250,
    height: 200,
    backgroundColor: colors.white,
  },
});
