/*
 * Pins down the small rules behind the consultant screens with plain calls, so nothing is rendered
 * or fetched. The tables put the input first and the expected result last, which makes a new edge
 * case one more row.
 */
import { barAt } from './barAt';
import { chosenAreas, offeredAreas, problemOf } from './booking/bookingForm';
import { caseLines, ratingOf } from './marketing/marketingRules';
import { honourDate, honourShare, profileShare } from './profile/profileTexts';

// The rows fit a ground of offset / 80, as in 70 / 80 = 0.875, held between 0 and 1. The title
// starts later and is at half when the offset is 70.
test.each([
  [-20, 0, 0, false],
  [40, 0.5, 0, false],
  [70, 0.875, 0.5, false],
  [100, 1, 1, false],
  [101, 1, 1, true],
])('the bar at offset %d', (offset, ground, title, isDark) => {
  expect(barAt(offset)).toEqual({ ground, title, isDark });
});

// The last star takes the fraction: 4.8 gives four full stars and one of 80%. Zero, empty and null
// give no rating at all.
test.each([
  ['4.8分', '超预期 4.8 100,100,100,100,80'],
  ['4.5分', '很满意 4.5 100,100,100,100,50'],
  ['5', '超预期 5.0 100,100,100,100,100'],
  ['2.0', '很满意 2.0 100,100,0,0,0'],
  ['0分', undefined],
  ['', undefined],
  [null, undefined],
])('the score %p', (score, expected) => {
  // Shares are rounded because 4.8 - 4 is 0.7999999999999998 in floating point.
  const rating = ratingOf(score);
  const stars = rating?.stars.map((share) => Math.round(share * 100));
  expect(rating && `${rating.label} ${rating.value} ${stars}`).toBe(expected);
});

// An empty second name leaves no slash behind, and a detail of two parts gives no line where three
// do.
test.each([
  [{ cuniv_news: 'X', cmajr_news: '', detail_news: 'a，b', exp: '' }, ['X']],
  [{ cuniv_news: 'X', cmajr_news: 'Y', detail_news: 'a，b，c', exp: 'e' }, ['X/Y', 'a/b/c', 'e']],
])('the lines of the case %j', (item, lines) => {
  expect(caseLines(item).map(({ text }) => text)).toEqual(lines);
});

test('shares name the consultant and the first four honours', () => {
  const tag = [...'甲乙丙丁戊'].map((name) => ({ name }));
  const profile = { id: 1, name: '许知夏', level: '首席', position: '文书导师', tag };
  expect(profileShare('1', profile).shareTitle).toBe('Orvane留学-首席文书导师许老师');
  expect(honourShare('1', profile).shareText).toBe('荣获Orvane留学甲、乙、丙、丁');
});

test.each([
  ['2021-11-03', '2021', '11月'],
  ['2019-06', '2019', '06月'],
  [null, '', ''],
])('an honour of %p', (receive_time, year, month) => {
  expect(honourDate({ receive_time })).toEqual({ year, month });
});

// Ids come as numbers or strings. A plain text search would find 9 inside 19 and choose it.
test('areas stand in the form’s own order, and only whole ids count', () => {
  const list = offeredAreas([9, '12', 14, 7].map((id) => ({ id, name: `${id}` })));
  expect(list.map(({ name }) => name)).toEqual(['7', '12', '9']);
  expect(chosenAreas(list, '12,19,7').map(({ name }) => name)).toEqual(['7', '12']);
});

// Only the first gap is named, in the order phone, study, areas.
test.each([
  ['', '', '', '请填写手机号'],
  ['1', '', '', '请选择您的学历信息'],
  ['1', '高中', '', '请填选择留学意向地区'],
  ['1', '高中', '14', undefined],
])('a booking with %p, %p and %p', (phone, study, areas, problem) => {
  expect(problemOf({ phone, study, areas })).toBe(problem);
});
