/*
 * Checks the readers that turn server answers into reports, boards and colleges, above all with
 * parts that are empty, missing or refused. `ok` and `REFUSED` build the two kinds of answer, and
 * the cases combine them to show which losses a page survives.
 */
import { readBoard } from './boards/board';
import { closingText, digitsOf, introText } from './boards/boardTexts';
import { type CollegeAnswers, type CollegeTab, readCollege, tabAt } from './colleges/collegeRecord';
import { greeting, pointLists } from './detail/admissionReport';

const ok = <Data>(data: Data) => ({ code: 0, message: '', data });
/**
 * Has a code other than 0 and null data, so a reader can tell it from an empty success.
 */
const REFUSED = { code: 1, message: '服务繁忙', data: null };

test('a report: grade bands are reversed, only the first averages count, and parts may be missing', () => {
  // The second set of averages has a point without a value; as it isn't read, it must leave no
  // trace in the result.
  const points = pointLists({
    bacher_gpa: {
      data: [
        { name: 'A', percent: '1' },
        { name: 'B', percent: '99' },
      ],
    },
    bacher_avggpa: [{ data: [{ axis_X: '985', axis_Y: '85' }] }, { data: [{ axis_X: '211' }] }],
    major_counts: { data: null },
  });
  expect(points).toEqual({
    gradeDistribution: [
      { x: 'B', y: '99' },
      { x: 'A', y: '1' },
    ],
    averageGrade: [{ x: '985', y: '85' }],
    majorReport: [],
    schoolType: [],
    schoolSuccessRate: [],
  });
  expect(greeting({ title: '牛津录取报告' })).toMatch(/^你好，我对牛津的录取报告很感兴趣/);
  expect(greeting({})).toBe('');
});

test('a board needs its objects, but neither a rate nor recommendations', () => {
  const boardWith = (offer_top_rate: string) => {
    const record_info = { offer_top_rate, college: { college_name: '海大' } };
    const board = readBoard(ok({ record_info, offer_list: {} }), REFUSED);
    if (!board) throw new Error('no board');
    return board;
  };
  // Without a college and an offer list there is no board, although the request itself succeeded.
  expect(readBoard(ok({ record_info: {} }), REFUSED)).toBeNull();
  // Without a rate the sentence ends at once; with one it goes on in a second line.
  expect(introText(boardWith(''))).toMatch(/Top 100院校。$/);
  expect(introText(boardWith('80%'))).toMatch(/Top 100院校，\n占比高达80%。$/);
  expect(closingText(boardWith(''))).toContain('海大、等不少');
  // A count is padded to two digits, and a longer one keeps all of its own.
  expect([7, '12', 120].map((count) => digitsOf(count).join(' '))).toEqual(['0 7', '1 2', '1 2 0']);
});

describe('a college', () => {
  const cases = (length: number) =>
    ok(Array.from({ length }, (_, id_news) => ({ id_news, title_news: '' })));
  const material = (videos: number, articles: number) =>
    ok({ video: { list: [], total: videos }, article: { list: [{ id: 1 }], total: articles } });

  // A refused answer keeps its tabs and an empty one loses them: in the third row the refused
  // cases keep 案例, while the empty second answer drops 去向. If the first three are all refused or
  // null, there is no college.
  test.each<[CollegeAnswers, string | undefined]>([
    [[ok({}), ok({}), cases(0), ok({})], '简介 专业'],
    [[ok({}), REFUSED, cases(0), material(0, 1)], '简介 专业 去向 资讯'],
    [[ok({}), ok({}), REFUSED, REFUSED], '简介 专业 视频 资讯 案例'],
    [[REFUSED, REFUSED, REFUSED, REFUSED], undefined],
    [[ok(null), ok(null), ok(null), REFUSED], undefined],
  ])('loses a tab only to an empty answer (%#)', (answers, tabs) => {
    expect(readCollege(answers)?.tabs.join(' ')).toBe(tabs);
  });

  // Videos change between 2 and 3 and articles between 5 and 6. For the cases 5 gives true, but 4
  // and 6 don't.
  test.each([
    [2, 5, 4, false],
    [3, 6, 5, true],
    [2, 5, 6, false],
  ])(
    'with %d videos, %d articles and %d cases has 查看更多: %p',
    (videos, articles, count, has) => {
      const college = readCollege([REFUSED, REFUSED, cases(count), material(videos, articles)]);
      expect(college?.hasMore).toEqual({ videos: has, articles: has, cases: has });
    },
  );

  // A tab is marked once its top is less than 75 below the offset: 400 - 325 = 75 still gives 简介,
  // 400 - 326 = 74 gives 去向. Before the first such place there is none.
  test.each([
    [0, undefined],
    [76, '简介'],
    [325, '简介'],
    [326, '去向'],
    [9000, '去向'],
  ])('scrolled to %d marks %p', (offset, tab) => {
    // The lower place is entered first, so the result can't depend on the order of the map.
    const places = new Map<CollegeTab, { top: number }>([
      ['去向', { top: 400 }],
      ['简介', { top: 150 }],
    ]);
    expect(tabAt(places, offset)).toBe(tab);
  });
});
