/*
 * Checks the rules behind an edition's page without drawing anything: which rows stay, which
 * region holds, what is offered and shared, where a link leads, and how the view and the chart
 * treat their data. The tables share a few small rows and one edition, and each case changes only
 * what it is about.
 */
import { api } from '#/api/catalogue';
import { toast } from '#/core/toast/toast';
import type { RankArea, RankLibInfo, RankRow } from '../records';
import { EditionView } from './EditionView';
import { ALL_AREAS, areaIn, displayedRows, shareOf, showsHistory, showsPk } from './edition';
import { historyChart } from './historyChart';
import { jumpOffset, linkedRow } from './rowPlaces';

// Jest lifts these mocks above the imports, so EditionView already wraps the mocked getRankChart
// when it is built.
jest.mock('#/api/catalogue', () => ({ api: { getRankChart: jest.fn() } }));
jest.mock('#/api/clientConfig', () => ({ ShareUrlPrefix: () => 'https://share' }));
jest.mock('#/core/toast/toast', () => ({ toast: { text: jest.fn() } }));

/**
 * Rows carry only the fields the rules read. The three cover a school with two tags, one known by
 * college_id with null tags, and a programme with major_cname.
 */
const OXFORD = { uname: '牛津大学', univ: 2, area: 7, tags: ['a', 'b'] };
const PEKING = { uname: '北京大学', college_id: 2, area: 1, tags: null };
const FINANCE = { uname: '华威大学', major_cname: '金融', univ: 9, area: 7, tags: ['a'] };
const ROWS: RankRow[] = [OXFORD, PEKING, FINANCE];
const UK = { value: 7, label: '英国', key: 'area' };
/**
 * Years fall from 2025 while ids rise from 1: editions(4) gives 2025 with id 1 down to 2022 with
 * id 4.
 */
const editions = (count: number) =>
  Array.from({ length: count }, (_, back) => ({ year: 2025 - back, id: back + 1 }));
const INFO: RankLibInfo = {
  name: 'q/s',
  year: '2025',
  class: 37,
  rank_type: '综合排名',
  year_map: editions(4),
};

// A region labelled 全球 or without a key narrows nothing. '学金' is found only across the seam of
// 华威大学 and 金融, so name and programme are searched as one text. Keyword and region must both hold,
// and the 'undefined' case ensures that a missing major_cname doesn't enter that text.
test.each([
  ['', UK, [OXFORD, FINANCE]],
  ['', { ...UK, label: '全球' }, ROWS],
  ['', { ...UK, key: null }, ROWS],
  ['学金', ALL_AREAS, [FINANCE]],
  ['北京', UK, []],
  ['undefined', ALL_AREAS, []],
])('"%s" in %j', (keyword, area, rows) => {
  expect(displayedRows(ROWS, keyword, area)).toEqual(rows);
});

// The region counts only if filtering is on and a group's children contain it; otherwise the
// result is ALL_AREAS itself, as toBe compares identity.
test.each<[string, RankLibInfo, RankArea]>([
  ['offers it', { hasfilter: 1, arealist: [{ value: 1, label: '欧洲', children: [UK] }] }, UK],
  ['offers others', { hasfilter: 1, arealist: [{ value: 1, label: '中国' }] }, ALL_AREAS],
  [
    'offers none',
    { hasfilter: 0, arealist: [{ value: 1, label: '欧洲', children: [UK] }] },
    ALL_AREAS,
  ],
])('a chosen region in an edition that %s', (_, info, area) => {
  expect(areaIn(info, UK)).toBe(area);
});

// Four editions bring a history and three don't. The link ends in the year, followed for 专业排名 by
// the class, 2025 and 37, and for 其他排名 by the class padded to six digits, 000037. The slash in the
// name has to arrive encoded.
test.each<[RankLibInfo, boolean, boolean, string]>([
  [{}, true, true, '2025'],
  [{ brand_id: 2, year_map: editions(3) }, false, false, '2025'],
  [{ year: 2024 }, false, true, '2024'],
  [{ rank_type: '专业排名' }, false, true, '202537'],
  [{ rank_type: '其他排名', year_map: null }, false, false, '2025000037'],
])('comparison, history and link of %j', (change, pk, history, end) => {
  const info = { ...INFO, ...change };
  expect([showsPk(info), showsHistory(info), shareOf(1, info).shareLink]).toEqual([
    pk,
    history,
    `https://share/q%2Fs/${end}`,
  ]);
});

// Type 1 looks for the index in univ and type 2 in college_id, each as text or number. Without a
// type, or without a match, there is no row and so no offset.
test.each([
  [{ index: '2', indexType: '1' }, OXFORD, 188],
  [{ index: 2, indexType: 2 }, PEKING, 293],
  [{ index: 9, indexType: 1 }, FINANCE, 293],
  [{ index: 2 }, undefined, undefined],
  [{ index: 9, indexType: 2 }, undefined, undefined],
])('the link %j', (link, row, offset) => {
  const linked = linkedRow(ROWS, link);
  expect([linked, linked && jumpOffset(ROWS, linked)]).toEqual([row, offset]);
});

// 2023 is the third edition and gives id 3. 1999 has none, so the id stays 1 while the rest is
// cleared all the same.
test.each([
  ['2023', 3],
  ['1999', 1],
])('the year %s clears keyword, region and link', (year, id) => {
  const view = new EditionView(1, { index: 2, indexType: 1 });
  view.setKeyword('牛津');
  view.setArea(UK);
  view.chooseYear(year, INFO);
  expect([view.id, view.keyword, view.area, view.link]).toEqual([id, '', ALL_AREAS, {}]);
});

test('the history is that of the row tapped last, and a refusal is told', async () => {
  // Holds one resolver per request, so the test decides when and in which order the answers come.
  const answers: ((code: number) => void)[] = [];
  jest
    .mocked(api.getRankChart)
    .mockImplementation(
      () =>
        new Promise((resolve) =>
          answers.push((code) => resolve({ code, message: '繁忙', data: null })),
        ),
    );
  const view = new EditionView(1, {});
  const taps = [OXFORD, PEKING].map((row) => view.loadHistory(row, { name_chart: 'QS' }));
  // The later tap is answered first. The answer to the first tap then comes too late and must
  // yield undefined, although its code is 0.
  answers[1]?.(0);
  answers[0]?.(0);
  expect((await Promise.all(taps)).map((history) => history?.title)).toEqual([
    undefined,
    '北京大学QS历年排名',
  ]);

  const refused = view.loadHistory(OXFORD, {});
  answers[2]?.(1);
  expect(await refused).toBeUndefined();
  expect(toast.text).toHaveBeenCalledWith('繁忙');
});

// A rank of 0 becomes null, and the text '5' a number. The axis runs from the best rank, 5, to one
// past the worst, 8 + 1 = 9. Without a single rank there is no chart at all.
test('a year without a rank is a gap in the chart', () => {
  const chartOf = (...ranks: (number | string | null)[]) =>
    historyChart({ list: ranks.map((rank, at) => ({ rank, year: 2020 + at })) });
  expect(chartOf('5', 0, 8)).toMatchObject({
    xAxis: { data: ['2020', '2021', '2022'] },
    yAxis: { min: 5, max: 9 },
    series: [{ data: [5, null, 8] }],
  });
  expect(chartOf(null, 0)).toBeNull();
});
