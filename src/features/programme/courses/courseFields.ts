import type { MajorCourse } from '../records';

/** The first of the fields that holds more than blanks, as a text. */
export const fieldValue = <R extends object>(record: R, fields: readonly (keyof R)[]): string =>
  fields.map((field) => String(record[field] ?? '').trim()).find(Boolean) ?? '';

/** The first of the fields that reads as a number. Null and blanks read as 0. */
export const numericField = <R extends object>(record: R, fields: readonly (keyof R)[]) =>
  fields.map((field) => Number(record[field])).find(Number.isFinite);

export const courseTypeLabel = (course: MajorCourse) => fieldValue(course, ['course_type_format']);

export const formatCredit = (text: string) =>
  text && !text.endsWith('学分') ? `${text}学分` : text;

export const courseKey = (course: MajorCourse, index: number) =>
  fieldValue(course, ['course_id', 'id']) || `${course.cname}-${index}`;
