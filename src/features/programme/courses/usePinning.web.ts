import type { SharedValue } from 'react-native-reanimated';

/** A shift at every scroll event would tremble, so the browser holds the whole header from `pin` on. */
export const usePinning = (_scrollY: SharedValue<number>, pin: number) => ({
  header: { zIndex: 1, position: 'sticky', top: -pin },
  ground: { position: 'sticky', top: 0 },
  controls: null,
});
