import { html } from 'hono/html';
import { seasonOf } from '../data/calendar.ts';
import { CASES } from '../data/cases.ts';
import { nth } from '../data/dice.ts';
import { UNIVERSITIES } from '../data/universities.ts';
import { webPage } from './webPage.ts';

const STYLE = `
  .bar { display: flex; align-items: center; gap: 8px; margin: 8px 0; font-size: 13px; }
  .bar span { width: 72px; }
  .bar i { height: 14px; border-radius: 7px; background: #2372FF; }
`;

const GRADES = [
  ['90以上', 90, 101],
  ['85 - 90', 85, 90],
  ['80 - 85', 80, 85],
  ['80以下', 0, 80],
] as const;

/** How often each occurs, most frequent first. */
function countOf(names: string[]): [string, number][] {
  const counts = new Map<string, number>();
  for (const name of names) counts.set(name, (counts.get(name) ?? 0) + 1);
  return [...counts].sort(([, one], [, other]) => other - one);
}

const chart = (rows: (readonly [string, number])[]) => {
  const most = Math.max(1, ...rows.map(([, count]) => count));
  return html`<div class="card">${rows.map(
    ([name, count]) =>
      html`<div class="bar"><span>${name}</span><i style="width: ${(count / most) * 60}%"></i>${count}</div>`,
  )}</div>`;
};

/** Who was admitted by a university. Every report has one, whatever its number. */
export function admissionReport(id: number) {
  const university = nth(UNIVERSITIES, Math.max(0, id - 1));
  const offers = CASES.filter(({ programme }) => programme.university.id === university.id);
  const title = `${seasonOf(Date.now())}年${university.name}录取分析报告`;
  return webPage(
    title,
    html`<h1>${title}</h1>
<p class="quiet">${university.ename} · 样本${offers.length}份，来自学生反馈</p>
<h2>均分分布</h2>
${chart(GRADES.map(([name, from, to]) => [name, offers.filter(({ gpa }) => gpa >= from && gpa < to).length] as const))}
<h2>本科院校层次</h2>
${chart(countOf(offers.map(({ home }) => home.tier)))}
<h2>录取最多的方向</h2>
${chart(countOf(offers.map(({ programme }) => programme.direction.name)).slice(0, 6))}
<h2>怎么看这份报告</h2>
<p>样本只包含愿意分享结果的学生，通常比全部申请者更优秀。均分已按百分制折算。院校每年的录取标准会随申请人数变化，建议同时准备主申与保底院校。</p>
<p>不同方向对本科背景的要求差别很大：商科更看重院校层次与实习，工科和理科更看重专业课成绩与科研，转专业申请需要补充相关课程。</p>`,
    { style: STYLE },
  );
}
