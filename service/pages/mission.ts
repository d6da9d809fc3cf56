/*
 * Shows the tasks that earn points and signs the student in for the day. The script posts the
 * sign-in, marks today as done, marks each task named in the answer, and then tells the app to
 * update. Without a token, or when the request is refused, the page stays as it was.
 */
import { html } from 'hono/html';
import { SIGN_IN_POINTS, TASKS } from '../students/points.ts';
import { OPENS_IN_APP } from './opensInApp.ts';
import { webPage } from './webPage.ts';

/** Opening the page, or coming back to it, signs in and collects. The token comes from the app, and never into an address. */
const SIGNS_IN = `
async function signIn() {
  const { token } = JSON.parse(window.ReactNativeWebView?.injectedObjectJson?.() ?? '{}');
  if (!token) return;
  const answer = await fetch('/mine/signIn', { method: 'POST', headers: { Authorization: token } });
  if (!answer.ok) return;
  document.querySelector('#today').textContent = '今日已签到';
  for (const name of await answer.json()) {
    document.querySelector('[data-task="' + name + '"]').innerHTML = '<span class="quiet">已领取</span>';
  }
  ask({ route: 'dva', type: 'app/updateSign' });
}
signIn();
for (const target of [window, document]) target.addEventListener('message', signIn);`;

/**
 * The script finds a row by data-task, so the names here must be the same as those in the
 * sign-in's answer.
 */
export const mission = webPage(
  '积分任务',
  html`<h1>积分任务</h1>
<p class="quiet">完成任务后回到本页，积分自动到账，可在积分商城兑换资料与礼品</p>
<div class="card row"><span>每日签到 <b>+${SIGN_IN_POINTS}</b></span><span id="today" class="quiet">未签到</span></div>
${TASKS.map(
  ({ name, points, address }) => html`<div class="card row">
<span>${name} <b>+${points}</b></span><span data-task="${name}"><a href="#" data-open="${address}">去完成</a></span>
</div>`,
)}`,
  { script: OPENS_IN_APP + SIGNS_IN },
);
