import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { tints } from './tints';

type Props = { style: StyleProp<ViewStyle>; children?: ReactNode };

/** A ground from blue to purple. */
export const Sweep = (props: Props) => (
  <LinearGradient colors={tints.sweep} start={[0, 0]} end={[1, 0]} {...props} />
);
