import type { Id } from '#/api/catalogue/Id';
import { isAmerican } from '#/api/regions';
import { holds, toggle, without } from '#/filters/frame/chosen';
import { QsRank2, RankTypeList, UsNewsRank2 } from '#/filters/listFilterTables';
import type { RankBrand } from '#/filters/types';

/** A ranking and its bands, "0" for 不限. */
export type RankChoice = { rank_type: string; rank_params: string };
export type RankTap = { brand: string } | { band: number };

export const brandOf = (rank_type: unknown): RankBrand | undefined =>
  RankTypeList.find(({ key }) => key === rank_type);

/** The ranking to begin with: the United States, chosen alone, have their own. */
export const defaultBrand = (area_id?: Id) => (isAmerican(area_id) ? UsNewsRank2 : QsRank2);

/** @param current the ranking whose bands are shown */
export function tapRank({ rank_params }: RankChoice, tap: RankTap, current: string): RankChoice {
  if ('brand' in tap) return { rank_type: tap.brand, rank_params: '' };
  if (tap.band !== 0) {
    return { rank_type: current, rank_params: without(toggle(rank_params, tap.band), 0) };
  }
  return rank_params === '0'
    ? { rank_type: '', rank_params: '' }
    : { rank_type: current, rank_params: '0' };
}

/** 不限 counts like no band. */
export const countedRank = ({ rank_type, rank_params }: RankChoice): RankChoice => ({
  rank_type,
  rank_params: without(rank_params, 0),
});

/** "QS 1-50": one band by its short name. */
export function bandName({ rank_type, rank_params }: RankChoice): string {
  const brand = brandOf(rank_type);
  const band = brand?.child.find(({ key }) => holds(rank_params, key));
  return brand && band ? `${brand.label} ${band.label}` : '';
}
