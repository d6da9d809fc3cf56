/*
 * Gathers the form's first values in three steps, each awaited before the next: the student's data
 * with direction ids, the whole directions for those ids, and the counters. The last step decides
 * the outcome, since a result without `counts` is what `useListForm` shows as an error.
 */
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import type { Loose } from '#/core/values/Loose';
import { idsIn } from '#/filters/frame/chosen';
import { getListTargetByIds, type ListQuery } from '#/navigation/listResult';
import { type PickSchoolListParams, studentIn } from '../listQuery';
import { ABROAD } from './checkQuery';

type Profile = Loose<{
  preference: Loose<{ id_clss: Id }>[];
  college_id: Id;
  college_name: string;
  is_abroad: Id;
  gpa: Id;
}>;

export type SearchCount = Loose<Record<'search_count' | 'univ_monitored_count', Id>>;

/** An address that names directions or a college holds; otherwise the student's profile does. */
async function firstValues(params: PickSchoolListParams) {
  const given = { ...studentIn(params), ids: idsIn(params.ids) };
  // A score alone isn't enough to skip the profile; if one is found, its values replace the given
  // score.
  if (params.ids || given.college_id || given.college_name) return given;
  const { code, data } = await api.getPreference<Profile>();
  if (code !== 0 || !data) return given;
  // '0.00' is a non-empty string and needs its own test to become an empty score. A college id of
  // 0 becomes empty too, through `Number`.
  return {
    score: data.gpa === '0.00' ? '' : String(data.gpa || ''),
    college_id: Number(data.is_abroad) ? ABROAD : String(Number(data.college_id) || ''),
    college_name: data.college_name ?? '',
    ids: data.preference?.flatMap(({ id_clss }) => id_clss ?? []) ?? [],
  };
}

/** What the form begins with, and its counters. Where those fail, it gets the directions alone. */
export async function loadForm(
  params: PickSchoolListParams,
): Promise<{ values: Partial<ListQuery>; counts?: SearchCount }> {
  const { ids, ...student } = await firstValues(params);
  const target = await getListTargetByIds(ids.map(Number));
  const { code, data } = await api.getSearchCount<SearchCount>();
  // Code 0 without data still counts as success: `counts` is then an empty object, and the card
  // shows zeros.
  return code === 0
    ? { values: { ...student, target }, counts: data ?? {} }
    : { values: { target } };
}
