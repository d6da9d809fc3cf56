/*
 * Checks that numbers shown on one page agree with the page they lead to: ranks with their
 * editions, histories with yearly changes, and badges with boards. It also checks that the school
 * list is filled and that its filters narrow it. Requests go straight to the handlers in
 * `families`, without a server, and the result of one handler often becomes the fields of the
 * next, as it does when a user taps through the app.
 */
import { CASES } from '../data/cases.ts';
import { STUDY_CLASSES } from '../data/directions.ts';
import { HOME_UNIVERSITIES } from '../data/homeUniversities.ts';
import { PROGRAMMES } from '../data/programmes.ts';
import { UNIVERSITIES } from '../data/universities.ts';
import type { Fields } from '../family.ts';
import type { Page } from '../fields/pageOf.ts';
import { topBoardPlace } from '../find/topBoard.ts';
import { casePage } from '../rows/casePage.ts';
import { comparedSchool, SCHOOLS } from '../rows/comparedSchool.ts';
import type { editionPage } from '../rows/editionPage.ts';
import { ukBoardPlace } from '../rows/ukAdmissions.ts';
import { universityPage } from '../rows/universityPage.ts';
import { families } from './index.ts';

/**
 * Calls a handler without a user, as a visitor would. A mistyped path gives undefined instead of
 * an error here, so the failure appears where the result is used.
 */
const ask = <T>(path: string, fields: Fields = {}) =>
  families[path]?.({ fields, headers: new Headers() }) as T;
const rowsOf = (id?: number) =>
  ask<ReturnType<typeof editionPage>>('rank/rankLibInfo', { id }).list;
/**
 * Gives 0 when the school isn't in the edition, so a missing row fails the comparison with a real
 * rank.
 */
const rankIn = (id: number | undefined, field: 'univ' | 'college_id', school: number) =>
  rowsOf(id).find((row) => row[field] === school)?.rank ?? 0;

test('every rank that a page shows stands in the edition that it leads to', () => {
  for (const university of UNIVERSITIES) {
    for (const { ranklibid, value } of universityPage(university).shotcut) {
      expect(rankIn(ranklibid, 'univ', university.id)).toBe(value);
    }
  }
  for (const school of SCHOOLS.filter(({ type }) => type === 2)) {
    expect(rankIn(comparedSchool(school).ranklibid, 'college_id', school.id)).toBe(school.qs);
  }
  for (const one of CASES.slice(0, 30)) {
    const page = casePage(one, 0);
    // Not every case page has this field, and the check narrows the type. Cases without such a
    // rank are passed over.
    const soft_rank = 'soft_rank' in page && page.soft_rank;
    if (soft_rank) expect(rankIn(soft_rank.id, 'college_id', one.home.id)).toBe(soft_rank.rank);
  }
  // Two ids, one edition: both have to list the same rows.
  expect(rowsOf(7032)).toEqual(rowsOf(1));
});

test('a history has the ranks of the editions, and a gap where the school was missing', () => {
  const row = rowsOf(1).find(({ univ }) => univ === 5);
  // The whole row is sent along as the request's fields, with the school's id added under the name
  // the chart reads.
  const { list } = ask<{ list: { rank: number | null }[] }>('rank/v3/rankchart', {
    ...row,
    univ_id: 5,
  });
  // Reversed so that the newest year comes first; the third value is skipped and the fourth has to
  // be the gap.
  const [now, before, , missed] = list.map(({ rank }) => rank).reverse();
  // A rise counts as positive: moving from 12 to 9 is a change of 3, the earlier rank minus the
  // present one.
  expect([now, Number(before) - Number(now), missed]).toEqual([row?.rank, row?.change_rank, null]);
});

test('every badge of a programme names its place on the board that it opens', () => {
  // Collects the kinds of badge that were met. Without it the loop would also pass if no programme
  // had a badge.
  const kinds = new Set<unknown>();
  for (const programme of PROGRAMMES) {
    const uk = ukBoardPlace(programme);
    if (uk) {
      const { rank_list } = ask<{ rank_list: { major_id: number }[] }>('applyRank/index', uk);
      // `rank_sort` counts from 1, the array from 0.
      expect(rank_list[uk.rank_sort - 1]?.major_id).toBe(programme.id);
      kinds.add(uk.rank_type);
    }
    const top = topBoardPlace(programme);
    if (top) {
      // Applications and offers have a path each; all other kinds share `dsranking` and are told
      // apart by `type`.
      const path =
        { apply: 'applyranking', offer: 'successfulranking' }[String(top.ranktype)] ?? 'dsranking';
      const fields = {
        country_id: top.country_ids,
        aply_year: top.year,
        type: top.ranktype === 'ds' ? 1 : 2,
      };
      const rows = ask<{ major_aply: number; rank: number }[]>(`applyoffer/${path}`, fields);
      // If the programme isn't on the board, the expected text contains "undefined" and the test
      // fails.
      expect(top.title).toContain(
        `第${rows.find((row) => row.major_aply === programme.id)?.rank}名`,
      );
      kinds.add(top.ranktype);
    }
  }
  expect(kinds).toEqual(new Set([2, 3, 'apply', 'offer', 'ds', 'cs']));
});

describe('the school list', () => {
  // Every direction of the first study class, joined by commas, as the base of each request below.
  const business = {
    major_cate_big: 1,
    major_cate_small: STUDY_CLASSES[0]?.directions.map(({ id }) => id).join(),
  };
  const total = (fields: Fields) =>
    ask<Page<object>>('es/search/searchUnivListApp', { ...business, ...fields }).total;
  // A leading school with a high score, used as the widest result that the narrowing test compares
  // against.
  const best = { college_id: 1, score: 95, from: 1 };

  test('fills three tabs for a plain university, and two pages for a leading one', () => {
    for (const { id } of HOME_UNIVERSITIES.filter(({ tier }) => tier === '普通本科')) {
      // Asks for each of the three tabs in turn; a single empty one fails the test for that
      // school.
      expect([1, 2, 3].map((from) => total({ college_id: id, score: 82, from }))).not.toContain(0);
    }
    expect(total(best)).toBeGreaterThan(20);
  });

  test('narrows by direction and band, whatever accompanies them', () => {
    // The single direction replaces the whole list from `business`, because later fields override
    // earlier ones.
    expect(total({ ...best, major_cate_small: 101 })).toBeLessThan(total(best));
    expect(
      total({ ...best, edu_fee_jg: 1, edu_fee_min_jg: '0', edu_fee_max_jg: '0' }),
    ).toBeLessThan(total(best));
  });
});
