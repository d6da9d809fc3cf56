/*
 * Centres the turning dots in a box of 100 by 100 and announces them to screen readers as a
 * progress bar.
 */
import { StyleSheet, View } from 'react-native';
import { TurningDots } from './TurningDots';

export function AnimatedLoading() {
  return (
    <View role="progressbar" aria-label="加载中" style={styles.box}>
      <TurningDots />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: 100, height: 100, justifyContent: 'center', alignItems: 'center' },
});
