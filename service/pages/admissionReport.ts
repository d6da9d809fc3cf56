/*
 * Makes the web page of one admission report: it looks the report up by id, has reportPage shape
 * the figures and draws three of its lists as bars. An unknown id gives undefined, so the caller
 * must answer for the missing page.
 */
import { html } from 'hono/html';
import { REPORTS } from '../data/reports.ts';
import { reportPage } from '../rows/reportPage.ts';
import { OPENS_IN_APP } from './opensInApp.ts';
import { webPage } from './webPage.ts';

const STYLE = `
  .bar { display: flex; align-items: center; gap: 8px; margin: 8px 0; font-size: 13px; }
  .bar span { width: 112px; }
  .bar i { height: 14px; border-radius: 7px; background: #2372FF; }
`;

/**
 * The bar gets 0.7 of its figure as width, which leaves room for the name and the number beside
 * it: 50 is drawn 35% wide, and 100 is 70%. The text shows the figure unscaled.
 */
const chart = ({ data }: { data: { name: string; percent: string }[] }) =>
  html`<div class="card">${data.map(
    ({ name, percent }) =>
      html`<div class="bar"><span>${name}</span><i style="width: ${Number(percent) * 0.7}%"></i>${percent}%</div>`,
  )}</div>`;

/** Who was admitted by a university in one direction. */
export function admissionReport(id: number) {
  const found = REPORTS.find((one) => one.id === id);
  if (!found) return undefined;
  const report = reportPage(found);
  return webPage(
    report.title,
    html`<h1>${report.title}</h1>
<p class="quiet">${report.univ_ename} · 样本${report.sample_count}份，来自学生反馈</p>
<div class="card row"><span>录取率 <b>${report.pass_rate || '--'}%</b></span><a href="#" data-open="reportdetail?id=${id}">查看报告详情</a></div>
<h2>均分分布</h2>
${chart(report.bacher_gpa)}
<h2>本科院校层次</h2>
${chart(report.bacher_distribute)}
<h2>本科专业</h2>
${chart(report.major_counts)}
<h2>怎么看这份报告</h2>
<p>样本只包含愿意分享结果的学生，通常比全部申请者更优秀。均分已按百分制折算。院校每年的录取标准会随申请人数变化，建议同时准备主申与保底院校。</p>
<p>不同方向对本科背景的要求差别很大：商科更看重院校层次与实习，工科和理科更看重专业课成绩与科研，转专业申请需要补充相关课程。</p>`,
    { style: STYLE, script: OPENS_IN_APP },
  );
}
