import { StyleSheet } from 'react-native';
import { useAnimatedStyle } from 'react-native-reanimated';
import { PinnedBar, type PinnedBarProps } from '#/ui/scroll/PinnedBar';
import { colors, radii } from '#/ui/theme';
import { FILTER_BAR_HEIGHT, FilterBar } from './FilterBar';
import { FilterMenu } from './FilterMenu';
import type { useFilterHost } from './useFilterHost';

type Props = PinnedBarProps & {
  host: ReturnType<typeof useFilterHost>;
  labels?: readonly (string | undefined)[];
  /** The offset at which it loses its round corners. */
  squareFrom?: number;
};

/** Bar and menu of a list with a cover. They lie over the list, which keeps room for the bar and may drop its rows. */
export function FloatingFilters({ host, labels, squareFrom, ...place }: Props) {
  const { scrollY, top, pinnedTop } = place;
  const rim = useAnimatedStyle(() => {
    const corner = scrollY.get() < (squareFrom ?? top - pinnedTop) ? radii.m : 0;
    return { borderTopLeftRadius: corner, borderTopRightRadius: corner };
  });
  return (
    <>
      <PinnedBar {...place} style={[styles.strip, rim]}>
        <FilterBar {...host.bar} labels={labels} style={styles.bar} />
      </PinnedBar>
      <FilterMenu {...host.menu} top={pinnedTop + FILTER_BAR_HEIGHT} />
    </>
  );
}

const styles = StyleSheet.create({
  strip: { zIndex: 10, overflow: 'hidden' },
  bar: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: colors.line },
});
