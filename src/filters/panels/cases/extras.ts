/*
 * Keeps the state of the further case filters, which is the query with both rank fields filled in.
 * `start` builds it, `tap` folds in one tap and prepares the count, and `confirm` adds the title.
 * `shown` goes along with each tap and with the confirmation, because it decides whether the
 * ranking is reset and named here.
 */
import { idsIn, toggle } from '#/filters/frame/chosen';
import { optionName } from '#/filters/frame/optionName';
import type { Changes, FilterGroup, FilterOption, ListFilterQuery } from '#/filters/types';
import {
  bandName,
  brandOf,
  countedRank,
  type RankChoice,
  type RankTap,
  tapRank,
} from '../region/rankChoice';

/** What the title of the filter speaks of. Groups that the server adds filter without it. */
const NAMED = ['edu_years', 'year_aply', 'tag_news'];

export type Extras = ListFilterQuery & RankChoice;
export type ExtrasTap = RankTap | { group: FilterGroup['key']; key: FilterOption['key'] } | 'reset';

/** What a panel shows: some have a ranking above the other groups. */
export type ExtrasGroups = { ranking?: FilterGroup; groups: readonly FilterGroup[] };

export const start = (query: ListFilterQuery): Extras => ({
  ...query,
  rank_type: query.rank_type ?? '',
  rank_params: query.rank_params ?? '',
});

export function tap(
  state: Extras,
  what: ExtrasTap,
  shown: ExtrasGroups,
): { state: Extras; count: Changes } {
  const next = { ...state, ...change(state, what, shown) };
  // The rank fields are counted as `countedRank` gives them, while the state keeps them as tapped.
  return { state: next, count: { ...next, ...countedRank(next) } };
}

function change(state: Extras, what: ExtrasTap, { ranking, groups }: ExtrasGroups): Changes {
  if (what === 'reset') {
    // Clears the named fields even if their groups are not shown. The rank fields go only with a
    // ranking in view, so that a rank set elsewhere survives.
    const keys = [...NAMED, ...groups.map(({ key }) => key)];
    if (ranking) keys.push(ranking.key, 'rank_type', 'rank_params');
    return Object.fromEntries(keys.map((key) => [key, '']));
  }
  if ('group' in what) return { [what.group]: toggle(state[what.group], what.key) };
  // Reset and group taps have returned by now, so this is a brand or a band.
  const rank = tapRank(state, what, state.rank_type);
  // The bands stay in view when 不限 goes out.
  return 'band' in what ? { rank_params: rank.rank_params } : rank;
}

function nameOf(state: Extras, { ranking, groups }: ExtrasGroups): string {
  const options = NAMED.flatMap((field) => {
    const group = groups.find(({ key }) => key === field);
    // An id whose group is not shown still adds one entry, looked up in an empty list.
    return idsIn(state[field]).map((id) => optionName(group?.child ?? [], id));
  });
  // One band and one year make 更多（2）. A brand without a band is not counted, and its name serves
  // only when nothing else is chosen.
  const bands = ranking ? idsIn(state.rank_params).length : 0;
  const count = options.length + bands;
  if (count > 1) return `更多（${count}）`;
  if (bands) return bandName(state);
  return options[0] ?? (ranking && brandOf(state.rank_type)?.name) ?? '';
}

export const confirm = (state: Extras, shown: ExtrasGroups) => ({
  ...state,
  moreName: nameOf(state, shown),
  moreY: 0,
});
