import { useRef, useState } from 'react';
import { HEIGHT, HEIGHT_NAVBAR, HEIGHT_STATUSBAR, IS_IOS } from '#/core/device/layout';
import { useScrollPhases } from '#/ui/scroll/useScrollPhases';
import { useSectionPlaces } from '#/ui/scroll/useSectionPlaces';
import { offsetOfTab, tabAt, tabBands } from './tabBands';

const VISIBLE = HEIGHT - (IS_IOS ? HEIGHT_STATUSBAR : 0) - HEIGHT_NAVBAR - 84;

/** Ties tabs to the first `count` sections of a page, which stand in it with `{...place(index)}`. */
export function useSectionTabs(count: number) {
  const [selected, setSelected] = useState(0);
  const { places, place, measureAgain } = useSectionPlaces<number>();
  const contentHeight = useRef(0);
  /** A tapped tab stays marked while the page passes the others. */
  const isLed = useRef(false);
  const release = () => {
    isLed.current = false;
  };
  const { phases, scrollTo } = useScrollPhases({ onDragBegin: release, onSettled: release });

  // A section that has gone keeps its place in `places`.
  const bands = () =>
    tabBands(
      Array.from({ length: count }, (_, index) => places.get(index) ?? []).flat(),
      contentHeight.current - VISIBLE,
    );

  return {
    selected: Math.min(selected, count - 1),
    place,
    scroller: {
      ...phases,
      onContentSizeChange(_: number, height: number) {
        contentHeight.current = height;
        measureAgain();
      },
    },
    handleScroll(offset: number) {
      const index = isLed.current ? -1 : tabAt(bands(), offset);
      if (index >= 0) setSelected(index);
    },
    select(index: number) {
      setSelected(index);
      isLed.current = true;
      scrollTo({ y: offsetOfTab(bands(), index, contentHeight.current), animated: true });
    },
  };
}
