/*
 * Handles a ranking and its bands where regions are only a hint from outside. State passes from
 * `start` through `tap` to `confirm`, which adds the name.
 */
import type { Id } from '#/api/catalogue/Id';
import { idsIn } from '#/filters/frame/chosen';
import type { Changes, ListFilterQuery } from '#/filters/types';
import {
  bandName,
  brandOf,
  countedRank,
  defaultBrand,
  type RankChoice,
  type RankTap,
  tapRank,
} from './rankChoice';

export const start = ({ rank_type, rank_params }: ListFilterQuery): RankChoice => ({
  rank_type: String(rank_type ?? ''),
  rank_params: String(rank_params ?? ''),
});

/** @param area_id the regions that the list is filtered by: they say whose bands are shown at first */
export function tap(
  state: RankChoice,
  what: RankTap | 'reset',
  area_id?: Id,
): { state: RankChoice; count: Changes } {
  // The regions lose their say once a ranking is stored.
  const next =
    what === 'reset'
      ? start({})
      : tapRank(state, what, state.rank_type || defaultBrand(area_id).key);
  return { state: next, count: countedRank(next) };
}

function nameOf(state: RankChoice): string {
  // "0" is one id too, so any band reads "QS 不限"; "1,3" reads "QS（2）", and a ranking without bands
  // just its label.
  const bands = idsIn(state.rank_params).length;
  if (bands === 1) return bandName(state);
  const label = brandOf(state.rank_type)?.label ?? '';
  return bands ? `${label}（${bands}）` : label;
}

export const confirm = (state: RankChoice) => ({ ...state, name: nameOf(state) });
