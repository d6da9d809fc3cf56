import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnimatedLoading } from './AnimatedLoading';

export type LoadingHandle = { show(): void; hide(): void };

/** The spinner over content that its owner doesn't draw itself, such as a page in a web view. */
export function Loading({ ref }: { ref: Ref<LoadingHandle> }) {
  const [isShown, setShown] = useState(false);
  useImperativeHandle(ref, () => ({ show: () => setShown(true), hide: () => setShown(false) }), []);
  return (
    isShown && (
      <View style={styles.layer}>
        <AnimatedLoading />
      </View>
    )
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    alignItems: 'center',
    pointerEvents: 'none',
  },
});
