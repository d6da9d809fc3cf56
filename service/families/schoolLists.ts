/*
 * Tells a student which listed programmes accept graduates of their home university, and with what
 * average mark. findMatches does the work for both search calls: it filters the programmes, judges
 * each against the home university and score, and keeps those of the requested tab. One call then
 * returns programme rows and the other counts them by school, so the numbers agree as long as both
 * receive the same filters.
 */
import { HOME_UNIVERSITIES, type HomeUniversity } from '../data/homeUniversities.ts';
import { keepsList, PROGRAMMES } from '../data/programmes.ts';
import type { Family, Fields } from '../family.ts';
import { anyOf } from '../fields/anyOf.ts';
import { pageOf } from '../fields/pageOf.ts';
import { findProgrammes } from '../find/findProgrammes.ts';
import { type ListRequirement, listRequirement } from '../find/listRequirement.ts';

const LISTED = PROGRAMMES.filter(keepsList);
/**
 * The codes that clients send as `from` to choose a tab, so their values are part of the
 * interface.
 */
const [MET, NOT_TAKEN, TOO_LOW] = [1, 2, 3];

/**
 * The first check covers the case of no home university, so the later texts have a name to show.
 * An accepted programme with no score, or a score of 0, is described as reviewed individually.
 */
function remarkOf(asked: ListRequirement, home?: HomeUniversity) {
  if (asked.kind === 'unlisted') return '该校的认可名单中未列出你的本科院校，申请前请先向学校确认';
  if (asked.kind === 'refused') return `该专业不接受${home?.name}的本科毕业生申请`;
  return asked.score
    ? `${home?.name}的申请者，均分需达到${asked.score}分`
    : `该专业接受${home?.name}的申请者，均分逐个审核`;
}

/** What a tab holds under the filters: rows, schools and counts all come from here. */
function findMatches(fields: Fields) {
  // An unknown or absent college leaves this undefined. Each programme then counts as unlisted and
  // lands in the NOT_TAKEN tab.
  const home = HOME_UNIVERSITIES.find(({ id }) => id === Number(fields.college_id));
  const isSchool = anyOf(fields.univ_col_id);
  // The classes only accompany the directions, and a bound of 0 is none.
  const filter = {
    major_cate_ids: fields.major_cate_small,
    edu_fee: fields.edu_fee_jg,
    edu_fee_min: Number(fields.edu_fee_min_jg) || '',
    edu_fee_max: Number(fields.edu_fee_max_jg) || '',
    edu_years: fields.edu_years_jg,
    lang: fields.lang,
    lang_score: fields.lang_score,
    is_interview: fields.is_interview,
    special_list: fields.prof_feature,
  };
  // With this flag the lower required score comes first and the QS rank breaks ties. Without it
  // the first comparison is always 0, so the rank alone decides.
  const byScore = Number(fields.diy_sort_score) === 1;
  return findProgrammes(filter, LISTED)
    .map((programme) => {
      const asked: ListRequirement = home ? listRequirement(programme, home) : { kind: 'unlisted' };
      const needed = asked.kind === 'accepted' ? asked.score : undefined;
      // With 80 needed, a score of 82 gives MET and 79 gives TOO_LOW. An absent score becomes NaN,
      // which fails the comparison and gives TOO_LOW too. Testing for undefined keeps a needed
      // score of 0 as a real bound.
      const from =
        needed === undefined ? NOT_TAKEN : Number(fields.score) >= needed ? MET : TOO_LOW;
      return {
        programme,
        university: programme.university,
        needed,
        from,
        remark: remarkOf(asked, home),
      };
    })
    .filter(({ from, university }) => from === Number(fields.from) && isSchool(university.id))
    .sort(
      (one, other) =>
        (byScore ? (one.needed ?? 0) - (other.needed ?? 0) : 0) ||
        one.university.qs - other.university.qs,
    );
}

/** Which British and Australian programmes take a student. */
export const schoolLists: Family = {
  'es/search/getSearchCount': () => ({
    search_count: 1_286,
    univ_monitored_count: new Set(LISTED.map(({ university }) => university)).size,
  }),

  'es/search/searchUnivListApp': ({ fields }) =>
    pageOf(
      findMatches(fields).map(
        ({ programme: { id, cname, direction }, university, needed, remark }) => ({
          major_id: id,
          univ_icon: university.logo,
          univ_name: university.name,
          sort: university.qs,
          flag: university.region.flag,
          univ_country_name: university.region.name,
          major_cname: cname,
          major_big_name: direction.studyClass.name,
          major_small_name: direction.name,
          score_require: needed ?? null,
          remark,
        }),
      ),
      fields,
    ),

  'es/search/searchUnivGroupApp': ({ fields }) => {
    // Keeps one entry for each matching programme, repeats included, because the counts below rely
    // on them. Three programmes at one school give one row with count 3.
    const schools = findMatches(fields).map(({ university }) => university);
    return [...new Set(schools)]
      .sort((one, other) => one.qs - other.qs)
      .map(({ id, name, logo, qs }) => ({
        univ_col_id: id,
        univ_name: name,
        logo,
        qs_sort: qs,
        count: schools.filter((school) => school.id === id).length,
      }));
  },

  'pickcollege/Log/insertSearchLog': () => ({}),
  'pickcollege/Log/insertShareLog': () => ({}),
};
