import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { clock } from '#/core/time/clock';
import { tapTitle } from '../tapTitle';
import type { ListFilterQuery, PanelMemory } from '../types';
import type { FilterPanelProps } from './FilterPanel';
import { panelFor } from './panelFor';

/** Callbacks get the title's text and its place in the bar. */
type OnTitle = (title: string, tab: number) => void;

type Options = Omit<FilterPanelProps, 'tab' | 'previous' | 'onConfirm'> & {
  /** For several bars that share one. */
  previous?: PanelMemory;
  /** From a tap until it acts, in milliseconds: time for `onTitlePress` to bring the bar to its place. */
  delay?: number;
  /** At once, at every tap. */
  onTitlePress?: OnTitle;
  /** A tap has opened the menu. */
  onOpen?: OnTitle;
  onConfirm: (query: ListFilterQuery, title: string, tab: number) => void;
};

/**
 * Ties a bar to its menu: `<FilterBar {...host.bar} />`, the list, `<FilterMenu {...host.menu} />`. The screen
 * keeps the query. A screen that is covered or left closes the menu.
 */
export function useFilterHost({ delay, onTitlePress, onOpen, onConfirm, ...panel }: Options) {
  const { kind, query } = panel;
  const [state, setState] = useState({ currentTab: 0, show: false });
  const [ownMemory] = useState<PanelMemory>({});
  const waiting = useRef<(() => void)[]>([]).current;
  const titleOf = (tab: number) => panelFor(kind, tab)?.title ?? '';

  /** Also forgets the taps that still wait. */
  const close = useCallback(() => {
    for (const cancel of waiting.splice(0)) cancel();
    setState((before) => (before.show ? { ...before, show: false } : before));
  }, [waiting]);
  useFocusEffect(useCallback(() => close, [close]));

  const onPress = (wantOpen: boolean, tab: number) => {
    const act = () => {
      setState((before) => tapTitle(before, wantOpen, tab));
      if (wantOpen) onOpen?.(titleOf(tab), tab);
    };
    onTitlePress?.(titleOf(tab), tab);
    if (delay) waiting.push(clock.after(delay, act));
    else act();
  };

  const { show, currentTab } = state;
  return {
    /** The list shouldn't scroll then. */
    isOpen: show,
    close,
    bar: { kind, query, show, currentTab, onPress },
    menu: {
      previous: ownMemory,
      ...panel,
      tab: currentTab,
      control: { isShown: show, close },
      onConfirm(chosen: ListFilterQuery) {
        close();
        onConfirm(chosen, titleOf(currentTab), currentTab);
      },
    },
  };
}
