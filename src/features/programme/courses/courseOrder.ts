/*
 * Works out the display order of course types and sorts courses by it. Ranks come from the record
 * in several shapes, are gathered into one map, and are handed out as a function that falls back
 * to the usual order for unknown labels. The sort then asks that function about courses without a
 * rank of their own.
 */
import { isRecord } from '#/core/values/isRecord';
import type { CourseGroup, MajorCourse, MajorCourseData } from '../records';
import { courseTypeLabel, fieldValue, numericField } from './courseFields';

/**
 * A finite number, since Infinity minus Infinity is NaN and would spoil the sort.
 */
const LAST = Number.MAX_SAFE_INTEGER;
/**
 * The first match decides, so a label with both 核心 and 选修 gets 0.
 */
const USUAL_ORDER = [/核心|必修/, /分支/, /选修/, /顶点|毕业/];

export const splitLabels = (text: string) =>
  text
    .split(/[、,，|]/)
    .map((piece) => piece.trim())
    .filter(Boolean);

function fallbackCourseTypeOrder(label: string) {
  const place = USUAL_ORDER.findIndex((words) => words.test(label));
  return place < 0 ? LAST : place;
}

function statedRanks(order: unknown): [string, number][] {
  if (typeof order === 'string') return splitLabels(order).map((label, place) => [label, place]);
  if (Array.isArray(order)) {
    // An entry without a number keeps its place as its rank; one without a text gets a blank
    // label, which typeRanks drops.
    return order.map((entry: unknown, place) =>
      isRecord(entry)
        ? [fieldValue(entry, ['label', 'name']), numericField(entry, ['sort', 'order']) ?? place]
        : [typeof entry === 'string' ? entry : '', place],
    );
  }
  return isRecord(order) ? Object.entries(order).map(([label, rank]) => [label, Number(rank)]) : [];
}

/** Where a type of courses stands: as the record says, else as its types come, else as is usual. */
export function typeRanks({ course_statistics, course_type_sort }: MajorCourseData) {
  const sortOf = (entry: CourseGroup) => numericField(entry, ['sort', 'course_type_sort', 'order']);
  // Later pairs overwrite earlier ones in a Map, so the stated ranks must come last.
  const ranks = new Map([
    ...[...course_statistics]
      .sort((one, other) => (sortOf(one) ?? LAST) - (sortOf(other) ?? LAST))
      .map((entry, place): [string, number] => [entry.label, sortOf(entry) ?? place]),
    ...statedRanks(course_type_sort).filter(([label, rank]) => label && Number.isFinite(rank)),
  ]);
  return (label: string) => ranks.get(label) ?? fallbackCourseTypeOrder(label);
}

/** Courses with a rank of their own come first, the others by their type. */
export function inDisplayOrder(courses: readonly MajorCourse[], rankOf: (type: string) => number) {
  const ownRank = (course: MajorCourse) =>
    numericField(course, ['course_type_sort', 'type_sort', 'course_type_order']);
  // Sorts a copy, because sort works in place and the courses belong to the caller. Equal ranks
  // keep their order.
  return [...courses].sort((one, other) => {
    const [first, second] = [ownRank(one), ownRank(other)];
    return first === undefined && second === undefined
      ? rankOf(courseTypeLabel(one)) - rankOf(courseTypeLabel(other))
      : (first ?? LAST) - (second ?? LAST);
  });
}
