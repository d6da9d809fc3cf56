/*
 * Holds the state of the panel that joins regions and ranking, as pure functions. `start` turns a
 * query into text fields, `tap` applies one change and returns the new state with the fields to
 * count, and `confirm` adds the title. The rank part is left to rankChoice; here it is kept in
 * step with `left_id`.
 */
import type { AreaOption } from '#/api/appConfig';
import { idsIn, toggle, without } from '#/filters/frame/chosen';
import { optionName } from '#/filters/frame/optionName';
import type { Changes, ListFilterQuery } from '#/filters/types';
import {
  bandName,
  countedRank,
  defaultBrand,
  type RankChoice,
  type RankTap,
  tapRank,
} from './rankChoice';

/** The two groups, as `left_id` names them while their 不限 is on. */
export const AREAS = '0';
export const RANK = '1';

export type AreaRank = RankChoice & { left_id: string; area_id: string };
export type AreaRankTap = RankTap | { area: AreaOption['key'] } | 'anyArea' | 'reset';

const text = (value: unknown) => String(value ?? '');

export const start = ({ left_id, area_id, rank_type, rank_params }: ListFilterQuery): AreaRank => ({
  left_id: text(left_id),
  area_id: text(area_id),
  rank_type: text(rank_type),
  rank_params: text(rank_params),
});

export function tap(state: AreaRank, what: AreaRankTap): { state: AreaRank; count: Changes } {
  const next = { ...state, ...change(state, what) };
  // The state keeps "0" for any band, but the count gets an empty string in its place.
  return { state: next, count: { ...next, ...countedRank(next) } };
}

function change(state: AreaRank, what: AreaRankTap): Partial<AreaRank> {
  const { left_id, area_id, rank_type } = state;
  if (what === 'reset') return start({});
  if (what === 'anyArea') return { left_id: toggle(left_id, AREAS), area_id: '' };
  if ('area' in what) {
    // A region switches off 不限 of its own group and leaves that of the ranking alone.
    return { left_id: without(left_id, AREAS), area_id: without(toggle(area_id, what.area), 0) };
  }
  const rank = tapRank(state, what, rank_type || defaultBrand(area_id).key);
  // Another ranking leaves the group's 不限 as it was.
  if ('brand' in what) return rank;
  const others = without(left_id, RANK);
  // RANK was just removed, so the toggle can only add it: "0" becomes "0,1".
  return { ...rank, left_id: rank.rank_params === '0' ? toggle(others, RANK) : others };
}

/** What the title of the filter reads. */
function nameOf(state: AreaRank, areas: readonly AreaOption[]): string {
  const open = idsIn(state.left_id).length;
  const regions = idsIn(state.area_id).length;
  const bands = idsIn(state.rank_params).length;
  const several = (count: number) => `地区/排名（${count}）`;
  if (open === 2) return several(2);
  // The open group adds 1. Any band alone has `left_id` "1" and band "0", which counts as an id,
  // so it reads 2. After a change of ranking no band is left, and it reads 不限.
  if (open === 1) return regions || bands ? several((regions || bands) + 1) : '不限';
  if (regions + bands > 1) return several(regions + bands);
  return regions ? optionName(areas, state.area_id) : bandName(state);
}

export const confirm = (state: AreaRank, areas: readonly AreaOption[]) => ({
  ...state,
  area_rank_name: nameOf(state, areas),
});
