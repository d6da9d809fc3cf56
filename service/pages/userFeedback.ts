/*
 * Shows a form for complaints and wishes, and puts thanks in its place once it is sent.
 */
import { html } from 'hono/html';
import { webPage } from './webPage.ts';

const STYLE = `
  textarea {
    width: 100%; height: 160px; margin: 12px 0; padding: 12px; border: 0; border-radius: 12px;
    background: white; font: inherit; resize: none;
  }
`;

/**
 * The browser fires submit only when something has been written, and preventDefault keeps it from
 * loading the page again over the thanks.
 */
const SCRIPT = `
document.forms[0].addEventListener('submit', (event) => {
  event.preventDefault();
  document.body.innerHTML = '<h1>已收到你的意见</h1><p class="quiet">谢谢你帮我们做得更好。</p>';
});`;

/** Where students go who don't like the app yet. */
export const userFeedback = webPage(
  '意见反馈',
  html`<h1>哪里让你不满意？</h1>
<p class="quiet">每一条我们都会看</p>
<form>
<textarea required maxlength="500" placeholder="说说遇到的问题或想要的功能" aria-label="意见"></textarea>
<button>提交</button>
</form>`,
  { style: STYLE, script: SCRIPT },
);
