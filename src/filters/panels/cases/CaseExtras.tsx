/*
 * Draws the further case filters as one panel of chip groups, with an optional ranking group on
 * top, and a bottom bar that resets or confirms. Chips, ranking bands and the reset button all
 * send their taps through `onTap` to `tap`, which gets `shown` as well, so that state and title
 * follow the same groups that are drawn. Confirming hands on what `confirm` makes of the last
 * state.
 */
import { type Counting, useQueryCount } from '#/filters/count/useQueryCount';
import { Chips } from '#/filters/frame/Chips';
import { holds, idsIn } from '#/filters/frame/chosen';
import { GroupPanel, type PanelGroup } from '#/filters/frame/GroupPanel';
import { PopBottom } from '#/filters/frame/PopBottom';
import { useTaps } from '#/filters/frame/useTaps';
import type { FilterGroup, PanelMemory } from '#/filters/types';
import { RankBands } from '../region/RankBands';
import { brandOf } from '../region/rankChoice';
import { confirm, type ExtrasGroups, type ExtrasTap, start, tap } from './extras';

export type CaseExtrasProps = Counting & {
  /** Of the server's case filter. */
  list: readonly FilterGroup[];
  previous: PanelMemory;
  onConfirm: (result: ReturnType<typeof confirm>) => void;
};

type Props = Omit<CaseExtrasProps, 'list'> & { shown: ExtrasGroups };

/** The further filters of cases. */
export function CaseExtras({ shown, previous, onConfirm, ...counting }: Props) {
  const { counted, queryCount } = useQueryCount(counting);
  const [state, onTap] = useTaps(
    () => start(counting.query),
    (before, what: ExtrasTap) => tap(before, what, shown),
    queryCount,
  );
  // A row is marked when the field under the group's own key holds at least one id.
  const row = ({ key, name }: FilterGroup) => ({
    id: key,
    name,
    isChosen: idsIn(state[key]).length > 0,
  });
  const groups: PanelGroup[] = shown.groups.map((group) => ({
    ...row(group),
    choices: (
      <Chips
        options={group.child}
        isChosen={({ key }) => holds(state[group.key], key)}
        onPress={({ key }) => onTap({ group: group.key, key })}
      />
    ),
  }));
  // Without a ranking there is no row for it, and `tap` then leaves the rank fields as they are on
  // a reset.
  if (shown.ranking) {
    const brand = brandOf(state.rank_type);
    // `groups` was made by `map` in this render, so `unshift` does not change `shown.groups`.
    groups.unshift({
      ...row(shown.ranking),
      choices: <RankBands brand={brand} rank_params={state.rank_params} onTap={onTap} />,
    });
  }
  return (
    <>
      <GroupPanel
        height={300}
        previous={previous}
        keys={{ group: 'index4', choices: 'scrollY4' }}
        endBand={5}
        groups={groups}
      />
      <PopBottom
        {...counted}
        onCancel={() => onTap('reset')}
        onConfirm={() => onConfirm(confirm(state, shown))}
      />
    </>
  );
}
