import { config } from '#/core/settings/config';
import { webAddress } from '#/navigation/web/webAddress';
import { literal } from '#/ui/web/literal';

/** The rest stays: the server's addresses may be encoded in part already. */
const encodeChineseURL = (url: string) => url.replace(/[\u4e00-\u9fa5（）]/g, encodeURIComponent);

/** Each page gets a box at once, and a canvas only near the window: phones have room for few of them. */
const SCRIPT = `
const report = (news) => window.ReactNativeWebView.postMessage(news);
const fail = () => report('error');

/** Answers what takes the page's picture away again. */
function draw(page, box) {
  const canvas = box.appendChild(document.createElement('canvas'));
  // Sharp enough for a pinch.
  const pixels = box.clientWidth * Math.min(devicePixelRatio * 1.5, 4);
  const viewport = page.getViewport({ scale: pixels / page.getViewport({ scale: 1 }).width });
  canvas.width = viewport.width;
  canvas.height = viewport.height;
  const task = page.render({ canvas, viewport });
  task.promise.then(() => report('ready')).catch(() => canvas.isConnected && fail());
  return () => {
    // The library can't go on with an emptied canvas.
    task.cancel();
    // iPhones have little room for canvases, and keep a removed one until they tidy up.
    canvas.width = canvas.height = 0;
    canvas.remove();
    page.cleanup();
  };
}

function watch(page, box) {
  let erase;
  const follow = (entries) => {
    if (entries[entries.length - 1].isIntersecting) {
      erase ??= draw(page, box);
    } else {
      erase?.();
      erase = undefined;
    }
  };
  new IntersectionObserver(follow, { root: document, rootMargin: '60% 0px' }).observe(box);
}

async function show() {
  // A page without an address may start no worker; imported here, it works on the page's own thread.
  const [{ getDocument }] = await Promise.all([
    import(viewer + '/legacy/build/pdf.min.mjs'),
    import(viewer + '/legacy/build/pdf.worker.min.mjs'),
  ]);
  const pdf = await getDocument({
    url,
    cMapUrl: viewer + '/cmaps/',
    standardFontDataUrl: viewer + '/standard_fonts/',
    wasmUrl: viewer + '/wasm/',
  }).promise;
  if (pdf.numPages === 0) fail();
  for (let number = 1; number <= pdf.numPages; number += 1) {
    const page = await pdf.getPage(number);
    const { width, height } = page.getViewport({ scale: 1 });
    const box = document.body.appendChild(document.createElement('div'));
    box.style.paddingTop = (100 * height) / width + '%';
    watch(page, box);
  }
}

show().catch(fail);`;

/** The page that shows a PDF, and reports "ready" or "error". None for what is no web address. */
export function pdfSource(address: unknown) {
  const url = encodeChineseURL(String(address));
  const baseUrl = webAddress(url)?.origin;
  if (!baseUrl) return null;
  const html = `<!DOCTYPE html>
<html lang="zh-CN">
<head>
<meta charset="UTF-8">
<meta name="viewport" content="width=device-width, initial-scale=1, minimum-scale=1, maximum-scale=4">
<style>
body { margin: 0; background: #EEF0F4; }
div { position: relative; margin-bottom: 10px; background: white; }
div canvas { position: absolute; top: 0; left: 0; width: 100%; height: 100%; }
</style>
</head>
<body>
<script type="module">
const url = ${literal(url)};
const viewer = ${literal(config.pdfViewer)};
${SCRIPT}
</script>
</body>
</html>`;
  return { html, baseUrl };
}
