import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { colors, radii } from '#/ui/theme';
import { FILTER_BAR_HEIGHT, FilterBar } from './FilterBar';
import { FilterMenu } from './FilterMenu';
import type { useFilterHost } from './useFilterHost';

type Props = {
  host: ReturnType<typeof useFilterHost>;
  labels?: readonly (string | undefined)[];
  scrollY: SharedValue<number>;
  /** The bar's place in the list's content, and on the screen once it has come to the header. */
  top: number;
  pinnedTop: number;
  /** The offset at which it loses its round corners. */
  squareFrom?: number;
};

/** Bar and menu of a list with a cover. They lie over the list, which keeps room for the bar and may drop its rows. */
export function FloatingFilters({
  host,
  labels,
  scrollY,
  top,
  pinnedTop,
  squareFrom = top - pinnedTop,
}: Props) {
  const place = useAnimatedStyle(() => {
    const corner = scrollY.get() < squareFrom ? radii.m : 0;
    return {
      borderTopLeftRadius: corner,
      borderTopRightRadius: corner,
      transform: [{ translateY: Math.max(pinnedTop, top - scrollY.get()) }],
    };
  });
  return (
    <>
      <Animated.View style={[styles.strip, place]}>
        <FilterBar {...host.bar} labels={labels} style={styles.bar} />
      </Animated.View>
      <FilterMenu {...host.menu} top={pinnedTop + FILTER_BAR_HEIGHT} />
    </>
  );
}

const styles = StyleSheet.create({
  strip: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 10, overflow: 'hidden' },
  bar: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: colors.line },
});
