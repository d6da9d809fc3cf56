import { useState } from 'react';
import { HEIGHT, HEIGHT_NAVBAR, HEIGHT_STATUSBAR, IS_IOS } from '#/core/device/layout';
import { type SectionedPage, useSectionMark } from '#/ui/scroll/useSectionMark';
import { offsetOfTab, tabAt, tabBands } from './tabBands';

const VISIBLE = HEIGHT - (IS_IOS ? HEIGHT_STATUSBAR : 0) - HEIGHT_NAVBAR - 84;

/** Ties tabs to the first `count` sections of a page, which stand in it with `{...place(index)}`. */
export function useSectionTabs(count: number) {
  const [selected, setSelected] = useState(0);
  // A section that has gone keeps its place in `places`.
  const bandsOf = ({ places, contentHeight }: SectionedPage<number>) =>
    tabBands(
      Array.from({ length: count }, (_, index) => places.get(index) ?? []).flat(),
      contentHeight - VISIBLE,
    );

  const mark = useSectionMark<number>({
    sectionAt: (offset, page) => tabAt(bandsOf(page), offset),
    offsetOf: (index, page) => offsetOfTab(bandsOf(page), index, page.contentHeight),
    onMark: setSelected,
  });
  return { ...mark, selected: Math.min(selected, count - 1) };
}
