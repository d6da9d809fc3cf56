import { useEffect, useRef, useState } from 'react';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { clock } from '#/core/time/clock';
import { useScrollPhases } from '#/ui/scroll/useScrollPhases';
import { useSectionPlaces } from '#/ui/scroll/useSectionPlaces';
import { useThrottle } from '#/ui/scroll/useThrottle';
import { BASICS, type Section, sectionAt } from './sections';
import { CARD_HEIGHT, COMPACT_HEIGHT, MENU_HEIGHT } from './sides';

const PAUSE = 300;
const CARD_GONE = CARD_HEIGHT - COMPACT_HEIGHT;

type Options = { menu: readonly Section[]; activeId: number; onActive: (id: number) => void };

/** Keeps the menu's mark on the section on show, and scrolls to a tapped one. */
export function useSectionSpy({ menu, activeId, onActive }: Options) {
  const { places, place, measureAgain } = useSectionPlaces<number>();
  const [isCompact, setCompact] = useState(false);
  const offset = useSharedValue(0);

  // A long way takes longer than the pause, and the sections that it passes are not meant either.
  const isTravelling = useRef(false);
  const pausedUntil = useRef(0);
  const arrive = () => {
    isTravelling.current = false;
  };
  const { phases, scrollTo } = useScrollPhases({ onDragBegin: arrive, onSettled: arrive });

  const calculatePostion = useThrottle(() => {
    if (isTravelling.current || clock.now() < pausedUntil.current) return;
    const section = sectionAt(offset.get(), menu, places);
    if (section) onActive(section.id);
  }, 100);
  // A call that the throttle still holds must not mark a section of the next comparison.
  useEffect(() => {
    isTravelling.current = false;
    return () => {
      isTravelling.current = true;
    };
  }, []);

  const onScroll = useAnimatedScrollHandler(({ contentOffset: { y } }) => {
    if (y > CARD_GONE !== offset.get() > CARD_GONE) scheduleOnRN(setCompact, y > CARD_GONE);
    offset.set(y);
    scheduleOnRN(calculatePostion);
  });

  function goTo({ id }: Section) {
    const top = places.get(id)?.top ?? 0;
    isTravelling.current = true;
    scrollTo({ y: id === BASICS.id ? 0 : top - COMPACT_HEIGHT - MENU_HEIGHT, animated: true });
    if (id === activeId) return;
    pausedUntil.current = clock.now() + PAUSE;
    onActive(id);
  }

  const scroller = { ...phases, onScroll, onContentSizeChange: measureAgain };
  return { scroller, place, isCompact, goTo };
}
