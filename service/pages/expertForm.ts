/*
 * Shows a form for booking a consultation and, once it is sent, a confirmation in its place. The
 * page is rendered once, at load.
 */
import { html } from 'hono/html';
import { webPage } from './webPage.ts';

const STYLE = `
  label { display: block; margin-bottom: 14px; font-weight: 600; }
  input, select {
    display: block; width: 100%; margin-top: 6px; padding: 10px 12px; border: 0; border-radius: 8px;
    background: #F7F9FC; font: inherit; font-weight: 400;
  }
`;

/**
 * The browser fires submit only when the number has eleven digits and begins with 1. Without
 * preventDefault the form would load the page again and wipe out the confirmation.
 */
const SCRIPT = `
document.forms[0].addEventListener('submit', (event) => {
  event.preventDefault();
  document.body.innerHTML = '<h1>预约成功</h1><p class="quiet">顾问老师会在一个工作日内与你联系。</p>';
});`;

/** Where 约专家 leads. */
export const expertForm = webPage(
  '预约专家',
  html`<h1>预约专家一对一咨询</h1>
<p class="quiet">留下联系方式，熟悉这个方向的老师为你免费评估</p>
<form class="card">
<label>手机号<input type="tel" required pattern="1[0-9]{10}" placeholder="请输入11位手机号"></label>
<label>意向地区<select>${['英国', '中国香港', '新加坡', '美国', '澳大利亚', '还没想好'].map(
    (name) => html`<option>${name}</option>`,
  )}</select></label>
<button>立即预约</button>
</form>`,
  { style: STYLE, script: SCRIPT },
);
