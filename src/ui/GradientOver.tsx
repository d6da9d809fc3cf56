import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = Omit<LinearGradientProps, 'style'> & { style: StyleProp<ViewStyle> };

/** Shades what lies below and leaves it the touches: on Android a gradient by itself would keep them. */
export const GradientOver = ({ style, ...gradient }: Props) => (
  <View style={[styles.place, style]}>
    <LinearGradient {...gradient} style={StyleSheet.absoluteFill} />
  </View>
);

const styles = StyleSheet.create({ place: { overflow: 'hidden', pointerEvents: 'none' } });
