/*
 * Lets a form choose sub-classes by chips, starting from two strings of ids. Taps go through `tap`
 * of the classes, and `pick` turns the final state into numbers and names for the form.
 */
import { useState } from 'react';
import type { MajorClassGroup } from '#/api/appConfig';
import { Chips } from '#/filters/frame/Chips';
import { holds } from '#/filters/frame/chosen';
import { GroupPanel } from '#/filters/frame/GroupPanel';
import { PanelButtons } from '#/filters/frame/PanelButtons';
import type { PanelMemory } from '#/filters/types';
import { type ClassTap, pick, start, tap } from './classes';

type Props = {
  /** The top classes. */
  majorList: readonly MajorClassGroup[];
  major_first_cate?: string;
  major_cate_ids?: string;
  typeName?: string;
  previous: PanelMemory;
  onConfirm: (result: ReturnType<typeof pick>) => void;
};

/** Sub-classes for a form. Nothing is counted here. */
export function SelectClass({
  majorList,
  major_first_cate,
  major_cate_ids,
  typeName = '专业',
  previous,
  onConfirm,
}: Props) {
  // Read once on mounting; later changes of the two props do not reach the state.
  const [state, setState] = useState(() => start({ major_first_cate, major_cate_ids }));
  // The count that `tap` also returns is dropped. Taps here name a sub-class, so a whole class can
  // be taken out but not put in.
  const onTap = (what: ClassTap) => setState(tap(state, what).state);
  // No group is marked, so a choice shows on its chip alone. `typeName` is part of the memory
  // keys, which keeps panels with different names apart.
  return (
    <>
      <GroupPanel
        height={400}
        previous={previous}
        keys={{ group: `index${typeName}`, choices: `scroll${typeName}` }}
        endBand={40}
        groups={majorList.map((group) => ({
          id: group.id,
          name: group.name,
          isChosen: false,
          choices: (
            <Chips
              options={group.children}
              isChosen={({ id }) => holds(state.major_cate_ids, id)}
              onPress={(child) => onTap({ group, child })}
            />
          ),
        }))}
      />
      <PanelButtons
        confirmText="确定"
        onCancel={() => onTap('reset')}
        onConfirm={() => onConfirm(pick(state, majorList))}
      />
    </>
  );
}
