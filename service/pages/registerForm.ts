import { html } from 'hono/html';
import { STUDY_CLASSES } from '../data/directions.ts';
import { REGIONS } from '../data/regions.ts';
import { webPage } from './webPage.ts';

const STYLE = `
  body { background: linear-gradient(#DCE8FF, #F7F9FC 240px) no-repeat #F7F9FC; }
  h1 { padding-top: 32px; }
  fieldset { margin: 16px 0 0; padding: 0; border: 0; }
  legend { margin-bottom: 8px; font-weight: 600; }
  .choices { display: flex; flex-wrap: wrap; gap: 8px; }
  .choices label { padding: 6px 14px; border-radius: 18px; background: white; }
  .choices label:has(:checked) { background: #2372FF; color: white; }
  .choices label:has(:focus-visible) { outline: 2px solid #2372FF; outline-offset: 2px; }
  .choices input { position: absolute; opacity: 0; }
  button { margin-top: 28px; }
`;

/** The app does the rest: it opens the page that the student was on the way to. */
const SCRIPT = `
document.forms[0].addEventListener('submit', (event) => {
  event.preventDefault();
  const url = new URLSearchParams(location.search).get('returnUrl') || undefined;
  ask({ route: 'webView', giftBag: 'giftBag', url, isReplace: true });
});`;

const choices = (name: string, type: 'radio' | 'checkbox', texts: string[]) =>
  html`<div class="choices">${texts.map(
    (text) => html`<label><input type="${type}" name="${name}" value="${text}">${text}</label>`,
  )}</div>`;

/** What new students see after their first login. */
export const registerForm = webPage(
  '完善申请信息',
  html`<h1>欢迎加入Orvane留学</h1>
<p class="quiet">告诉我们你的计划，马上领取新人礼包</p>
<form>
<fieldset><legend>目前阶段</legend>${choices('stage', 'radio', ['大一', '大二', '大三', '大四', '已毕业'])}</fieldset>
<fieldset><legend>意向地区</legend>${choices(
    'region',
    'checkbox',
    REGIONS.map(({ name }) => name),
  )}</fieldset>
<fieldset><legend>意向专业</legend>${choices(
    'class',
    'checkbox',
    STUDY_CLASSES.map(({ name }) => name),
  )}</fieldset>
<button>领取新人礼包</button>
</form>`,
  { style: STYLE, script: SCRIPT },
);
