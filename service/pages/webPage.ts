/*
 * Wraps a title and a body into a complete page with the common style, the bridge script and, if
 * given, a script of the page's own. Text put into the html template is escaped, but style and
 * script go in raw, so they must come from the code and never from a request. The bridge loads in
 * the head, before the page's script. That one stands after the body, so it finds the form and
 * other elements already there, and it can call ask without declaring it.
 */
import { html, raw } from 'hono/html';

type Html = ReturnType<typeof html>;

/**
 * A page's own style follows this one, so its rules win where the selectors weigh the same.
 */
const STYLE = `
  * { box-sizing: border-box; }
  body {
    margin: 0; padding: 20px 16px 48px; background: #F7F9FC; color: #262626;
    font: 15px/1.7 system-ui, "PingFang SC", "Noto Sans CJK SC", sans-serif; overflow-wrap: anywhere;
  }
  h1 { margin: 0 0 4px; font-size: 22px; line-height: 1.4; }
  h2 { margin: 24px 0 8px; font-size: 17px; line-height: 1.4; }
  p { margin: 0 0 10px; }
  a { color: #2372FF; text-decoration: none; }
  table { width: 100%; margin-bottom: 12px; border-collapse: collapse; font-size: 13px; line-height: 1.5; }
  th, td { padding: 8px 8px 8px 0; border-bottom: 1px solid #E7E7E7; text-align: left; vertical-align: top; }
  td:first-child { min-width: 72px; }
  th { color: #7A7F8A; font-weight: 500; }
  button {
    display: block; width: 100%; padding: 12px; border: 0; border-radius: 24px;
    background: #2372FF; color: white; font: inherit; font-weight: 600;
  }
  .quiet { color: #7A7F8A; font-size: 13px; }
  .card { margin-top: 12px; padding: 14px 16px; border-radius: 12px; background: white; }
  .card > :last-child { margin-bottom: 0; }
  .row { display: flex; gap: 12px; align-items: center; justify-content: space-between; }
`;

/** What a page asks of the app; nothing happens where there is none. */
const ASK =
  'const ask = (request) => window.ReactNativeWebView?.postMessage(JSON.stringify(request));';

/** A web page for phones. Its script may ask the app for things. */
export const webPage = (
  title: string,
  body: Html,
  more: { style?: string; script?: string } = {},
) =>
  html`<!doctype html>
<html lang="zh-CN">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>${raw(STYLE + (more.style ?? ''))}</style>
<script src="/app-bridge.js"></script>
</head>
<body>
${body}
${more.script ? html`<script>${raw(`${ASK}\n${more.script}`)}</script>` : ''}
</body>
</html>`;
