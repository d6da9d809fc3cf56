import { REPORTS } from '../data/reports.ts';
import type { Fields } from '../family.ts';
import { anyOf } from '../fields/anyOf.ts';
import { containsWord } from './containsWord.ts';

/** Each university's first report leads, so that a page isn't about three universities alone. */
const BY_ID = [...REPORTS].sort((one, other) => one.id - other.id);

export function findReports({ area_id, major_small_id, univ_id, keyword }: Fields) {
  const [isArea, isClass, isUniversity] = [anyOf(area_id), anyOf(major_small_id), anyOf(univ_id)];
  return BY_ID.filter(
    ({ programme: { university, direction } }) =>
      isArea(university.region.id) &&
      isClass(direction.id) &&
      isUniversity(university.id) &&
      containsWord(keyword, university.name, university.ename, university.abbr, direction.name),
  );
}
