/*
 * Checks the pure parts of the comparison: pairs and their addresses, the menu with its scroll
 * marks, and the chart options. Two sample schools, one of each type, run through most cases. Tops
 * are given relative to the header's height, so the expected marks don't depend on the device.
 */
import { HEIGHT_HEADER } from '#/core/device/layout';
import { miniProgramAddress } from '../miniProgramAddress';
import { detailAddress, rankingAddress, typedIdsOfPair, withPick } from './pair';
import { rankChart } from './rankChart';
import type { Pair } from './records';
import { menuOf, sectionAt } from './sections';

const ABROAD = { id: 12, type: 1, univ: 12, ranklibid: 7 };
const AT_HOME = { id: 345, type: 2, college_id: 345, ranklibid: 7 };

test('either side can be replaced, and the mini-program is told both types', () => {
  const pair: Pair = withPick([{ id: 12, type: 1 }, {}], 1, AT_HOME);
  expect(miniProgramAddress('universities', typedIdsOfPair(pair), 678).path).toBe(
    '/subPackage2/univpk/index?ids=12-1,345-2&t=10900169999&u=678',
  );
  // The same id on both sides stays two schools, because their types differ.
  expect(typedIdsOfPair(withPick(pair, 0, { id: 345, type: 1 }))).toBe('345-1,345-2');
});

test.each([
  [ABROAD, /^univ\?id=12$/, 'rankdetail?id=7&index=12&indexType=1'],
  [AT_HOME, /^http.*\/college\/345$/, 'rankdetail?id=7&index=345&indexType=2'],
])('where the logo and the rank of %j lead', (school, detail, ranking) => {
  expect(detailAddress(school)).toMatch(detail);
  expect(rankingAddress(school)).toBe(ranking);
});

test('without costs the mark goes from the basics straight to the trend', () => {
  const menu = menuOf([{ ...AT_HOME, room_fee_text: { fee: '' } }]);
  // The index serves as the section id, so 9999 belongs to the costs, which this menu lacks; it
  // must not affect the marks.
  const places = new Map(
    [200, 9999, 600, 1000].map((top, id) => [id, { top: top + HEIGHT_HEADER }]),
  );
  // The trend's top of 600 ends the basics at 600 - 123 = 477 and starts the trend at 600 - 34 =
  // 566. The scores start at 1000 - 34 = 966.
  const marks = [0, 476, 477, 565, 566, 966].map((y) => sectionAt(y, menu, places)?.id);
  expect(marks).toEqual([0, 0, undefined, undefined, 2, 3]);
  expect(menuOf([AT_HOME, { ...ABROAD, living_fee_text: { fee: '6' } }])).toHaveLength(4);
});

test('the chart opens on the last six years, for one school on an axis from 0', () => {
  const year_list = [1, 2, 3, 4, 5, 6, 7, 8];
  const left = { chart: { year_list, ranks: year_list, min: 5, max: 8 } };
  // Six of eight years are the indices 2 to 7. The missing school counts as 0, which pulls the
  // minimum from 5 down to 0.
  expect(rankChart(left)?.options).toMatchObject({
    yAxis: { min: 0, max: 8 },
    dataZoom: [{ startValue: 2, endValue: 7 }],
  });
  expect(rankChart(left, { chart: { min: 20, max: 30 } })?.options.yAxis).toMatchObject({
    min: 5,
    max: 30,
  });
  expect(rankChart({ chart: { year_list: [] } }, left)).toBeNull();
});
