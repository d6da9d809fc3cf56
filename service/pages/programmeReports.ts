/*
 * Renders two reports on a programme, its graduates' jobs and its yearly admissions, and one fixed
 * page on a service plan. Both reports look the programme up by the id in the query and give
 * undefined where there is none, which the routes turn into a 404.
 */
import { html } from 'hono/html';
import { positionsFor } from '../data/positions.ts';
import { PROGRAMMES } from '../data/programmes.ts';
import { ukAdmissionsOf } from '../rows/ukAdmissions.ts';
import { webPage } from './webPage.ts';

/**
 * A missing id becomes NaN, which equals nothing, so it ends like an unknown one.
 */
const programmeWith = (id?: string) => PROGRAMMES.find((one) => one.id === Number(id));

/** Where a programme's graduates work. */
export function employmentReport(id?: string) {
  const programme = programmeWith(id);
  if (!programme) return undefined;
  // The jobs are chosen by the direction's name alone, so programmes of one direction list the
  // same ones.
  const { university, cname, ename, direction } = programme;
  return webPage(
    '就业报告',
    html`<h1>${university.name}${cname}就业报告</h1>
<p class="quiet">${ename}</p>
<h2>就业资源</h2>
<p class="card">学校的就业中心为${direction.name}方向的学生提供简历修改、模拟面试和校友导师，每年秋季在${university.city}举办招聘会。</p>
<h2>岗位分布</h2>
${positionsFor(direction.name).map(
  ({ name, text }) => html`<div class="card"><b>${name}</b><p class="quiet">${text}</p></div>`,
)}`,
  );
}

/**
 * Gives one table row for each year. The rate gets its percent sign here, so it has to come as a
 * percentage: 25, not 0.25.
 */
export function ukAcceptedData(id?: string) {
  const programme = programmeWith(id);
  if (!programme) return undefined;
  return webPage(
    '历年申录数据',
    html`<h1>${programme.university.name}${programme.cname}</h1>
<p class="quiet">中国学生历年申录数据</p>
<div class="card"><table>
<tr><th>年份</th><th>申请数</th><th>录取数</th><th>录取率</th></tr>
${ukAdmissionsOf(programme).map(
  (year) =>
    html`<tr><td>${year.particular_year}</td><td>${year.apply_count_cn}</td><td>${year.admission_count_cn}</td><td>${year.accept_rate_cn}%</td></tr>`,
)}
</table></div>`,
  );
}

export const nerin = webPage(
  'Nerin计划',
  html`<h1>Nerin计划</h1>
<p class="quiet">为目标是顶尖院校的同学准备的长期申请服务</p>
<div class="card"><b>提前规划</b><p>从大二起安排选课、语言考试、实习与科研。</p></div>
<div class="card"><b>双导师</b><p>申请导师把握节奏，同专业的海外导师打磨文书与面试。</p></div>
<div class="card"><b>全程陪伴</b><p>从选校到入学，每一步都有书面计划和定期回顾。</p></div>`,
);
