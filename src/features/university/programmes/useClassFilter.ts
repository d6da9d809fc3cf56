import { useEffect, useState } from 'react';
import { useAppConfigCategoryClassQuery } from '#/api/appConfig';
import { classGroups } from '#/filters/classGroups';
import { holds } from '#/filters/frame/chosen';
import type { ChosenClass } from '#/filters/panels/majors/classes';
import { type ClassChoice, NO_CHOICE, withChipTapped } from './classChoice';
import { classHistory } from './classHistory';

/** The classes that are chosen, in the panel or by a chip of the history. */
export function useClassFilter(isOpen: boolean) {
  const groups = classGroups(useAppConfigCategoryClassQuery(isOpen).data?.data ?? []);
  const [choice, setChoice] = useState(NO_CHOICE);
  const [history, setHistory] = useState<readonly ChosenClass[]>([]);
  useEffect(() => void classHistory.read().then(setHistory), []);

  const choose = (next: ClassChoice, chips: readonly ChosenClass[]) => {
    setChoice(next);
    if (chips.length > 0) void classHistory.add(chips).then(setHistory);
  };
  /** A chip that is taken off keeps its place. */
  const tapChip = (chip: ChosenClass) => {
    const next = withChipTapped(choice, chip, groups);
    choose(next, holds(next[chip.type], chip.id) ? [chip] : []);
  };

  return { groups, choice, history, choose, tapChip };
}
