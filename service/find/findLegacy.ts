import { COLLEGES } from '../data/colleges.ts';
import { UNIVERSITIES } from '../data/universities.ts';
import type { Fields } from '../family.ts';
import { anyOf } from '../fields/anyOf.ts';
import { idsIn } from '../fields/idsIn.ts';
import { containsWord } from './containsWord.ts';
import { findArticles } from './findArticles.ts';
import { findCases } from './findCases.ts';
import { findProgrammes } from './findProgrammes.ts';
import { findUniversities } from './findUniversities.ts';

/**
 * The school that was picked among the suggestions. Ids at home and abroad overlap, and not every caller
 * says which kind it means: a school that the keyword doesn't name is none.
 */
function schoolOf({ college_id, coll_type, keyword }: Fields) {
  const schools = Number(coll_type) === 2 ? COLLEGES : UNIVERSITIES;
  return schools.find(({ id, name }) => id === Number(college_id) && containsWord(keyword, name));
}

/**
 * The older search's fields as the newer one writes them. Its rank bands count from 0, and its classes narrow
 * their group.
 */
const translated = (fields: Fields): Fields => ({
  ...fields,
  search_word: fields.keyword,
  gpa_news: fields.gpa,
  major_first_cate: fields.major_cate_ids ? '' : fields.major_first_cate,
  cate_id: Math.max(0, Number(fields.atricle_type ?? 0)),
  rank_params: idsIn(fields.rank_params)
    .map((band) => Number(band) + 1)
    .join(),
});

/** @param schoolsOf the schools that a result has to do with */
function finder<Found>(find: (fields: Fields) => Found[], schoolsOf: (found: Found) => unknown[]) {
  return (fields: Fields) => {
    const school = schoolOf(fields);
    if (!school) return find(translated(fields));
    return find(translated({ ...fields, keyword: '' })).filter((found) =>
      schoolsOf(found).includes(school),
    );
  };
}

const cases = finder(findCases, ({ home, programme }) => [home, programme.university]);

/** What the lists of the older search find. */
export const findLegacy = {
  universities: (fields: Fields) =>
    findUniversities(translated(fields)).filter(({ city }) => anyOf(fields.sub_area_name)(city)),
  programmes: finder(findProgrammes, ({ university }) => [university]),
  cases: (fields: Fields) =>
    cases(fields).filter(({ programme }) => anyOf(fields.major_news)(programme.id)),
  // Its panel offers the category of the articles that stand for cases.
  articles: finder(
    (fields) => findArticles(fields, Boolean(fields.cate_id)),
    ({ programme }) => [programme?.university],
  ),
};
