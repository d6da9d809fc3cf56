import { contentUrl } from '#/core/addresses/contentUrl';
import { config } from '#/core/settings/config';
import { globals, IS_DEBUG } from '#/core/settings/globals';
import { formatHtml } from './formatHtml';
import { overscroll } from './overscroll';
import { HANDLERS, PLAYER_CLASS, PLAYERS, SILENCE } from './pageScripts';

/** The editor's sizes are in rem, 7.5 of them to a screen. It holds until a stylesheet says otherwise. */
const ROOT_SIZE = 'html{font-size:13.3333vw}';

const STYLE = `*{margin:0;padding:0}
html,body{background:#fff;overflow:hidden;-webkit-text-size-adjust:100%;${overscroll}}
img{max-width:100%;height:auto}
video{object-fit:contain}
.module-richtext *{max-width:100%;max-width:-webkit-fill-available}
.module-richtext [style*="e(-50%"],.module-richtext [style*="X(-50%"],.module-richtext [style*="d(-50%"]{max-width:100%}
.module-richtext img,.module-richtext video,.module-richtext iframe,.module-richtext svg{max-width:100%}
.module-richtext table,.module-richtext td,.module-richtext th{max-width:none}
.module-richtext pre{white-space:pre-wrap}
.module-richtext{line-height:0.48rem;font-size:0.32rem;text-align:justify;padding:0 20px;overflow-wrap:break-word}`;

const stylesheet = (address: string) => `<link rel="stylesheet" href="${address}">`;

/** A body from the new editor as a whole page. */
export function htmlRender(content: string): string {
  const body = formatHtml(content).replace(/contenteditable="true"/gi, '');
  const folder = IS_DEBUG() ? 'article-editor-css/test/m' : 'orv-app';
  const hasPlayer = body.includes(PLAYER_CLASS);
  // After the handlers: a player that doesn't come costs only the video.
  const players = `<script src="${config.webPlayer}/aliplayer-min.js"></script><script>${PLAYERS}</script>`;
  return `<!DOCTYPE html>
<html lang="zh-CN">
<head>
<meta charset="UTF-8">
<meta name="viewport" content="width=device-width,initial-scale=1,user-scalable=no,viewport-fit=cover">
<style>${ROOT_SIZE}</style>
${stylesheet(contentUrl('assets/basic.css'))}
${stylesheet(contentUrl(`${folder}/tinymce-custom-template.css?t=${globals.CACHE_TIME}`))}
<style>${STYLE}</style>
${hasPlayer ? stylesheet(`${config.webPlayer}/skins/default/aliplayer-min.css`) : ''}
</head>
<body>
<div class="module-richtext app-richtext" contenteditable="false">${body}</div>
<script>${HANDLERS}${SILENCE}</script>
${hasPlayer ? players : ''}
</body>
</html>`;
}
