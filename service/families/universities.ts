import { anyOf } from '../anyOf.ts';
import { UNIVERSITIES } from '../data/universities.ts';
import type { Call, Family } from '../family.ts';
import { pageOf } from '../pageOf.ts';

/** The rows that a filter leaves, best first. List and count both come from here. */
function found({ fields: { area_id, search_word } }: Call) {
  const isInArea = anyOf(area_id);
  const word = String(search_word ?? '').toLowerCase();
  return UNIVERSITIES.filter(({ region }) => isInArea(region.id))
    .filter(({ name, ename, abbr }) => `${name} ${ename} ${abbr}`.toLowerCase().includes(word))
    .sort((one, other) => one.qs - other.qs)
    .map(({ id, logo, name, ename, groups, region, city, qs }) => ({
      id,
      univ_logo: logo,
      univ_name: name,
      univ_ename: ename,
      univ_tag: groups,
      flag: region.flag,
      country_name: region.name,
      city,
      sort_name: 'QS',
      sort: qs,
      view_count_text: `${12_000 - id * 150}人感兴趣`,
    }));
}

export const universities: Family = {
  'mini/v2/university/index': (call) => pageOf(found(call), call.fields),
  'mini/v2/university/indexCount': (call) => ({ num: found(call).length }),
};
