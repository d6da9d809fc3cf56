import { html } from 'hono/html';
import { SIGN_IN_POINTS } from '../students/points.ts';
import { OPENS_IN_APP } from './opensInApp.ts';
import { webPage } from './webPage.ts';

/** What earns points, and where in the app it is done. */
const TASKS = [
  ['完善选校偏好', '+20', 'preferencesetv2'],
  ['浏览一所院校', '+5', 'univ?id=5'],
  ['练习一次雅思口语', '+10', 'yasi'],
  ['阅读一篇留学文章', '+5', 'article?id=3'],
] as const;

/** Opening the page is the sign-in. The token comes from the app, and never into an address. */
const SIGNS_IN = `
async function signIn() {
  const { token } = JSON.parse(window.ReactNativeWebView?.injectedObjectJson?.() ?? '{}');
  if (!token) return;
  const answer = await fetch('/mine/signIn', { method: 'POST', headers: { Authorization: token } });
  if (!answer.ok) return;
  document.querySelector('#today').textContent = '今日已签到';
  ask({ route: 'dva', type: 'app/updateSign' });
}
signIn();
for (const target of [window, document]) target.addEventListener('message', signIn);`;

export const mission = webPage(
  '积分任务',
  html`<h1>积分任务</h1>
<p class="quiet">积分可在积分商城兑换资料与礼品</p>
<div class="card row"><span>每日签到 <b>+${SIGN_IN_POINTS}</b></span><span id="today" class="quiet">未签到</span></div>
${TASKS.map(
  ([name, points, route]) => html`<div class="card row">
<span>${name} <b>${points}</b></span><a href="#" data-open="${route}">去完成</a>
</div>`,
)}`,
  { script: OPENS_IN_APP + SIGNS_IN },
);
