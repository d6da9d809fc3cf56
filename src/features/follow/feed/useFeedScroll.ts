/*
 * Turns the raw scroll events of the list into three signals for the page: whether it moves,
 * whether it is far enough down for the arrow, and where it came to rest. It also carries the way
 * up: an event scrolls the list to offset 0, and the feed is reloaded when that scroll has
 * settled. `isOnWayUp` joins the two steps, and a drag in between clears it, so that a list the
 * student has taken hold of isn't reloaded.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { events } from '#/core/state/events';
import { stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';
import { useScrollPhases } from '#/ui/scroll/useScrollPhases';
import { useLasting } from '#/ui/useLasting';
import { usePressGuard } from '#/ui/usePressGuard';
import type { FollowProps } from './FollowProps';
import { nudgesAfterRefresh } from './nudgesAfterRefresh';

const REST = 100;
const ARROW_FROM = 100;
const NUDGE_DELAY = 500;

/** Tells the page around the list where that stands, and leads back to the top. Each `version` is a new list. */
export function useFeedScroll(
  { setIsScrolling, setShowFollowArrayup, setCurrentData }: FollowProps,
  version: number,
) {
  const list = useRef<FlatList>(null);
  const stopWaiting = useRef(() => {});
  const isOnWayUp = useRef(false);

  const refresh = (done?: () => void) => {
    stores.userStore.setShowLoading(true);
    void stores.userStore.getFourFollowList(true, done);
  };
  const nudge = () =>
    clock.after(NUDGE_DELAY, () => list.current?.scrollToOffset({ offset: 1, animated: false }));

  const { phases, scrollTo } = useScrollPhases<FlatList>({
    ref: list,
    onDragBegin() {
      isOnWayUp.current = false;
    },
    onSettled() {
      // Ordinary scrolls settle here too; the flag tells them apart from the way up.
      if (isOnWayUp.current) refresh(nudgesAfterRefresh ? nudge : undefined);
      isOnWayUp.current = false;
    },
  });
  const toTop = useLasting(
    usePressGuard(
      () => {
        // Without a list no scroll would start, and a flag set here would make some later settling
        // reload the feed.
        if (!list.current) return;
        isOnWayUp.current = true;
        scrollTo({ y: 0, animated: true });
      },
      500,
      'run',
    ),
  );
  useFocusEffect(useCallback(() => events.on('homeFollowRefrsh', toTop), [toTop]));

  const handleScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { y } = nativeEvent.contentOffset;
    const height = nativeEvent.contentSize?.height ?? 0;
    setIsScrolling?.(y > 0);
    setShowFollowArrayup?.(y > ARROW_FROM);
    stopWaiting.current();
    // Each scroll event puts off the report by another 100 ms, so a movement that ends at 250.7
    // reports 250 once.
    stopWaiting.current = clock.after(REST, () => {
      setIsScrolling?.(false);
      setCurrentData?.({ scroll_top: Math.floor(y), content_height: Math.floor(height) });
    });
  };

  // The list that takes this one's place stands at its top, and says so by no event.
  const end = useEffectEvent(() => {
    // A report still waiting would give the old list's place to the new one.
    stopWaiting.current();
    setIsScrolling?.(false);
    setShowFollowArrayup?.(false);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: its change is all that counts
  useEffect(() => () => end(), [version]);

  const onPull = () => {
    if (!stores.userStore.dynamicDatas.showLoading) refresh();
  };
  return { scroller: { ...phases, onScroll: handleScroll }, onPull };
}
