/*
 * Renders the page of one course from its record, and gives undefined where no course has the id,
 * so that the route can answer 404.
 */
import { html } from 'hono/html';
import { COURSES } from '../data/research.ts';
import { webPage } from './webPage.ts';

export function course(id: string) {
  // The id comes as text from the path; one that is no number becomes NaN, which equals no id.
  const found = COURSES.find((one) => one.id === Number(id));
  if (!found) return undefined;
  return webPage(
    '课程详情',
    html`<h1>${found.title}</h1>
<p class="quiet">${found.field.direction} · 线上小班 · 可回放</p>
<p class="card">由导师带着完成一个小而完整的${found.subject}项目，结课时你会有一份可以写进简历和文书的成果。</p>
<h2>课程安排</h2>
<div class="card">
<p><b>第一周</b><br>确定题目，读懂三篇入门文献</p>
<p><b>第二至五周</b><br>掌握${found.tool}，收集材料，每周一次小组讨论</p>
<p><b>第六周</b><br>写成报告，导师逐段点评</p>
</div>`,
  );
}
