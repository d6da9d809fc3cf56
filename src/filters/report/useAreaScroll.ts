/*
 * Links a scrolling list of sections with the choice of an area, both ways: scrolling makes the
 * first visible section active, and a press scrolls to a section. The active index lives in state
 * for rendering and in the caller's `previous` record, from which a later mount starts.
 */
import { useRef, useState } from 'react';
import { useScrollPhases } from '#/ui/scroll/useScrollPhases';
import { useSectionPlaces } from '#/ui/scroll/useSectionPlaces';
import { type ScrollEvent, useKeptScroll } from '../frame/useKeptScroll';
import type { PanelMemory } from '../types';
import { firstVisible } from './firstVisible';

const INDEX = 'areaSchoolIndex';
const OFFSET = 'areaSchoolScrollY';

/** The first area in view is the active one, and a tap on an area leads to its schools. */
export function useAreaScroll(count: number, previous: PanelMemory) {
  const kept = useKeptScroll(previous, OFFSET);
  const sections = useSectionPlaces<number>();
  const [stored, setStored] = useState(previous[INDEX] ?? 0);
  const activate = (index: number) => {
    // Writing to the record renders nothing, so the state is set beside it; both must change
    // together.
    previous[INDEX] = index;
    setStored(index);
  };

  /** The area that the list is on its way to. Those that it passes don't become active. */
  const target = useRef(previous[OFFSET] ? previous[INDEX] || undefined : undefined);
  const { phases } = useScrollPhases({
    ref: kept.ref,
    onDragBegin: () => {
      // A finger takes over. The awaited section may now never come first, and a target left set
      // would hold back further updates.
      target.current = undefined;
    },
  });

  // A remembered index can outlast a longer list: 5 with a count of 3 gives 0.
  return {
    active: stored < count ? stored : 0,
    press(index: number) {
      activate(index);
      target.current = index;
      kept.ref.current?.scrollTo({ y: sections.places.get(index)?.top, animated: true });
    },
    section: sections.place,
    list: {
      ...kept,
      ...phases,
      onContentSizeChange() {
        sections.measureAgain();
        kept.onContentSizeChange();
      },
      onScroll(event: ScrollEvent) {
        kept.onScroll(event);
        const { contentOffset, layoutMeasurement } = event.nativeEvent;
        const places = Array.from({ length: count }, (_, index) => sections.places.get(index));
        const index = firstVisible(places, contentOffset.y, layoutMeasurement.height);
        // With target 4, sections 2 and 3 pass without effect; at 4 the target is cleared and
        // scrolling decides again.
        if (index < 0 || (target.current !== undefined && target.current !== index)) return;
        target.current = undefined;
        activate(index);
      },
    },
  };
}
