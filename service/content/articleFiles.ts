import { type Context, Hono } from 'hono';

const BASIC = `body { color: #333; font-family: system-ui, "PingFang SC", "Noto Sans CJK SC", sans-serif; }
a { color: #1890ff; text-decoration: none; }`;

const TEMPLATE = `.module-richtext { line-height: 0.54rem !important; }
.module-richtext p, .module-richtext ul, .module-richtext section { margin-bottom: 0.28rem; }
.module-richtext .empty-p { height: 0.12rem; margin: 0; overflow: hidden; }
.module-richtext h2 { margin: 0.44rem 0 0.2rem; color: #262626; font-size: 0.36rem; }
.module-richtext ul { padding-left: 0.4rem; color: #1890ff; }
.module-richtext img { display: block; margin: 0 auto; border-radius: 0.12rem; }
.module-richtext .orv-article-template-17 {
  padding: 0.24rem; border-radius: 0.16rem; background: #EAF1FF; color: #2372FF; text-align: center;
}`;

/** Takes the place of the web player, with as much of it as the app's page uses. */
const PLAYER = `window.Aliplayer = function (options, onReady) {
  var video = document.createElement('video');
  video.className = 'stand-in-player';
  video.src = options.source;
  video.controls = true;
  video.playsInline = options.playsinline;
  video.style.width = options.width;
  video.style.height = options.height;
  document.getElementById(options.id).appendChild(video);
  this.play = function () {
    video.play().catch(function () {});
  };
  onReady(this);
};`;

const SKIN = '.stand-in-player { display: block; border-radius: 0.12rem; background: black; }';

const PDF = `%PDF-1.1
1 0 obj<</Type/Catalog/Pages 2 0 R>>endobj
2 0 obj<</Type/Pages/Kids[3 0 R]/Count 1>>endobj
3 0 obj<</Type/Page/Parent 2 0 R/MediaBox[0 0 420 300]/Contents 4 0 R/Resources<</Font<</F<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>>>>>>>endobj
4 0 obj<</Length 50>>stream
BT /F 24 Tf 60 150 Td (Application notes) Tj ET   
endstream endobj
trailer<</Root 1 0 R>>
%%EOF`;

const file = (type: string, text: string) => (context: Context) =>
  context.body(text, 200, { 'Content-Type': `${type}; charset=utf-8` });

/** What the bodies of articles load from the content host, and their attachments. */
export const articleFiles = new Hono()
  .get('/assets/basic.css', file('text/css', BASIC))
  .get('/orv-app/tinymce-custom-template.css', file('text/css', TEMPLATE))
  .get('/article-editor-css/test/m/tinymce-custom-template.css', file('text/css', TEMPLATE))
  .get('/player/aliplayer-min.js', file('text/javascript', PLAYER))
  .get('/player/skins/default/aliplayer-min.css', file('text/css', SKIN))
  .get('/attachments/:name{.+\\.pdf}', file('application/pdf', PDF))
  .get('/attachments/:name{.+\\.txt}', file('text/plain', '护照\n录取证明\n资金证明\n体检证明\n'));
