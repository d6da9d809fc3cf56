import {
  Children,
  type ReactNode,
  type Ref,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedScrollHandler,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { WIDTH } from '#/core/device/layout';
import { paintHints } from '../paintHints';
import { useScrollPhases } from '../scroll/useScrollPhases';
import { paging } from './paging';

export type PagerHandle = { setPage(index: number, animated?: boolean): void };

type Props = {
  ref?: Ref<PagerHandle>;
  pageWidth?: number;
  initialPage?: number;
  /** Whether a finger can turn the pages. */
  swipe?: boolean;
  /** Inside a longer page: the pager is as high as the shown page, and no lower than `least`. Else it fills. */
  heights?: { pages: readonly number[]; least: number };
  /** For long lists that fill the pager: a browser neither lays out nor paints those beside until it moves. */
  sleepsBeside?: boolean;
  /** Follows the finger on the display thread: 0.5 is half way between the first two pages. */
  progress?: SharedValue<number>;
  /** Once for the first page, then whenever the pager rests, on another page than before or on the same. */
  onSettled?: (index: number, changed: boolean) => void;
  /** The finger has let go. On iOS the offset is below 0 when the first page was pulled away from its edge. */
  onDragEnd?: (offset: number) => void;
  children?: ReactNode;
};

/** Pages side by side. All of them stay mounted. */
export function Pager({
  ref,
  pageWidth = WIDTH,
  initialPage = 0,
  swipe = true,
  heights,
  sleepsBeside = false,
  progress,
  onSettled,
  onDragEnd,
  children,
}: Props) {
  const [shown, setShown] = useState(initialPage);
  const restedAt = useRef<number | null>(null);
  const offset = useSharedValue(initialPage * pageWidth);

  const onScroll = useAnimatedScrollHandler(({ contentOffset: { x } }) => {
    offset.set(x);
    progress?.set(x / pageWidth);
  });
  const { phases, scrollTo } = useScrollPhases({
    onSettled: () => {
      const index = Math.round(offset.get() / pageWidth);
      const changed = restedAt.current !== null && restedAt.current !== index;
      restedAt.current = index;
      setShown(index);
      onSettled?.(index, changed);
    },
  });

  const setPage = (index: number, animated = true) => {
    setShown(index);
    const x = index * pageWidth;
    if (!animated) {
      // The rest is reported before the scroller tells of the jump.
      offset.set(x);
      progress?.set(index);
    }
    scrollTo({ x, animated });
  };
  useImperativeHandle(ref, () => ({ setPage }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the place of a page moves with the width alone
  useLayoutEffect(() => setPage(shown, false), [pageWidth]);

  const [aloneInView, setAloneInView] = useState<number | null>(null);
  const canSleep = sleepsBeside && Boolean(paintHints.asleep);
  useAnimatedReaction(
    () => {
      const page = Math.round(offset.get() / pageWidth);
      return canSleep && Math.abs(offset.get() - page * pageWidth) < 1 ? page : null;
    },
    (page, before) => {
      if (page !== before) scheduleOnRN(setAloneInView, page);
    },
  );
  const isAsleep = (page: number) => aloneInView !== null && page !== aloneInView && page !== shown;

  const height = heights && Math.max(heights.least, heights.pages[shown] ?? 0);
  const { scroller, page: pageStyle } = paging(swipe);
  return (
    <Animated.ScrollView
      {...phases}
      horizontal
      {...scroller}
      bounces={onDragEnd !== undefined}
      overScrollMode="never"
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      contentOffset={{ x: initialPage * pageWidth, y: 0 }}
      onScroll={onScroll}
      onScrollEndDrag={({ nativeEvent }) => {
        phases.onScrollEndDrag();
        onDragEnd?.(nativeEvent.contentOffset.x);
      }}
      style={[
        scroller.style,
        { width: pageWidth },
        height === undefined ? styles.filling : { height, flexGrow: 0 },
      ]}
    >
      {Children.map(children, (page, index) => (
        <View style={[{ width: pageWidth }, pageStyle, isAsleep(index) && paintHints.asleep]}>
          {page}
        </View>
      ))}
    </Animated.ScrollView>
  );
}

const styles = StyleSheet.create({ filling: { flex: 1 } });
