import type { University } from '../data/universities.ts';
import type { Fields } from '../family.ts';
import { shownRank } from '../find/rankBand.ts';
import { countText } from './countText.ts';

/** A university in a list. Its rank is that of the brand that the list was filtered by. */
export const universityRow = (university: University, fields: Fields) => ({
  id: university.id,
  univ_logo: university.logo,
  univ_name: university.name,
  univ_ename: university.ename,
  univ_tag: university.groups,
  flag: university.region.flag,
  country_name: university.region.name,
  city: university.city,
  ...shownRank(university, fields),
  view_count_text: countText(university.views),
});
