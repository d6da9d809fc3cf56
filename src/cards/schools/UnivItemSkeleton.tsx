import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { PD_14 } from '#/core/device/layout';
import { radii } from '#/ui/theme';

const TAGS = ['one', 'two', 'three'];

/** Stands for a school while the first page of a list loads. It reaches from one side of the screen to the other. */
export function UnivItemSkeleton() {
  return (
    <Animated.View style={[styles.row, pulse.row]}>
      <View style={styles.logo} />
      <View style={styles.texts}>
        <View style={[styles.bar, { width: '70%', height: 18 }]} />
        <View style={[styles.bar, { width: '50%', height: 16 }]} />
        <View style={styles.tags}>
          {TAGS.map((tag) => (
            <View key={tag} style={[styles.bar, { width: 70, height: 14 }]} />
          ))}
        </View>
        <View style={[styles.bar, { width: '35%', height: 12 }]} />
      </View>
    </Animated.View>
  );
}

const pulse = css.create({
  row: {
    animationName: css.keyframes({ from: { opacity: 0.3 }, to: { opacity: 1 } }),
    animationDuration: 800,
    animationTimingFunction: 'ease',
    animationIterationCount: 'infinite',
    animationDirection: 'alternate',
  },
});

const GREY = '#EBEBEB';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, paddingHorizontal: PD_14, paddingVertical: 14 },
  logo: { width: 56, height: 56, borderRadius: radii.s, backgroundColor: GREY },
  texts: { flex: 1, gap: 6 },
  tags: { flexDirection: 'row', gap: 6 },
  bar: { borderRadius: 2, backgroundColor: GREY },
});
