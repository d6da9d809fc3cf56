import { UNIVERSITIES, type University } from '../data/universities.ts';
import type { Fields } from '../family.ts';
import { anyOf } from '../fields/anyOf.ts';
import { containsWord } from './containsWord.ts';
import { placeInList } from './placeInList.ts';
import { inRankBand } from './rankBand.ts';

/** What area 1332 stands for: Canada and Ireland. */
const OTHER_REGIONS = '14,15';

/** What the filter's region and ranking let through. Programmes and cases are chosen by it too. */
export function universityFilter(fields: Fields): (university: University) => boolean {
  const isInArea = anyOf(String(fields.area_id ?? '').replace(/\b1332\b/, OTHER_REGIONS));
  const isInBand = inRankBand(fields);
  return (university) => isInArea(university.region.id) && isInBand(university);
}

/** The universities that a filter leaves. Lists and counts both come from here. */
export const findUniversities = (fields: Fields): University[] =>
  UNIVERSITIES.filter(universityFilter(fields))
    .filter(({ name, ename, abbr, region, groups }) =>
      containsWord(fields.search_word, name, ename, abbr, region.name, ...groups),
    )
    .sort(
      (one, other) => placeInList(fields, one, one.views) - placeInList(fields, other, other.views),
    );
