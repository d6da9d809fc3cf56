import { useRef, useState } from 'react';
import type { NativeScrollEvent } from 'react-native';
import { sectionAt, sectionBands } from '#/ui/scroll/sectionBands';
import { useScrollPhases } from '#/ui/scroll/useScrollPhases';
import { useSectionPlaces } from '#/ui/scroll/useSectionPlaces';
import type { PanelMemory } from '../types';
import { type ScrollEvent, useKeptScroll } from './useKeptScroll';

type Id = number | string;

export type GroupScroll = {
  previous: PanelMemory;
  /** Where `previous` keeps the active group, and how far the choices and the groups are scrolled. */
  keys: { group: string; choices: string; column?: string };
  height: number;
  /** This close to the end of the choices the last group is the active one. */
  endBand?: number;
  /** Which group an offset belongs to, where that isn't the one whose choices stand there. */
  groupAt?: (offset: number) => number;
};

/** The active group follows the scrolling of the choices, and a tap on a group scrolls to its choices. */
export function useGroupScroll(ids: readonly Id[], options: GroupScroll) {
  const { previous, keys, height, endBand = Number.NEGATIVE_INFINITY, groupAt } = options;
  const columnKey = keys.column ?? 'leftScroll';
  const column = useKeptScroll(previous, columnKey);
  const choices = useKeptScroll(previous, keys.choices);
  const rows = useSectionPlaces<Id>();
  const sections = useSectionPlaces<Id>();

  const [stored, setStored] = useState(previous[keys.group] ?? 0);
  const activate = (index: number) => {
    previous[keys.group] = index;
    setStored(index);
  };

  // The highlight follows the student alone: not a jump past other groups, nor content that changes its height.
  // Slow devices report such moves long after they seem to have ended.
  const isDragged = useRef(false);
  const { phases, scrollTo } = useScrollPhases({
    ref: choices.ref,
    onDragBegin: () => {
      isDragged.current = true;
    },
  });

  const groupIn = ({ contentOffset: { y }, contentSize, layoutMeasurement }: NativeScrollEvent) => {
    if (y > contentSize.height - layoutMeasurement.height - endBand) return ids.length - 1;
    if (groupAt) return groupAt(y);
    // One point further, so that a group counts as reached where a jump to it ends.
    const id = sectionAt(sectionBands(ids, sections.places), y + 1);
    return id === undefined ? -1 : ids.indexOf(id);
  };
  /** Scrolls the groups just as far as it takes to see one of them. */
  const reveal = (index: number) => {
    const row = rows.places.get(ids[index] ?? '');
    if (!row) return;
    const offset = previous[columnKey] ?? 0;
    const y = Math.min(row.top, Math.max(row.top + row.height - height, offset));
    if (y !== offset) column.ref.current?.scrollTo({ y, animated: true });
  };
  /** Makes a group the active one, wherever the choices are scrolled to. */
  const mark = (index: number) => {
    activate(index);
    isDragged.current = false;
  };

  return {
    // Panels of one list share their places in `previous`, and some have more groups than others.
    active: stored < ids.length ? stored : 0,
    mark,
    press(index: number) {
      mark(index);
      scrollTo({ y: sections.places.get(ids[index] ?? '')?.top, animated: true });
    },
    column,
    row: rows.place,
    choices: {
      ...choices,
      ...phases,
      onContentSizeChange() {
        isDragged.current = false;
        sections.measureAgain();
        choices.onContentSizeChange();
      },
      onScroll(event: ScrollEvent) {
        choices.onScroll(event);
        if (!isDragged.current) return;
        const index = groupIn(event.nativeEvent);
        if (index < 0) return;
        activate(index);
        reveal(index);
      },
    },
    section: sections.place,
  };
}
