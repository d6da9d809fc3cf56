/*
 * Shows a short questionnaire and notes that the student has sent it. The script takes the uid
 * from the object that the app injects, posts it to the page's own address, and then puts thanks
 * in place of the form. Outside the app the uid is empty, and the thanks appear all the same.
 */
import { html } from 'hono/html';
import { webPage } from './webPage.ts';

/**
 * The place of a question here, from 0, becomes the name of its radio group, so one answer can be
 * chosen in each.
 */
const QUESTIONS = {
  你现在最需要的帮助是: ['选学校', '选专业', '看案例', '练雅思'],
  App里的信息够用吗: ['很够用', '差不多', '还不够'],
  你会推荐给同学吗: ['会', '说不准', '不会'],
};

/**
 * A floated legend lies inside the card's padding instead of on its edge; the labels must then
 * clear it.
 */
const STYLE = `
  fieldset { margin: 16px 0 0; padding: 0; border: 0; }
  legend { float: left; width: 100%; font-weight: 600; }
  label { display: block; clear: both; padding-top: 12px; }
  button { margin-top: 24px; }
`;

/** The service asks nobody again who has submitted it. */
const SCRIPT = `
document.forms[0].addEventListener('submit', async (event) => {
  event.preventDefault();
  const app = window.ReactNativeWebView?.injectedObjectJson?.();
  const uid = app ? JSON.parse(app).uid : '';
  await fetch('?uid=' + encodeURIComponent(uid), { method: 'POST' });
  document.body.innerHTML = '<h1>感谢你的回答</h1><p class="quiet">我们会认真看每一份问卷。</p>';
});`;

/** The questionnaire to which students are invited on the home tab. */
export const customForm = webPage(
  '用户问卷',
  html`<h1>说说你的使用感受</h1>
<p class="quiet">三个问题，一分钟就好</p>
<form>
${Object.entries(QUESTIONS).map(
  ([question, answers], number) =>
    html`<fieldset class="card"><legend>${question}</legend>${answers.map(
      (answer) =>
        html`<label><input type="radio" name="${number}" value="${answer}"> ${answer}</label>`,
    )}</fieldset>`,
)}
<button>提交</button>
</form>`,
  { style: STYLE, script: SCRIPT },
);
