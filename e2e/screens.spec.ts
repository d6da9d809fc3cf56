import type { Page, Request } from '@playwright/test';
import { UNANSWERED } from '../service/family.ts';
import { BY_APP_ONLY, SCREEN_ADDRESSES } from '../test/screenAddresses.ts';
import { CLIENT, signedIn } from './students.ts';
import { expect, test } from './test.ts';

const REFUSAL = { code: 1, message: '服务繁忙', data: null };
/** Loading the app takes longer than opening a screen. */
const PER_PAGE = 8;
/** Longer than any wait of a cached query between two tries. */
const RETRY_WAIT = 4_500;
const TOAST_TIME = 3_000;

/** These have something to show or to fill in when no answer comes. All others must say that they failed. */
const STAND_UNANSWERED = `
aipickschoolv2 bindwxpage cluesuccess costcalculatortips debugpage demo deregister docread docsuccess
feedback gift help listexplain login mocktest modifypasspage nickerpage ordersuccess pickschoolplan
privacyauthorization ranksearch reportsearch search searchv2 service serviceV2 setting ukexplan
usersetting webview yasi`.split(/\s/);

/** `SCREENS='univ|major' npm run browser screens` opens only some. */
const addresses = Object.values(SCREEN_ADDRESSES)
  .flat()
  .filter((address) => new RegExp(process.env.SCREENS ?? '').test(address));
const walks = Array.from({ length: Math.ceil(addresses.length / PER_PAGE) }, (_, index) =>
  addresses.slice(index * PER_PAGE, (index + 1) * PER_PAGE),
);

const routeOf = (address: string) => address.split('?')[0] ?? '';

/** Notes what goes wrong in a page without showing, and tells when the page has nothing more to ask. */
function watch(page: Page) {
  const noted = new Set<string>();
  const out = new Set<Request>();
  let asked = 0;
  page.on('pageerror', (error) => noted.add(`page error: ${error.message}`));
  page.on('request', (request) => {
    const isAwaited = request.url().includes('/index.php/') || request.resourceType() === 'script';
    if (!isAwaited || request.frame() !== page.mainFrame()) return;
    asked += 1;
    out.add(request);
  });
  page.on('requestfailed', (request) => out.delete(request));
  page.on('requestfinished', (request) => out.delete(request));
  page.on('response', async (response) => {
    if (!/svg|json/.test(response.headers()['content-type'] ?? '')) return;
    const body = await response.text().catch(() => '');
    if (body.includes('class="nameplate"')) noted.add(`not drawn: ${response.url()}`);
    if (body.includes(`"code":${UNANSWERED},`)) noted.add(`no answer: ${response.url()}`);
  });

  /** Waits until a moment passes without a request; answers whether there was one meanwhile. */
  async function rest() {
    const before = asked;
    for (let seen = -1; seen !== asked || out.size > 0; ) {
      seen = asked;
      await page.waitForTimeout(200);
      // A busy page hasn't sent its next request yet.
      await page.evaluate(() => new Promise((done) => requestAnimationFrame(done)));
    }
    return asked !== before;
  }
  return { noted, rest };
}

/** What a student must never see. */
const faultsOnShow = (page: Page, isRefused: boolean) =>
  page.evaluate((mayFail) => {
    // biome-ignore lint/performance/useDomNodeTextContent: covered screens stay in the document
    const { innerText } = document.body;
    const words = [/.{0,12}\b(undefined|NaN|null)\b.{0,12}/, /\[object Object\]/, /需要重新启动/];
    if (!mayFail) words.push(/加载失败/);
    const isSpinning = [...document.querySelectorAll('[data-testid="spinner"]')].some((spinner) => {
      const { left, top, width } = spinner.getBoundingClientRect();
      const isInView = width > 0 && left >= 0 && left < innerWidth && top >= 0 && top < innerHeight;
      return isInView && spinner.checkVisibility({ opacityProperty: true });
    });
    return [
      ...words.flatMap((word) => word.exec(innerText)?.[0] ?? []),
      ...(isSpinning ? ['spinner'] : []),
    ];
  }, isRefused);

const saysRefusal = (page: Page) =>
  page.evaluate(
    // biome-ignore lint/performance/useDomNodeTextContent: covered screens stay in the document
    (words) => words.some((one) => document.body.innerText.includes(one)),
    ['加载失败', REFUSAL.message],
  );

const goTo = (page: Page, address: string) =>
  page.evaluate((to) => {
    history.pushState(null, '', `/${to}`);
    dispatchEvent(new PopStateEvent('popstate'));
  }, address);

test.use({ ...signedIn(CLIENT), trace: 'off' });
test.describe.configure({ timeout: 240_000 });

for (const isRefused of [false, true]) {
  for (const walk of walks) {
    const names = walk.map(routeOf).join(', ');
    test(`${isRefused ? 'with every answer refused' : 'with data'}: ${names}`, async ({
      page,
      service,
    }) => {
      if (isRefused) {
        await service.change('*', { answer: REFUSAL });
        // Its refusal would end the login.
        await service.change('v1/user/profile/show', {});
        await page.clock.install();
      }
      const { noted, rest } = watch(page);
      await page.goto('/help');
      await expect(page.getByRole('button', { name: '返回' })).toBeVisible();

      for (const address of walk) {
        const route = routeOf(address);
        // The toast of the page before would count for this one.
        if (isRefused) await page.clock.fastForward(TOAST_TIME);
        await goTo(page, address);
        await rest();
        let isSaid = !isRefused || STAND_UNANSWERED.includes(route) || (await saysRefusal(page));
        for (let tries = 0; isRefused && tries < 4; tries += 1) {
          await page.clock.fastForward(RETRY_WAIT);
          if (!(await rest())) break;
        }
        const faults = async () => {
          if (isRefused) await page.clock.fastForward(1_000);
          isSaid ||= await saysRefusal(page);
          return [
            ...(await faultsOnShow(page, isRefused)),
            ...(isSaid ? [] : ['no word of failure']),
          ];
        };
        const { poll } = expect.configure({ soft: true });
        await poll(faults, address).toEqual([]);

        const isHome = ['tab', 'home', ...BY_APP_ONLY].includes(route);
        const path = () => new URL(page.url()).pathname;
        if (!isRefused) await poll(path, address).toBe(isHome ? '/' : `/${route}`);
        expect.soft([...noted], address).toEqual([]);
        noted.clear();
      }
    });
  }
}
