/*
 * Checks what must hold across several paths: lists against their counts, follows made on one path
 * and read on others, and feeds read page by page to their end. `ask` calls a handler in
 * `families` directly, with a user only where one is needed. The paging tests feed the cursor from
 * one answer into the next request, as a client would, and then look for lost or repeated items.
 */
import { ARTICLES } from '../data/articles.ts';
import type { Fields } from '../family.ts';
import { findUser, register, type User } from '../students/users.ts';
import { families } from './index.ts';

/** The app sends every field as a text. Answers differ by path: a test says what it expects. */
const ask = <T>(path: string, fields: Fields = {}, user?: User) =>
  families[path]?.({ fields, headers: new Headers(), user }) as T;

type Rows = { data: { id: number; id_news: number }[]; total: number };
type Ids = (string | number)[];

/**
 * Reads the total of a list rather than the length of its page, so the page size has no influence.
 */
const total = (path: string, fields: Fields) => ask<Rows>(path, { ...fields, page: '1' }).total;

const UNIVERSITIES = 'mini/v2/university/index';
const PROGRAMMES = 'v3/collegeapp/majors';
const CASES = 'mini/v2/case/index';

// Each row names a list, the path that counts it, and the filters to try on both.
test.each<[string, string, Fields[]]>([
  [
    UNIVERSITIES,
    'mini/v2/university/indexCount',
    [
      { area_id: '7' },
      { area_id: '7,12' },
      { rank_type: 'qs_rank', rank_params: '1,2' },
      { area_id: '12', rank_type: 'news_rank', rank_params: '1' },
    ],
  ],
  [
    PROGRAMMES,
    'v3/collegeapp/filtercount',
    [
      { major_first_cate: '1' },
      { major_first_cate: '1', major_cate_ids: '201' },
      { position_subtypes: '301,302' },
      { edu_years: '2', is_interview: '1', special_list: '1,4' },
      { edu_fee: '1,2' },
      { edu_fee: '1', edu_fee_min: '100000', edu_fee_max: '300000' },
      { lang: '2', lang_score: '6' },
      { lang: '1', lang_score: '1' },
    ],
  ],
  [
    CASES,
    'mini/v2/case/indexCount',
    [
      { bmajortype: '3', gpa_news: '1,2' },
      { bmajortype: '4' },
      { lang_score_status: '3', lang_total_score_down: '6.5', lang_total_score_up: '7' },
      { current_status: '+1' },
      { year_aply: '2', tag_news: '1,2' },
      { search_word: '南京大学-bk' },
    ],
  ],
])('%s is as long as %s says, and shorter than the whole', (list, count, filters) => {
  // The filter is put on both sides of each comparison, so that a failure prints which one broke.
  for (const fields of filters) {
    // Some counting paths answer with a bare number and others with an object holding `num`.
    const answer = ask<number | { num: number }>(count, fields);
    const counted = typeof answer === 'number' ? answer : answer.num;
    expect({ fields, total: total(list, fields) }).toEqual({ fields, total: counted });
    // Equal counts aren't enough, since two paths that both ignore a filter would agree as well.
    // The filter must leave something, but less than the whole list.
    expect({ fields, isFiltered: counted > 0 && counted < total(list, {}) }).toEqual({
      fields,
      isFiltered: true,
    });
  }
});

test('choices within a field add up, fields narrow each other, and "any" chooses nothing', () => {
  const count = (fields: Fields) => ask<number>('v3/collegeapp/filtercount', fields);
  // The sum holds because a programme counted for region 7 isn't counted for region 11 too.
  expect(count({ area_id: '7,11' })).toBe(count({ area_id: '7' }) + count({ area_id: '11' }));
  // First categories and category ids act as one field: together they widen the choice, while a
  // region and a category narrow each other.
  expect(count({ major_first_cate: '6', major_cate_ids: '201' })).toBe(
    count({ major_first_cate: '6' }) + count({ major_cate_ids: '201' }),
  );
  expect(count({ area_id: '7', major_first_cate: '6' })).toBeLessThan(count({ area_id: '7' }));
  // 0 stands for "any" in these fields, so the count must equal that of a request without filters.
  expect(
    count({ rank_type: 'qs_rank', rank_params: '0', edu_fee: '0', major_cate_ids: '0', show: '1' }),
  ).toBe(count({}));
});

test('what is followed on one path is followed on all, and a school takes its programmes along', () => {
  const user = register('13700000001');
  const follow = (type: number, id: number, status: number) =>
    ask(
      'focus/frontend/Index/follow',
      { focus_item_id: `${id}`, type: `${type}`, status: `${status}` },
      user,
    );
  // Boils the follow list down to pairs of a school's id and the ids of its followed programmes,
  // in the order listed.
  const listed = () =>
    ask<{ id: number; majors: { id: number }[] }[]>(
      'app/focus/frontend/Index/chooseFollowList',
      {},
      user,
    ).map(({ id, majors }) => [id, majors.map((major) => major.id)]);
  const status = (type: number, id: number) =>
    ask('focus/frontend/Index/getFollowStatus', { focus_item_id: `${id}`, type: `${type}` }, user);

  // Only two programmes are followed here, not their school, yet school 1 must appear in the list
  // with both beneath it.
  ask(
    'app/focus/frontend/Index/batchFollow',
    {
      items: [
        { id: '1', type: '2' },
        { id: '2', type: '2' },
      ],
      status: '1',
    },
    user,
  );
  follow(1, 30, 1);
  // School 30 was followed last and comes first. It has no followed programmes, so its list is
  // empty.
  expect(listed()).toEqual([
    [30, []],
    [1, [1, 2]],
  ]);
  expect(status(2, 2)).toEqual({ is_follow: 1 });
  expect(ask('app/focus/frontend/Index/followCountMajorByUninv', { id: '1' }, user)).toEqual({
    count: 2,
  });

  // Unfollowing the school must take programmes 1 and 2 with it, though neither was named.
  follow(1, 1, 0);
  expect(listed()).toEqual([[30, []]]);
  expect(status(2, 2)).toEqual({ is_follow: 0 });
  // Without a user the same path answers with code 401 instead of following anything.
  expect(ask('focus/frontend/Index/follow', { focus_item_id: '5', type: '1' })).toMatchObject({
    code: 401,
  });
});

test('feeds go on where the last page ended', () => {
  const cards: string[] = [];
  let page: number | undefined;
  for (let pages = 0; pages < 5; pages += 1) {
    const answer = ask<{ waterfall: { obj_type: string; id: string }[]; page: number }>(
      'v4/getWaterFall',
      { page },
    );
    // The type is part of the key because cards of different types may share an id.
    cards.push(...answer.waterfall.map(({ obj_type, id }) => `${obj_type} ${id}`));
    page = answer.page;
  }
  // Five pages must give 100 different cards. A page that repeated part of the one before would
  // make the set smaller.
  expect(new Set(cards).size).toBe(100);

  const updates: Ids = [];
  // An empty cursor both starts the feed and marks its end, so the loop has to make its first
  // request before it tests the cursor.
  let last_create_time = '';
  do {
    const answer = ask<{ list: { id: number }[]; last_create_time: string }>(
      'focus/frontend/home/recommendFeeds',
      { last_create_time, per_page: '10' },
    );
    updates.push(...answer.list.map(({ id }) => id));
    last_create_time = answer.last_create_time;
  } while (last_create_time);
  // The length shows that nothing is missing, and the size of the set that nothing came twice.
  expect([updates.length, new Set(updates).size]).toEqual([30, 30]);
});

test('recommended articles follow their cursor to the last page of every category', () => {
  type Group = {
    cate_id: number;
    current_page: number;
    last_page: number;
    page_count: number;
    list: { id: number }[];
  };
  const read: Ids = [];
  let type = '-1';
  while (type) {
    const { list } = ask<{ list: Group[] }>('v4/index_article', { type, page: '1' });
    read.push(...list.flatMap((group) => group.list.map(({ id }) => id)));
    // Builds the next request from the categories that have pages left, as id, next page and page
    // size: category 3 on page 1 with 10 a page becomes '3-2-10'. Finished ones drop out, and when
    // none is left the empty text ends the loop.
    type = list
      .filter(({ current_page, last_page }) => current_page < last_page)
      .map(
        ({ cate_id, current_page, page_count }) => `${cate_id}-${current_page + 1}-${page_count}`,
      )
      .join(',');
  }
  // Every article must be read exactly once over all categories.
  expect([read.length, new Set(read).size]).toEqual([ARTICLES.length, ARTICLES.length]);
});

test("a programme shows its own cases first, and no other direction's", () => {
  type Case = { id_news: number; small_class: string };
  const cases = (major_id: string) => {
    const fields = { dialog_id: '1', major_id };
    return ask<Case[]>('ai/schoolchoice/getmajorcaselist', fields, findUser('13800000002'));
  };
  const rows = cases('1');
  // The first four are the programme's own cases, in this order. The rest must share their
  // direction, and there must be some, or the last check fails.
  expect(rows.slice(0, 4).map(({ id_news }) => id_news)).toEqual([9, 6, 5, 1]);
  expect(new Set(rows.map(({ small_class }) => small_class)).size).toBe(1);
  expect(rows.length).toBeGreaterThan(4);
});
