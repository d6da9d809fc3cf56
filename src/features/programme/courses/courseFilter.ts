/*
 * Picks the courses of a direction and counts them by type, for a short preview and for the full
 * list. Both end in the same shape, with chips counted from the very courses they return. The full
 * list also checks the wanted direction, reads directions from texts and sorts by the ranks from
 * courseOrder. The keyword search works on a list already picked.
 */
import type { CourseGroup, MajorCourse, MajorCourseData } from '../records';
import { courseTypeLabel, fieldValue, numericField } from './courseFields';
import { inDisplayOrder, splitLabels, typeRanks } from './courseOrder';

export const ALL_DIRECTIONS = '所有方向';
export const ALL_TYPES = '全部';

/**
 * The first of these that reads as a number wins, so their order matters.
 */
const COUNTS = ['course_count', 'course_num', 'course_total', 'count', 'num', 'total'];

const listsDirection = ({ directions_array: list }: MajorCourse, label: string) =>
  Array.isArray(list) && list.includes(label);

/**
 * A missing array does not count as common; an empty one does.
 */
const isCommon = ({ directions_array: list }: MajorCourse) =>
  Array.isArray(list) && list.length === 0;

/**
 * Whole labels are compared, so 金融 does not match a piece that merely contains it.
 */
const courseBelongsToDirection = (course: MajorCourse, label: string) =>
  listsDirection(course, label) ||
  splitLabels(fieldValue(course, ['directions', 'directions_format'])).includes(label);

/** The courses of a type whose names hold the keyword. */
export function shownCourses(courses: readonly MajorCourse[], type: string, keyword = '') {
  // A blank keyword becomes an empty text, which every name includes.
  const word = keyword.trim().toLowerCase();
  return courses.filter(
    (course) =>
      (type === ALL_TYPES || courseTypeLabel(course) === type) &&
      `${course.cname ?? ''} ${course.ename ?? ''}`.toLowerCase().includes(word),
  );
}

const counted = (labels: readonly string[], courses: readonly MajorCourse[]) =>
  labels.map((label) => ({ label, count: shownCourses(courses, label).length }));

/** Chips and courses for a direction on a programme's page: all as the server has them. */
export function previewOf(data: MajorCourseData, direction: string) {
  const courses = data.course_list.filter(
    (course) =>
      direction === ALL_DIRECTIONS || isCommon(course) || listsDirection(course, direction),
  );
  const types = data.course_statistics.map(({ label }) => label);
  return {
    direction,
    directions: data.directions.map(({ label }) => label),
    filters: counted(types, courses),
    courses,
  };
}

/** The same for the whole list: in order, and without directions that have no course of their own. */
export function listOf(data: MajorCourseData, wanted: string): ReturnType<typeof previewOf> {
  // A count of 0 or null drops a direction, a missing one does not. Common courses don't keep a
  // direction alive.
  const hasCourses = (entry: CourseGroup) =>
    numericField(entry, COUNTS) !== 0 &&
    data.course_list.some((course) => courseBelongsToDirection(course, entry.label));
  const kept = data.directions
    .filter((entry) => entry.label === ALL_DIRECTIONS || hasCourses(entry))
    .map(({ label }) => label);
  const directions = kept.includes(ALL_DIRECTIONS) ? kept : [ALL_DIRECTIONS, ...kept];
  // An unknown direction falls back to all of them, so read the direction from the result.
  const direction = directions.includes(wanted) ? wanted : ALL_DIRECTIONS;

  const rankOf = typeRanks(data);
  const courses = inDisplayOrder(
    data.course_list.filter(
      (course) =>
        direction === ALL_DIRECTIONS ||
        isCommon(course) ||
        courseBelongsToDirection(course, direction),
    ),
    rankOf,
  );
  const types = data.course_statistics
    .map(({ label }) => label)
    .filter((label) => label !== ALL_TYPES)
    .sort((one, other) => rankOf(one) - rankOf(other));
  // Without statistics there are no chips at all, not even 全部.
  const filters = data.course_statistics.length ? counted([ALL_TYPES, ...types], courses) : [];
  return { direction, directions, filters, courses };
}
