import { StyleSheet } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { PD_14 } from '#/core/device/layout';
import { PlainView } from '#/ui/lists/PlainView';
import { radii } from '#/ui/theme';

const TAGS = ['one', 'two', 'three'];

/** Stands for a school while the first page of a list loads. It reaches from one side of the screen to the other. */
export function UnivItemSkeleton() {
  return (
    <Animated.View style={[styles.row, pulse.row]}>
      <PlainView style={styles.logo} />
      <PlainView style={styles.texts}>
        <PlainView style={[styles.bar, { width: '70%', height: 18 }]} />
        <PlainView style={[styles.bar, { width: '50%', height: 16 }]} />
        <PlainView style={styles.tags}>
          {TAGS.map((tag) => (
            <PlainView key={tag} style={[styles.bar, { width: 70, height: 14 }]} />
          ))}
        </PlainView>
        <PlainView style={[styles.bar, { width: '35%', height: 12 }]} />
      </PlainView>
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
