/*
 * Checks which lines and marks come out of a profile, by turning the pieces into short strings and
 * comparing those.
 */
import type { PreferenceTexts } from '#/account/types';
import { backgroundLines, intentionLines, isPreferenceEmpty } from './preferenceLines';

/** As it stands on the card: "+" before what is missing. */
const read = (lines: ReturnType<typeof backgroundLines>) =>
  lines.map((line) => line.map(({ text, isMissing }) => (isMissing ? `+${text}` : text)).join(' '));

const college_name = '南京大学';
const major_name = '金融学';

// A grade is left out while the school or the subject is missing. With is_abroad 1 a missing
// subject isn't asked for, with 0 it is. A grade of 0.00 counts as missing.
test.each<[PreferenceTexts, string[]]>([
  [{ gpa: '86' }, ['+本科学校待完善']],
  [{ college_name, is_abroad: 1, gpa: '86' }, ['南京大学']],
  [{ college_name, is_abroad: 0 }, ['南京大学', '+本科专业待完善']],
  [{ college_name, major_name, gpa: '0.00' }, ['南京大学', '金融学 +GPA待完善']],
  [{ college_name, major_name, gpa: '86' }, ['南京大学', '金融学 86分']],
])('the background of %j', (data, lines) => {
  expect(read(backgroundLines(data))).toEqual(lines);
});

// A direction without a region isn't shown: the region is asked for first. Two regions share one
// line.
test.each<[PreferenceTexts, string[]]>([
  [{ id_clss_title: '金融' }, ['+留学意向地区待完善']],
  [{ intention_area_title: '英国' }, ['英国', '+意向方向待完善']],
  [
    { intention_area_title: '英国', other_forward_country_title: '丹麦', id_clss_title: '金融' },
    ['英国/丹麦', '金融'],
  ],
])('the plans of %j', (data, lines) => {
  expect(read(intentionLines(data))).toEqual(lines);
});

test('other countries alone are no profile yet', () => {
  expect(isPreferenceEmpty({ other_forward_country_title: '丹麦', gpa: '0' })).toBe(true);
  expect(isPreferenceEmpty({ gpa: '86' })).toBe(false);
});
