/*
 * Draws the classes, each with a 不限 chip for the whole class in front of its sub-classes. Taps go
 * through `tap` of the classes, and an effect asks for a further count when the search word
 * changes. Confirming passes on the fields with their title and, as a second argument, the items
 * tapped since the panel opened.
 */
import { useEffect, useEffectEvent } from 'react';
import type { MajorClassGroup } from '#/api/appConfig';
import { type Counting, useQueryCount } from '#/filters/count/useQueryCount';
import { Chips } from '#/filters/frame/Chips';
import { holds } from '#/filters/frame/chosen';
import { GroupPanel } from '#/filters/frame/GroupPanel';
import { usePanelKind } from '#/filters/frame/PanelKind';
import { PopBottom } from '#/filters/frame/PopBottom';
import { useTaps } from '#/filters/frame/useTaps';
import type { PanelMemory } from '#/filters/types';
import { type ChosenClass, confirm, fieldsOf, start, tap } from './classes';

type Props = Counting & {
  /** The top classes. */
  majorList: readonly MajorClassGroup[];
  major_first_cate?: string;
  major_cate_ids?: string;
  previous: PanelMemory;
  onConfirm: (result: ReturnType<typeof confirm>, chosen: readonly ChosenClass[]) => void;
};

/**
 * It has a `key` but no `id`, and the chips below tell it from a sub-class by just that. With an
 * `id` it would be taken for one.
 */
const ANY = { key: 'any', name: '不限' };

/** What is studied: whole classes or some of their sub-classes. */
export function SelectClassV2({
  majorList,
  major_first_cate,
  major_cate_ids,
  previous,
  onConfirm,
  ...counting
}: Props) {
  const { counted, queryCount } = useQueryCount(counting);
  const [state, onTap] = useTaps(
    () => start({ major_first_cate, major_cate_ids }),
    tap,
    queryCount,
  );

  // The screen's search word can change under the open panel.
  const { countsOnOpening } = usePanelKind();
  const { keyword } = counting.query;
  // Reads the latest state without making it a dependency of the effect. Otherwise each tap would
  // start a count here as well.
  const countFor = useEffectEvent((word: unknown) =>
    queryCount({ ...fieldsOf(state), keyword: word }),
  );
  // Runs on mounting and on each new word, where the panel kind asks for it. A word cleared to an
  // empty string still counts, since only `undefined` is left out.
  useEffect(() => {
    if (countsOnOpening && keyword !== undefined) void countFor(keyword);
  }, [countsOnOpening, keyword]);

  return (
    <>
      <GroupPanel
        height={300}
        previous={previous}
        keys={{ group: `index${counted.typeName}`, choices: `scroll${counted.typeName}` }}
        endBand={40}
        groups={majorList.map((group) => {
          // The two marks read different fields. When 不限 is tapped on, `tap` takes the ids of the
          // sub-classes out, so only the first chip stays lit, yet the group is marked either way.
          const isWhole = holds(state.major_first_cate, group.id);
          const isChosen = ({ id }: { id: number }) => holds(state.major_cate_ids, id);
          return {
            id: group.id,
            name: group.name,
            isChosen: isWhole || group.children.some(isChosen),
            choices: (
              <Chips
                options={[ANY, ...group.children]}
                isChosen={(option) => ('id' in option ? isChosen(option) : isWhole)}
                onPress={(option) => onTap({ group, child: 'id' in option ? option : undefined })}
              />
            ),
          };
        })}
      />
      <PopBottom
        {...counted}
        onCancel={() => onTap('reset')}
        onConfirm={() => onConfirm(confirm(state, majorList), state.chosen)}
      />
    </>
  );
}
