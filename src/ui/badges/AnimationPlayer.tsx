import LottieView from 'lottie-react-native';
import { StyleSheet } from 'react-native';
import type { AnimationPlayerProps } from './AnimationPlayerProps';

/** Plays an animation in the box around it. */
export const AnimationPlayer = (props: AnimationPlayerProps) => (
  <LottieView {...props} style={StyleSheet.absoluteFill} />
);
