/*
 * Checks the plain text helpers of the cards: splitting around a keyword, reducing a guide's HTML
 * to pieces, and naming the day of a server time.
 */
import { beijingDay } from './articles/beijingDay';
import { renderAdmissionGuide } from './reports/renderAdmissionGuide';
import { splitByKeyword } from './splitByKeyword';

// Matches stand at the odd places, so a text that starts with one has an empty piece before it.
// The plus signs count as plain characters, not as a pattern.
test.each([
  ['C++与c++（入门）', 'c++', ['', 'C++', '与', 'c++', '（入门）']],
  ['MIT在波士顿', 'mit', ['', 'MIT', '在波士顿']],
  ['牛津大学', '', ['牛津大学']],
  [undefined, '牛津', ['']],
])('%j around %j', (text, keyword, pieces) => {
  expect(splitByKeyword(text, keyword)).toEqual(pieces);
});

test('an admission guide loses its tags, but neither bold words nor line breaks', () => {
  // Paragraphs that hold only a blank or a break leave no line of their own.
  const guide =
    '<p>GPA&ge;<b>85</b>以上</p>\n<p>&nbsp;</p><p><br></p><p>两封推荐信<br/> <BR>雅思6.5</p>';
  expect(renderAdmissionGuide(guide)).toEqual([
    { text: 'GPA≥', isBold: false },
    { text: '85', isBold: true },
    { text: '以上\n两封推荐信\n雅思6.5', isBold: false },
  ]);
});

// 16:30 UTC on 28 February is 00:30 on 1 March at UTC+8. The same instant is given in milliseconds
// and in seconds.
test.each([
  ['2026-03-01 00:30:00', '2026-03-01'],
  [Date.UTC(2026, 1, 28, 16, 30), '2026-03-01'],
  [Date.UTC(2026, 1, 28, 16, 30) / 1_000, '2026-03-01'],
  ['3天前', '3天前'],
])('the day of %j is %s', (time, day) => {
  expect(beijingDay(time)).toBe(day);
});
