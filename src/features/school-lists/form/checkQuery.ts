import type { HomeSchool } from '#/account/school/HomeSchool';
import { meantSchool, resolveSchool } from '#/account/school/resolveSchool';
import type { ListQuery } from '#/navigation/listResult';

export const ABROAD = '-1';
/** Up to here a score is one on a scale of points, and no percentage. */
const HIGHEST_POINTS = 10;

type Suggestions = { schools: readonly HomeSchool[]; answeredText: string };
type Checked =
  | { query: ListQuery; problem?: undefined; isAboutScore?: undefined }
  | { query?: undefined; problem: string; isAboutScore?: boolean };

/** The query that a form stands for, or the first thing that it lacks. */
export function checkQuery(form: ListQuery, { schools, answeredText }: Suggestions): Checked {
  const { target, score, college_id, college_name } = form;
  if (target.length === 0) return { problem: '请选择目标方向' };

  const held = { id: college_id, college_name };
  const suggestions = answeredText === college_name ? schools : [];
  if (college_name && String(meantSchool(held, suggestions).id) === ABROAD) {
    return { problem: '暂未提供该校服务，敬请期待！' };
  }
  const { school, problem } = resolveSchool(held, suggestions);
  if (!school) return { problem };

  if (!score) return { problem: '请输入GPA分数', isAboutScore: true };
  if (Number(score) <= HIGHEST_POINTS) return { problem: '请输入百分制成绩', isAboutScore: true };
  return { query: { score, college_id: school.id, college_name: school.college_name, target } };
}
