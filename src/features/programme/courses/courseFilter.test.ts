/*
 * Checks the order of the course list, its chips and directions, and the keyword search against
 * one small set of data, and shows where the full list and the preview differ.
 */
import type { MajorCourse, MajorCourseData } from '../records';
import { listOf, previewOf, shownCourses } from './courseFilter';

/**
 * The empty array makes 论文 common to every direction, while 统计 names its directions in a text
 * alone.
 */
const COURSES: MajorCourse[] = [
  { cname: '论文', course_type_format: '毕业设计', directions_array: [] },
  { cname: '会计', ename: 'Accounting', course_type_format: '选修', directions_array: ['金融'] },
  { cname: '统计', course_type_format: '核心', directions: '数据、 金融|税务' },
];
const DATA: MajorCourseData = {
  course_description: '',
  course_list: COURSES,
  course_statistics: [],
  directions: [{ label: '金融' }, { label: '数据', count: null }, { label: '法律', count: 3 }],
};
const names = (courses: MajorCourse[]) => courses.map(({ cname }) => cname).join(' ');

// In the fifth row order 0 puts 毕业设计 first, 核心 takes its place 1 and 选修 the usual 2. In the fourth
// the rank 'x' is dropped, so 毕业设计 falls back to the usual 3.
test.each<[Partial<MajorCourseData>, string]>([
  [{}, '统计 会计 论文'],
  [{ course_type_sort: '选修, 核心' }, '会计 统计 论文'],
  [
    { course_type_sort: [{ name: '毕业设计' }, { label: '核心', sort: 9 }, '选修'] },
    '论文 会计 统计',
  ],
  [{ course_type_sort: { 选修: 1, 核心: '2', 毕业设计: 'x' } }, '会计 统计 论文'],
  [{ course_statistics: [{ label: '核心' }, { label: '毕业设计', order: 0 }] }, '论文 统计 会计'],
  [{ course_list: [...COURSES, { cname: '实习', type_sort: 7 }] }, '实习 统计 会计 论文'],
])('with %j the order is %s', (more, expected) => {
  expect(names(listOf({ ...DATA, ...more }, '所有方向').courses)).toBe(expected);
});

test('the list tidies chips and reads directions from texts; the preview does neither', () => {
  // The stated count of 9 must give way to a count of the courses.
  const data = { ...DATA, course_statistics: [{ label: '选修', count: 9 }, { label: '核心' }] };
  const chips = (filters: { label: string; count: number }[]) =>
    filters.map(({ label, count }) => label + count);

  const list = listOf(data, '金融');
  // 数据 goes because its null count reads as 0, and 法律 because no course names it.
  expect(list.directions).toEqual(['所有方向', '金融']);
  expect(chips(list.filters)).toEqual(['全部3', '选修1', '核心1']);
  expect(listOf(data, '法律').direction).toBe('所有方向');

  const preview = previewOf(data, '金融');
  expect(preview.directions).toEqual(['金融', '数据', '法律']);
  expect(chips(preview.filters)).toEqual(['选修1', '核心0']);
  expect(names(preview.courses)).toBe('论文 会计');
});

// The last row makes sure that a missing ename is not searched as the word "undefined".
test.each([
  ['全部', ' ACC ', '会计'],
  ['核心', '', '统计'],
  ['核心', '会计', ''],
  ['全部', 'undefined', ''],
])('type %s and keyword "%s" leave "%s"', (type, keyword, expected) => {
  expect(names(shownCourses(COURSES, type, keyword))).toBe(expected);
});
