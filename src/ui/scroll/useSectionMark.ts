import { useEffect, useRef } from 'react';
import { useScrollPhases } from './useScrollPhases';
import { useSectionPlaces } from './useSectionPlaces';

/** What the rules of a page go by. */
export type SectionedPage<Id> = {
  places: ReadonlyMap<Id, { top: number; height: number }>;
  contentHeight: number;
};

type Options<Id> = {
  /** The section to which an offset belongs; nothing where the mark stays. */
  sectionAt: (offset: number, page: SectionedPage<Id>) => Id | undefined;
  /** Where a tap on a section's tab leads. */
  offsetOf: (id: Id, page: SectionedPage<Id>) => number;
  onMark: (id: Id) => void;
  onPlaces?: (places: SectionedPage<Id>['places']) => void;
  /** For a page that marks only where it comes to rest: `follow` still knows here that a tap has led there. */
  onSettled?: (flung: boolean) => void;
};

/**
 * Keeps the mark on the tab of the section on show. `<ScrollView {...scroller}>` holds the sections, each with
 * `{...place(id)}`, and its offsets go to `follow`. A tapped tab keeps the mark while the page passes the others.
 */
export function useSectionMark<Id>({
  sectionAt,
  offsetOf,
  onMark,
  onPlaces,
  onSettled,
}: Options<Id>) {
  const { places, place, measureAgain } = useSectionPlaces<Id>(() => measure());
  const page = useRef({ places, contentHeight: 0 }).current;
  function measure() {
    measureAgain();
    onPlaces?.(places);
  }

  const isLed = useRef(false);
  const { phases, scrollTo } = useScrollPhases({
    onDragBegin() {
      isLed.current = false;
    },
    onSettled(flung) {
      onSettled?.(flung);
      isLed.current = false;
    },
  });
  // The last offsets of a page may arrive when the next one has taken its place.
  useEffect(() => {
    isLed.current = false;
    return () => {
      isLed.current = true;
    };
  }, []);

  return {
    place,
    scroller: {
      ...phases,
      scrollEventThrottle: 16,
      onContentSizeChange(_width: number, height: number) {
        // Browsers measure nothing on a page that another screen covers.
        if (height === 0) return;
        page.contentHeight = height;
        measure();
      },
    },
    follow(offset: number) {
      const id = isLed.current ? undefined : sectionAt(offset, page);
      if (id !== undefined) onMark(id);
    },
    goTo(id: Id) {
      isLed.current = true;
      onMark(id);
      scrollTo({ y: offsetOf(id, page), animated: true });
    },
  };
}
