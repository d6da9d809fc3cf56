/*
 * Builds, once as the module loads, a page for trying out what passes between a web page and the
 * app. Each button carries a request as JSON in data-ask; a click parses it and hands it to ask,
 * which must be a global function of the page by then. Replies come back as messages holding JSON,
 * and the page's script puts the newest on top of the log. A message without msgType is logged as
 * InjectedAppObject, and a finished upload also shows its picture.
 */
import { html } from 'hono/html';
import { contentUrl, PORTS } from '../hosts.ts';
import { webPage } from './webPage.ts';

/**
 * Importing hosts.ts matters here for more than its exports: it loads the settings files, and
 * imports run before this line. A variable that is not set would appear in the addresses as the
 * word "undefined".
 */
const { EXPO_PUBLIC_MAIN_SITE: mainSite, EXPO_PUBLIC_SHARE_HOST: shareHost } = process.env;
/**
 * This and the next address differ only in their port, which is enough to make them two origins.
 */
const own = `http://localhost:${PORTS.pages}`;
const outside = `http://localhost:${PORTS.outside}`;
/**
 * Ends in a slash so that a name can follow directly. An address placed inside another is encoded
 * first; otherwise an & in it would begin a new parameter of the outer one.
 */
const appLink = `${mainSite}/patharapp/`;

/** One of every form that an address can have. */
const ADDRESSES = [
  'univ?id=5',
  'major?id=8',
  'newcase?id=9',
  'article?id=3',
  'rank',
  'list',
  'home',
  'school',
  'me?from=push',
  'tab?screen=me',
  'unknown?id=1',
  'login?redirectUrl=me',
  'pathar://univ?id=6',
  `pathar://h5?url=${encodeURIComponent('pathar://newcase?id=10')}`,
  `pathar://h5?url=${encodeURIComponent(`${own}/admissionReport?id=12`)}`,
  `${appLink}majorcourse?id=5`,
  `${appLink}h5?url=${encodeURIComponent(`${own}/college/6`)}`,
  'mp:///pages/index/index',
  `${own}/school/major?id=33`,
  `${shareHost}/majr/345?from=x`,
  `${mainSite}/newst_678`,
  `${own}/report/index`,
  `${own}/admissionReport?id=12&showLoading=false`,
  `${outside}/bridge`,
];

/**
 * Has no shareTypeArr or shareType; a request that needs one adds it. "share without channels"
 * adds only its route.
 */
const SHARED = {
  shareTitle: '2026年留学申请时间表',
  shareText: '从选校到签证，每个月该做什么',
  shareIcon: contentUrl('200x200/时间表.png'),
  shareLink: `${shareHost}/article/3`,
  shareWXMinPath: 'pages/article/detail?id=3',
};
/**
 * sharePosterParams is JSON kept as text, so it is still a string after the request around it is
 * parsed and needs a parse of its own.
 */
const POSTER = {
  sharePosterId: 1,
  sharePosterParams: '{"title":"留学申请时间表"}',
  sharePosterLink: `${shareHost}/article/3`,
  sharePosterTypeArr: [2, 3],
};

/** One of every request, and those whose missing field or name must end them. */
const REQUESTS: Record<string, object> = {
  'webView-goback': {},
  'webView-close': {},
  'webView replace': { route: 'webView', url: 'univ?id=7', isReplace: true },
  'webView giftBag': { route: 'webView', giftBag: 'giftBag' },
  login: { redirectUrl: 'collection', module_tag: 28 },
  me: {},
  meiqia: { preMsg: '你好，我想了解合同' },
  meiqiaRedirect: {},
  share: { ...SHARED, ...POSTER, shareTypeArr: [2, 3, 10002] },
  'share without channels': { ...SHARED, route: 'share' },
  shareWxMiniProgram: SHARED,
  uploadImage: { source: 'contract' },
  clipboard: { text: 'ORVANE2026', tip: '兑换码已复制' },
  linking: { url: 'tel:4000000000' },
  'bar: title': { route: 'customNaviParams', title: '申请进度', withShare: true },
  'bar: light': {
    route: 'customNaviParams',
    title: '会员中心',
    textColor: 'light',
    barColor: '#1F2A44',
  },
  'bar: none': { route: 'customNaviParams', navBar: 'none', gesture: true },
  'bar: locked': { route: 'customNaviParams', title: '请先完成', gesture: false },
  mp: { url: `?screenParams=${encodeURIComponent('{"code":"1001","path":"pages/index/index"}')}` },
  jumpCenter: { url: 'calendar' },
  unknown: {},
};

/**
 * The key is sent as the type, under the route dva.
 */
const TYPES: Record<string, object> = {
  'store/userStore/updateUserIntegral': {},
  'store/appStore/setHomeDot': { payload: 3 },
  'store/appStore/constructor': {},
  saveImageToAlbum: { payload: contentUrl('600x800/海报.png') },
  openPushSetting: {},
  track: { payload: { button_id: 108, related_id: 3 } },
  'app/updateSign': {},
  'app/setBottomBarDots': { payload: { course: 0 } },
  posterShare: { payload: POSTER },
  wxShare: { payload: { ...SHARED, shareType: 3 } },
  upDateplayVideoInfo: { payload: { currentTime: 30, duration: 120 } },
  'mobx/updateBirth': { payload: '2004-05-20' },
  'mobx/startMission1': {},
  'mobx/startMission2': {},
};

/**
 * The log is fixed at the bottom, 220 pixels high before any padding. The 260 below the body let
 * the last links scroll clear of it, so the two numbers belong together.
 */
const STYLE = `
  body { padding-bottom: 260px; }
  .all { display: flex; flex-wrap: wrap; gap: 8px; }
  .all button { width: auto; padding: 5px 12px; font-size: 13px; font-weight: 400; text-align: left; }
  .all .address { background: white; color: #2372FF; }
  #picture { max-width: 100%; margin-top: 12px; border-radius: 12px; }
  #log {
    position: fixed; inset: auto 0 0; height: 220px; margin: 0; padding: 10px 16px; overflow: auto;
    background: #1F2A44; color: #DCE8FF; font: 11px/1.5 monospace; white-space: pre-wrap;
  }
  #log b { color: white; }
`;

/** Phones raise messages on the document or on the window, by their system. */
const SCRIPT = `
const log = document.getElementById('log');
function receive({ data }) {
  const { msgType = 'InjectedAppObject', ...rest } = JSON.parse(data);
  const name = document.createElement('b');
  name.textContent = msgType;
  log.prepend(name, ' ' + JSON.stringify(rest) + '\\n');
  if (msgType === 'uploadImage-success') {
    document.getElementById('picture').src = rest.payload.url;
  }
}
for (const target of [window, document]) target.addEventListener('message', receive);

document.addEventListener('click', ({ target }) => {
  if (target.dataset.ask) ask(JSON.parse(target.dataset.ask));
  if (target.id === 'push') history.pushState(null, '', '?step=' + history.length);
});`;

/**
 * html escapes the quotes of the JSON, and the browser restores them in dataset, so the script
 * parses the same object. The name must stay plain text: the script looks at the click's own
 * target, and an element inside the button would catch the click without data-ask. Callers spread
 * a request after its key, so its own route wins: "bar: title" is only a label, and
 * customNaviParams is sent.
 */
const button = (name: string, request: object, kind = '') =>
  html`<button class="${kind}" data-ask="${JSON.stringify(request)}">${name}</button>`;

/** All that a page can ask of the app, and what the app tells it. */
export const bridge = webPage(
  '页面与应用',
  html`<h1>页面与应用</h1>
<p class="quiet">点按后看下方的记录。只有本服务自己的页面会得到回应。</p>
<h2>地址</h2>
<div class="all">${ADDRESSES.map((url) => button(url, { route: 'webView', url }, 'address'))}</div>
<h2>route</h2>
<div class="all">${Object.entries(REQUESTS).map(([route, request]) => button(route, { route, ...request }))}</div>
<h2>dva</h2>
<div class="all">${Object.entries(TYPES).map(([type, request]) => button(type, { route: 'dva', type, ...request }))}</div>
<h2>历史</h2>
<div class="all"><button id="push">pushState</button></div>
<p><a href="/bridge?page=2">下一页</a>　<a href="/contract/list">我的合同</a>　<a href="${outside}/bridge">外部页面</a></p>
<img id="picture" alt="">
<div id="log" role="log"></div>`,
  { style: STYLE, script: SCRIPT },
);
