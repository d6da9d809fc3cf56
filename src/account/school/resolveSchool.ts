import type { HomeSchool } from './HomeSchool';

/** A single suggestion is the student's choice, whatever was typed. */
export const meantSchool = (held: HomeSchool, suggestions: readonly HomeSchool[]): HomeSchool =>
  suggestions.length === 1 ? (suggestions[0] ?? held) : held;

/** The school that a field stands for, or what to tell the student. Of several, one must be picked. */
export function resolveSchool(
  held: HomeSchool,
  suggestions: readonly HomeSchool[],
): { school: HomeSchool; problem?: undefined } | { school?: undefined; problem: string } {
  const school = meantSchool(held, suggestions);
  if (!school.college_name) return { problem: '请输入本科院校' };
  const isPicked =
    suggestions.length < 2 ||
    suggestions.some(
      ({ id, college_name }) =>
        String(id) === String(school.id) && college_name === school.college_name,
    );
  return school.id && isPicked ? { school } : { problem: '请选择本科院校' };
}
