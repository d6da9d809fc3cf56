import { html } from 'hono/html';
import { webPage } from './webPage.ts';

/** What earns points, and where in the app it is done. */
const TASKS = [
  ['完善选校偏好', '+20', 'preferencesetv2'],
  ['浏览一所院校', '+5', 'univ?id=5'],
  ['练习一次雅思口语', '+10', 'yasi'],
  ['阅读一篇留学文章', '+5', 'article?id=3'],
] as const;

const SCRIPT = `
document.addEventListener('click', (event) => {
  const { open } = event.target.dataset;
  if (!open) return;
  event.preventDefault();
  ask({ route: 'webView', url: open });
});`;

export const mission = webPage(
  '积分任务',
  html`<h1>积分任务</h1>
<p class="quiet">积分可在积分商城兑换资料与礼品</p>
${TASKS.map(
  ([name, points, route]) => html`<div class="card row">
<span>${name} <b>${points}</b></span><a href="#" data-open="${route}">去完成</a>
</div>`,
)}`,
  { script: SCRIPT },
);
