/*
 * Serves the points shop, its orders, the level rules and the page of each member right. The shop
 * and order pages are rendered once and hold nothing of the student: their script asks /mine for
 * it with the token and puts the answer into the marked element. It runs on load and again on each
 * message, so a balance changed elsewhere in the app is brought up to date. The same routes take
 * the daily sign-in that the mission page posts.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import { GOODS, REWARD } from '../data/goods.ts';
import { RIGHTS, THRESHOLDS } from '../data/memberRights.ts';
import { ordersOf } from '../families/mall.ts';
import { pageUrl } from '../hosts.ts';
import { pointsOf, signIn } from '../students/points.ts';
import { userOf } from '../students/users.ts';
import { OPENS_IN_APP } from './opensInApp.ts';
import { webPage } from './webPage.ts';

/** Fills what has `data-mine` with the student's own. The token comes from the app, and never into an address. */
const FILLS_MINE = `
const place = document.querySelector('[data-mine]');
async function fill() {
  const { token } = JSON.parse(window.ReactNativeWebView?.injectedObjectJson?.() ?? '{}');
  if (!token) return;
  const answer = await fetch('/mine/' + place.dataset.mine, { headers: { Authorization: token } });
  if (answer.ok) place.innerHTML = await answer.text();
}
fill();
// The app tells of its object, and of each return to the page.
for (const target of [window, document]) target.addEventListener('message', fill);`;

/**
 * The links in nav are cards too, and the class rule for .card outranks "nav a", so their padding
 * needs !important. The span after a picture takes the free width, which keeps the pill at the
 * right edge.
 */
const style = `
  .balance { background: linear-gradient(120deg, #FF8A3D, #F5542B); color: white; }
  .balance b { display: block; font-size: 32px; line-height: 1.2; }
  .pill { flex: none; padding: 5px 14px; border-radius: 20px; background: #FFF1E6; color: #E8560F; font-size: 13px; }
  nav { display: flex; gap: 10px; } nav a { flex: 1; padding: 12px 0 !important; color: inherit; text-align: center; }
  img { width: 64px; height: 64px; border-radius: 8px; } img + span { flex: 1; }`;

/**
 * The address is for the app, not the browser: the click script reads data-open and stops the "#"
 * link. The html helper escapes the & between parameters, and the browser turns it back when the
 * script reads the attribute.
 */
const offer = (picture: string, name: string, note: string, action: string, address: string) =>
  html`<div class="card row"><img alt="" src="${picture}"><span>${name}<br><span class="quiet">${note}</span></span>
<a class="pill" href="#" data-open="${address}">${action}</a></div>`;

/**
 * The dashes stay until a balance has come, so also for a student without a token. The script
 * fills just the first element with data-mine, so a page can have one such place.
 */
const home = webPage(
  '积分商城',
  html`<h1>积分商城</h1>
<div class="card row balance"><span>我的积分<b data-mine="balance">--</b></span>
<a class="pill" href="/mission">赚积分</a></div>
<nav><a class="card" href="#" data-open="documents">文档库</a><a class="card" href="#" data-open="vip">会员等级</a>
<a class="card" href="#" data-open="${pageUrl('orders')}">兑换记录</a></nav>
<h2>积分好物</h2>
${GOODS.map(({ id, name, price, picture }) => offer(picture, name, `${price} 积分`, '兑换', `comfirm?goods_id=${id}&number=1`))}
<h2>我的奖品</h2>
${offer(REWARD.reward_url, REWARD.reward_name, REWARD.replay_name, '领取', `gift?${new URLSearchParams(REWARD)}`)}`,
  { style, script: OPENS_IN_APP + FILLS_MINE },
);

/**
 * The hint to log in lies inside the marked element, and the cards or the note about an empty list
 * replace it.
 */
const orders = webPage(
  '兑换记录',
  html`<h1>兑换记录</h1><div data-mine="orders"><p class="quiet">登录后可以查看订单</p></div>
<div class="card row"><span>用积分兑换的文档在文档库里</span><a class="pill" href="#" data-open="docrecord">去查看</a></div>`,
  { style, script: OPENS_IN_APP + FILLS_MINE },
);

/**
 * Gives a fragment without a page around it, as it is put into a page that is already open. An
 * order with no points, or 0, counts as a prize, and one without a destination is shown as
 * credited to the account.
 */
const orderCards = (list: ReturnType<typeof ordersOf>) =>
  list.length === 0
    ? html`<p class="quiet">还没有订单</p>`
    : html`${list.map(
        ({ name, number, points, at, sentTo }) => html`<div class="card">
<p class="row"><b>${name} × ${number}</b><span>${points ? `${points} 积分` : '奖品'}</span></p>
<p class="quiet">${sentTo ?? '已发放到账户'}<br>${at}</p></div>`,
      )}`;

/**
 * Makes one row for each threshold, numbered from V0, and asks the caller for the cell by the same
 * index.
 */
const byLevel = (heading: string, cell: (index: number) => unknown) =>
  html`<div class="card"><table><tr><th>等级</th><th>${heading}</th></tr>
${THRESHOLDS.map((_, index) => html`<tr><td>V${index}</td><td>${cell(index)}</td></tr>`)}</table></div>`;

/**
 * The locale is fixed so that thousands get commas wherever the service runs: 12000 becomes
 * 12,000.
 */
const rules = webPage(
  '等级规则',
  html`<h1>等级规则</h1><p>完成任务、参加讲座、邀请好友都能获得贡献值。贡献值达到门槛即自动升级，等级在有效期内不会下降。</p>
${byLevel('所需贡献值', (index) => THRESHOLDS[index]?.toLocaleString('en'))}`,
);

/**
 * The texts are shifted by one against the levels: V0 shows desc[1] and V1 shows desc[2]. A level
 * without a text gets an empty cell.
 */
const rightPage = ({ name, about, desc }: (typeof RIGHTS)[number]) =>
  webPage(
    name,
    html`<h1>${name}</h1><p>${about}</p>${byLevel('权益', (index) => desc[index + 1])}`,
  );

/** The points site. */
export const mallPages = new Hono()
  .get('/', (context) => context.html(home))
  .get('/orders', (context) => context.html(orders))
  .get('/mine/:what', (context) => {
    const user = userOf(context.req.raw.headers);
    // The page's script writes only successful answers, so after a 401 the placeholder stays.
    if (!user) return context.body(null, 401);
    // Any other word in the address gives the orders.
    const isBalance = context.req.param('what') === 'balance';
    // The balance is a number, and context.html needs text.
    return context.html(isBalance ? String(pointsOf(user).balance) : orderCards(ordersOf(user)));
  })
  .post('/mine/signIn', (context) => {
    const user = userOf(context.req.raw.headers);
    // The mission page goes through this answer as a list of task names and marks each as
    // collected.
    return user ? context.json(signIn(user)) : context.body(null, 401);
  })
  .get('/summer/detail/9', (context) => context.html(rules))
  .get('/benefits/:page', (context) => {
    const right = RIGHTS.find(({ page }) => page === Number(context.req.param('page')));
    return right ? context.html(rightPage(right)) : context.notFound();
  });
