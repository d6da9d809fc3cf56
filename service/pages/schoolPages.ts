/*
 * Renders pages about a Chinese university, its lectures or articles and where its students were
 * admitted, as well as single admission cases. Each builder turns the id from the address into a
 * number, looks up the record and gives undefined if there is none, so the route can answer 404.
 */
import { html } from 'hono/html';
import { CASES } from '../data/cases.ts';
import { COLLEGES, materialOf, offersOf } from '../data/colleges.ts';
import { OPENS_IN_APP } from './opensInApp.ts';
import { webPage } from './webPage.ts';

/**
 * Takes ids from the query as well as from the path; a missing one becomes NaN and finds nothing.
 */
const collegeOf = (id: unknown) => COLLEGES.find((one) => one.id === Number(id));

/** All lectures (type 1) or articles of a Chinese university. */
export function schoolList({ school_id, infotype }: Record<string, string | undefined>) {
  const college = collegeOf(school_id);
  if (!college) return undefined;
  // Just the text "1" means lectures; any other value, or none, gives the articles.
  const isVideo = infotype === '1';
  // Serves as the page's title and its heading; inside the list below, title is that of the single
  // entry.
  const title = `${college.name}${isVideo ? '视频讲座' : '留学资讯'}`;
  return webPage(
    title,
    html`<h1>${title}</h1>${materialOf(college, isVideo).map(
      ({ id, title, abstract }) =>
        html`<div class="card" data-open="article?id=${id}"><b>${title}</b><p class="quiet">${abstract}</p></div>`,
    )}`,
    { script: OPENS_IN_APP },
  );
}

/**
 * Counts offers by university, with one row for each entry that offersOf gives.
 */
export function booklet(id: string) {
  const college = collegeOf(id);
  if (!college) return undefined;
  const title = `${college.name}留学报告册`;
  return webPage(
    title,
    html`<h1>${title}</h1><p class="quiet">往届学长学姐的录取去向</p>
<div class="card"><table><tr><th>学校</th><th>地区</th><th>offer</th></tr>${offersOf(college).map(
      ({ university, count }) =>
        html`<tr><td>${university.name}</td><td>${university.region.name}</td><td>${count}</td></tr>`,
    )}</table></div>`,
  );
}

/** An admission case, as the college pages and copied links name it. */
export function offerPage(id: string) {
  const one = CASES.find((found) => found.id === Number(id));
  if (!one) return undefined;
  const { title, student, home, homeMajor, gpa, programme, experiences } = one;
  return webPage(
    '录取案例',
    html`<h1>${title}</h1><div class="card"><table>
<tr><td>学生</td><td>${student}</td></tr>
<tr><td>本科背景</td><td>${home.name} ${homeMajor}，均分${gpa}</td></tr>
<tr><td>录取结果</td><td>${programme.university.name} ${programme.cname}</td></tr>
<tr><td>主要经历</td><td>${experiences.join('、')}</td></tr></table></div>`,
  );
}
