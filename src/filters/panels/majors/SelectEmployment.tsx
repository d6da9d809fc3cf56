/*
 * Lets jobs be chosen from groups of rows and keeps the choice as one string of ids. Presses and
 * cancelling go through `choose`, which stores the new string and asks for its count. Confirming
 * adds a title made from the same string and list.
 */
import { useState } from 'react';
import type { PositionGroup } from '#/api/appConfig';
import { type Counting, useQueryCount } from '#/filters/count/useQueryCount';
import { holds, toggle } from '#/filters/frame/chosen';
import { GroupPanel } from '#/filters/frame/GroupPanel';
import { PopBottom } from '#/filters/frame/PopBottom';
import type { PanelMemory } from '#/filters/types';
import { EmploymentOptionRow } from './EmploymentOptionRow';
import { employmentName } from './jobs';

type Props = Counting & {
  list: readonly PositionGroup[];
  position_subtypes?: string;
  previous: PanelMemory;
  onConfirm: (result: { position_subtypes: string; employment_name: string; positionY: 0 }) => void;
};

/** The jobs that a programme leads to. */
export function SelectEmployment({
  list,
  position_subtypes = '',
  previous,
  onConfirm,
  ...counting
}: Props) {
  const { counted, queryCount } = useQueryCount(counting);
  // The prop that `chosen` was last taken from, kept to tell a new prop from a choice made here.
  const [given, setGiven] = useState(position_subtypes);
  const [chosen, setChosen] = useState(position_subtypes);
  // A new prop replaces the choice: with "3" given and "3,5" chosen, a prop of "7" makes both "7".
  // Setting `given` as well ends the extra render; without it the condition would stay true and
  // React would loop.
  if (given !== position_subtypes) {
    setGiven(position_subtypes);
    setChosen(position_subtypes);
  }
  const choose = (jobs: string) => {
    setChosen(jobs);
    // Takes `jobs`, because `chosen` still holds the old string in this render. Cancelling comes
    // here with an empty string, so it clears the choice and does not go back to the prop.
    queryCount({ position_subtypes: jobs });
  };
  return (
    <>
      <GroupPanel
        height={400}
        previous={previous}
        keys={{
          group: `index${counted.typeName}`,
          choices: `rightScroll${counted.typeName}`,
          column: `leftScroll${counted.typeName}`,
        }}
        groups={list.map(({ id, name_cate, children }) => ({
          id,
          name: name_cate,
          isChosen: children.some((job) => holds(chosen, job.id)),
          choices: children.map((job) => (
            <EmploymentOptionRow
              key={job.id}
              job={job}
              isChosen={holds(chosen, job.id)}
              onPress={() => choose(toggle(chosen, job.id))}
            />
          )),
        }))}
      />
      <PopBottom
        {...counted}
        onCancel={() => choose('')}
        onConfirm={() =>
          onConfirm({
            position_subtypes: chosen,
            employment_name: employmentName(chosen, list),
            positionY: 0,
          })
        }
      />
    </>
  );
}
