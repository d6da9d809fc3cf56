/*
 * Answers the older search: typing suggestions, a combined index of results, and separate paged
 * searches for schools, programmes, cases, articles and reports. Each search pairs a finder with a
 * row builder, and `list` turns the pair into a request handler. The combined index runs those
 * same handlers with a small page, so a change to a row shows in both places. The feedback form
 * gets an empty answer and nothing is stored.
 */
import { COLLEGES } from '../data/colleges.ts';
import { UNIVERSITIES, type University } from '../data/universities.ts';
import type { Family, Fields } from '../family.ts';
import { pageOf } from '../fields/pageOf.ts';
import { containsWord } from '../find/containsWord.ts';
import { findLegacy } from '../find/findLegacy.ts';
import { findReports } from '../find/findReports.ts';
import { articleRow } from '../rows/articleRow.ts';
import { caseRecord } from '../rows/caseRecord.ts';
import { reportRow } from '../rows/reportPage.ts';
import { universityRow } from '../rows/universityRow.ts';

/**
 * Cuts a full university row down to the few fields the older search returns. The name of the
 * ranking and the place are merged into one text, and a school with no place gets an empty string
 * instead of a bare name.
 */
function schoolRow(university: University, fields: Fields) {
  const { id, univ_name, univ_ename, univ_logo, city, sort, sort_name } = universityRow(
    university,
    fields,
  );
  return { id, univ_name, univ_ename, univ_logo, city, sort: sort ? `${sort_name} ${sort}` : '' };
}

/**
 * The page is cut before rows are built, so `row` runs just for the records being returned. The
 * spread keeps the paging fields and replaces `data` alone.
 */
const list =
  <Found>(find: (fields: Fields) => Found[], row: (found: Found, fields: Fields) => object) =>
  ({ fields }: { fields: Fields }) => {
    const page = pageOf(find(fields), fields);
    return { ...page, data: page.data.map((found) => row(found, fields)) };
  };

const LISTS = {
  univ: list(findLegacy.universities, schoolRow),
  major: list(findLegacy.programmes, ({ id, university, cname, ename }, fields) => ({
    ...schoolRow(university, fields),
    id,
    major_cname: cname,
    major_ename: ename,
  })),
  case: list(findLegacy.cases, (one) => ({
    ...caseRecord(one),
    univrank_news: schoolRow(one.programme.university, {}).sort,
  })),
  article: list(findLegacy.articles, articleRow),
  report: list(findReports, reportRow),
};

/**
 * Each call gives at most eight matches, so the two calls for one keyword return up to sixteen,
 * with `univ_type` telling the groups apart.
 */
const suggestions = (schools: typeof COLLEGES | University[], univ_type: number, word: unknown) =>
  schools
    .filter(({ name, ename }) => containsWord(word, name, ename))
    .slice(0, 8)
    .map(({ id, name }) => ({ id, cname: name, univ_type }));

/** The older search, and the satisfaction form. */
export const legacySearch: Family = {
  'search/suggest': ({ fields: { keyword } }) => [
    ...suggestions(UNIVERSITIES, 1, keyword),
    ...suggestions(COLLEGES, 2, keyword),
  ],

  'search/appindex': ({ fields }) =>
    Object.fromEntries(
      Object.entries(LISTS).map(([part, answer]) => {
        // `page_size` comes after the spread so that it overrides whatever size the request sent.
        const { total, data } = answer({ fields: { ...fields, page_size: 3 } });
        return [part, { total, data }];
      }),
    ),

  'v2/collegeapp/colleges': LISTS.univ,
  'v2/collegeapp/majors': LISTS.major,
  'v2/collegeapp/cases': LISTS.case,
  'v2/article/search': LISTS.article,

  'search/feedback': () => ({}),
};
