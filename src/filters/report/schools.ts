import { holds, idsIn, toggle, without } from '../frame/chosen';

type Id = number | string;

/** A school of a report. */
export type SchoolOption = {
  univ_col_id: Id;
  univ_name: string;
  logo?: string | null;
  /** Its QS rank. 0 and "" stand for none. */
  qs_sort?: Id | null;
  /** How many of its programmes the report holds. */
  count?: number | null;
  area_id?: Id | null;
};

export type Area = { id: Id; name: string };
export type AreaSchools = Area & { schools: readonly SchoolOption[] };

/** The same schools give the same text, in whatever order and writing they come. */
export const normalizeIds = (ids: string): string =>
  idsIn(ids)
    .map((id) => id.trim())
    .filter(Boolean)
    .sort()
    .join(',');

/** The chosen schools in the order of the list. */
export const inListOrder = (ids: string, list: readonly SchoolOption[]): string =>
  list
    .filter(({ univ_col_id }) => holds(ids, univ_col_id))
    .map(({ univ_col_id }) => univ_col_id)
    .join(',');

export function schoolsName(
  ids: string,
  list: readonly SchoolOption[],
  several: (count: number) => string,
) {
  const { length } = idsIn(ids);
  if (length > 1) return several(length);
  return list.find(({ univ_col_id }) => holds(ids, univ_col_id))?.univ_name ?? '';
}

export const areaGroups = (areas: readonly Area[], list: readonly SchoolOption[]): AreaSchools[] =>
  areas.map(({ id, name }) => ({
    id,
    name,
    schools: list.filter(({ area_id }) => String(area_id) === String(id)),
  }));

export const hasAll = (ids: string, { schools }: AreaSchools): boolean =>
  schools.length > 0 && schools.every(({ univ_col_id }) => holds(ids, univ_col_id));

/** Takes all schools of an area out, or adds those that are missing. */
export function selectArea(ids: string, area: AreaSchools): string {
  const all = area.schools.map(({ univ_col_id }) => univ_col_id);
  if (hasAll(ids, area)) return without(ids, ...all);
  return all.reduce<string>((chosen, id) => (holds(chosen, id) ? chosen : toggle(chosen, id)), ids);
}
