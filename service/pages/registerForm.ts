/*
 * Asks new students for their regions and fields of study, and hands them on to the app. On submit
 * the script posts the ticked boxes to the page's own address, if the app has given a token, and
 * then asks the app to move on. The request ends after five seconds and its failure is swallowed,
 * so a slow service can't hold the student here. The button is disabled first, which prevents a
 * second submit meanwhile.
 */
import { html } from 'hono/html';
import { STUDY_CLASSES } from '../data/directions.ts';
import { AREAS } from '../students/studying.ts';
import { webPage } from './webPage.ts';

/**
 * The checkboxes are made transparent rather than removed, so they still take the keyboard's
 * focus; their labels show the focus and the choice instead.
 */
const STYLE = `
  body { background: linear-gradient(#DCE8FF, #F7F9FC 240px) no-repeat #F7F9FC; }
  h1 { padding-top: 32px; }
  fieldset { margin: 16px 0 0; padding: 0; border: 0; }
  legend { margin-bottom: 8px; font-weight: 600; }
  summary { padding: 6px 0; }
  .choices { display: flex; flex-wrap: wrap; gap: 8px; }
  .choices label { padding: 6px 14px; border-radius: 18px; background: white; }
  .choices label:has(:checked) { background: #2372FF; color: white; }
  .choices label:has(:focus-visible) { outline: 2px solid #2372FF; outline-offset: 2px; }
  .choices input { position: absolute; opacity: 0; }
  button { margin-top: 28px; }
`;

/** The app does the rest: it opens the page that the student was on the way to, also when nothing could be saved. */
const SCRIPT = `
const form = document.forms[0];
form.addEventListener('submit', async (event) => {
  event.preventDefault();
  form.querySelector('button').disabled = true;
  const { token } = JSON.parse(window.ReactNativeWebView?.injectedObjectJson?.() ?? '{}');
  if (token) {
    await fetch('', {
      method: 'POST', headers: { Authorization: token }, body: new FormData(form), signal: AbortSignal.timeout(5000)
    }).catch(() => {});
  }
  const url = new URLSearchParams(location.search).get('returnUrl') || undefined;
  ask({ route: 'webView', giftBag: 'giftBag', url, isReplace: true });
});`;

/**
 * The boxes of a group share one name, and the ticked ones are sent as repeated fields. All study
 * classes use id_clss, so their directions arrive as one list, also from a section that was folded
 * up again.
 */
const choices = (name: string, options: { id: number; name: string }[]) =>
  html`<div class="choices">${options.map(
    (option) =>
      html`<label><input type="checkbox" name="${name}" value="${option.id}">${option.name}</label>`,
  )}</div>`;

/** What new students see after their first login. Their answers are the first of their preferences. */
export const registerForm = webPage(
  '完善申请信息',
  html`<h1>欢迎加入Orvane留学</h1>
<p class="quiet">告诉我们你的计划，马上领取新人礼包</p>
<form>
<fieldset><legend>意向地区</legend>${choices('intention_area', AREAS)}</fieldset>
<fieldset><legend>意向专业方向</legend>${STUDY_CLASSES.map(
    ({ name, directions }) =>
      html`<details><summary>${name}</summary>${choices('id_clss', directions)}</details>`,
  )}</fieldset>
<button>领取新人礼包</button>
</form>`,
  { style: STYLE, script: SCRIPT },
);
