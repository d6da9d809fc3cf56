import { StyleSheet } from 'react-native';
import { WIDTH } from '#/core/device/layout';
import { GradientOver } from '../GradientOver';

/** The soft shadow that a bar at the foot of a screen casts onto the content above it. */
export function ShadowTop() {
  return (
    <GradientOver colors={['rgba(255,255,255,0)', 'rgba(231,231,231,0.6)']} style={styles.shadow} />
  );
}

const styles = StyleSheet.create({
  shadow: {
    position: 'absolute',
    top: -10,
    left: 0,
    width: WIDTH,
    height: 10,
  },
});
