/*
 * Makes the page of one Chinese university, with its details and the offers its students received
 * abroad. The id must be a number, as it is compared strictly, and an unknown one gives undefined.
 */
import { html } from 'hono/html';
import { CASES } from '../data/cases.ts';
import { HOME_UNIVERSITIES } from '../data/homeUniversities.ts';
import { OPENS_IN_APP } from './opensInApp.ts';
import { webPage } from './webPage.ts';

const SHOWN = 12;

/** A Chinese university: where its students went. */
export function college(id: number) {
  const found = HOME_UNIVERSITIES.find((one) => one.id === id);
  if (!found) return undefined;
  const { name, ename, province, tier, rank, logo } = found;
  // Holds all matches, so the heading shows the full count while the list stops at SHOWN: 30
  // offers give 30 above 12 cards. Inside a card, id is the case's and hides the university's.
  const offers = CASES.filter(({ home }) => home.id === id);
  return webPage(
    name,
    html`<div class="row" style="justify-content: flex-start">
<img src="${logo}" width="56" height="56" alt="">
<div><h1>${name}</h1><span class="quiet">${ename}</span></div>
</div>
<p class="card">${province} · ${tier} · 国内排名第${rank}　<a href="#" data-share="${name}学生的海外录取">分享</a></p>
<button data-open="college?id=${id}">查看院系与留学去向</button>
<h2>海外录取（${offers.length}）</h2>
${offers.slice(0, SHOWN).map(
  ({ id, student, homeMajor, gpa, programme }) => html`<div class="card" data-open="case?id=${id}">
<b>${programme.university.name} ${programme.cname}</b>
<p class="quiet">${student} · ${homeMajor} · 均分${gpa}</p>
</div>`,
)}
${offers.length === 0 ? html`<p class="quiet">暂无录取记录</p>` : ''}`,
    { script: OPENS_IN_APP },
  );
}
