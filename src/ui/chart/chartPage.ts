import { contentUrl } from '#/core/addresses/contentUrl';
import { literal } from '../web/literal';

export type Chart = {
  /** The library's options, as far as JSON can hold them. */
  options: object;
  /**
   * What JSON can't hold, such as formatters. It runs before the options are set and sees `chart`, `options`,
   * `report(type, fields)` and `escapeHtml(text)`. A fixed text: data belongs into the options.
   */
  script?: string;
  height?: number;
  renderer?: 'canvas' | 'svg';
  devicePixelRatio?: number;
  isTouchable?: boolean;
  /** Drawn at once, and reported as a picture too. */
  isStill?: boolean;
};

/** The page that draws a chart. The same chart gives the same text, so its web view doesn't load again. */
export const chartPage = ({
  options,
  script = '',
  height = 240,
  renderer = 'canvas',
  devicePixelRatio,
  isTouchable = true,
  isStill = false,
}: Chart) => `<!DOCTYPE html>
<html lang="zh-CN">
<head>
<meta charset="UTF-8">
<meta name="viewport" content="width=device-width, initial-scale=1.0">
<title>排名趋势图</title>
<script>
// The library hears fingers only where this exists, and not every touch screen has it.
if (!('ontouchstart' in window)) window.ontouchstart = null;
</script>
<script async src="${contentUrl('/echarts.min.js')}" onload="window.begin && begin()"></script>
</head>
<body style="margin:0;-webkit-user-select:none;user-select:none;-webkit-touch-callout:none">
<div style="position:relative;width:100%;height:${height}px;overflow:hidden${isTouchable ? ';touch-action:pan-y' : ';pointer-events:none'}">
<div id="chart" style="height:100%"></div>
</div>
<script>
var options = ${literal({ ...options, animation: !isStill })};
// A page out of sight gets no frames: its chart would still be coming in when it is scrolled to.
options.animationDuration = 0;
var hasBegun = false;

function report(type, fields) {
  var channel = window.ReactNativeWebView;
  if (channel) channel.postMessage(JSON.stringify(Object.assign({ type: type }, fields)));
}

function escapeHtml(text) {
  return String(text).replace(/[&<>"']/g, function (character) {
    return '&#' + character.charCodeAt(0) + ';';
  });
}

// A wheel is meant for the page around the chart. A touchpad's pinch comes with the control key.
['wheel', 'mousewheel'].forEach(function (type) {
  addEventListener(type, function (event) { if (!event.ctrlKey) event.stopPropagation(); }, true);
});

window.onerror = function (message, source, line, col) {
  report('chart_error', { message: String(message || ''), line: line || 0, col: col || 0, source: source || '' });
};

function draw(attempt) {
  var element = document.getElementById('chart');
  if (!element || !window.echarts) return report('chart_error', { message: 'echarts_or_dom_missing' });
  var width = element.clientWidth;
  var height = element.clientHeight;
  if (width <= 0 || height <= 0) {
    if (attempt < 20) return setTimeout(draw, 80, attempt + 1);
    return report('chart_error', { message: 'chart_size_invalid', width: width, height: height });
  }
  var chart = echarts.init(element, null, ${literal({ renderer, devicePixelRatio })});
  (function () {
${script}
  })();
  chart.setOption(options);
  function resize() {
    if (element.clientWidth > 0) chart.resize();
  }
  resize();
  report('chart_ready');
  ${isStill ? "report('chart_picture', { uri: chart.getDataURL({ pixelRatio: 3 }) });" : ''}
  setTimeout(resize, 80);
  setTimeout(resize, 240);
  addEventListener('resize', resize);
}

function begin() {
  if (hasBegun) return;
  hasBegun = true;
  draw(0);
}

(function awaitLibrary(checks) {
  if (window.echarts) begin();
  else if (checks > 40) report('chart_error', { message: 'echarts_load_timeout' });
  else setTimeout(awaitLibrary, 100, checks + 1);
})(0);
</script>
</body>
</html>`;
