/*
 * Lets the user pick classes group by group and confirm them together. The draft lives here as a
 * `ClassChoice`, and the rules for taps, lit chips and labels come from `classChoice`. Nothing
 * reaches the parent until the foot confirms, when it gets the ids and the label for the tab.
 */
import { useRef, useState } from 'react';
import { adaptW } from '#/core/device/layout';
import { Chips } from '#/filters/frame/Chips';
import { holds } from '#/filters/frame/chosen';
import { GroupPanel, type GroupPanelHandle } from '#/filters/frame/GroupPanel';
import { type Counter, CountingFoot } from '#/filters/panels/ticks/CountingFoot';
import type { FilterOption, PanelMemory } from '#/filters/types';
import {
  classChoiceOf,
  classIds,
  classLabel,
  isLit,
  type MajorClassGroup,
  NO_CLASSES,
  tapClass,
} from './classChoice';

/**
 * It has no `id`, and `isLit` and `tapClass` take a missing id as the whole group.
 */
const ANY: FilterOption = { name: '不限' };
const KEYS = { group: 'index', choices: 'scrollY' };

type Props = {
  majorList: readonly MajorClassGroup[];
  /** It takes them when it mounts. */
  ids?: string;
  browseProgress: PanelMemory;
  counter: Counter;
  onConfirm: (ids: string, label: string) => void;
};

/** The classes that reports are about, by group. */
export function SelectClassNew({ majorList, ids = '', browseProgress, counter, onConfirm }: Props) {
  // Computed on mount only, so later `ids` or a later `majorList` don't reach the draft; the
  // parent has to mount the panel anew.
  const [choice, setChoice] = useState(() => classChoiceOf(majorList, ids));
  const panel = useRef<GroupPanelHandle>(null);

  // Clears the draft and returns to the first group, with its remembered scroll at zero. The
  // applied filter stays until the user confirms.
  const reset = () => {
    setChoice(NO_CLASSES);
    panel.current?.mark(0);
    browseProgress[KEYS.choices] = 0;
  };
  // A group is known by its place in the list, the same number that `ClassChoice.whole` holds, so
  // the order must not change while a draft exists.
  const groups = majorList.map((group, index) => ({
    id: index,
    name: group.name,
    isChosen: classIds(group).some((id) => holds(choice.ids, id)),
    choices: (
      <Chips
        options={[ANY, ...(group.child ?? [])]}
        isChosen={({ id }) => isLit(choice, index, id)}
        onPress={({ id }) => {
          panel.current?.mark(index);
          setChoice(tapClass(majorList, choice, index, id));
        }}
      />
    ),
  }));

  return (
    <>
      <GroupPanel
        ref={panel}
        groups={groups}
        previous={browseProgress}
        keys={KEYS}
        height={adaptW(300)}
      />
      <CountingFoot
        {...counter}
        ids={choice.ids}
        onReset={reset}
        onConfirm={() => onConfirm(choice.ids, classLabel(majorList, choice))}
      />
    </>
  );
}
