/*
 * Drives the app's `/webview` screen and checks what the app and a page framed in it tell each
 * other. The same path is served on two ports, and the port decides whether the page counts as one
 * of the service and gets answers, or as a page of others and hears only that it has loaded. Most
 * tests go through `open`, tap buttons inside the frame and read the outcome from the log that the
 * framed page keeps. The rest follow links, a guest's visit, the back key and addresses that fail.
 */
import type { Page } from '@playwright/test';
import { PORTS } from '../service/hosts.ts';
import { STUDENT, signedIn } from './students.ts';
import { bottomTab, expect, test } from './test.ts';

/**
 * Host and path are alike and only the port differs, which is enough to make them two origins for
 * the browser.
 */
const OWN = `http://localhost:${PORTS.pages}/bridge`;
const OUTSIDE = `http://localhost:${PORTS.outside}/bridge`;

const asStudent = test.extend(signedIn(STUDENT));

/** Behind it may lie the hidden page that the app loads first. */
const frameOf = (page: Page) => page.frameLocator('iframe').first();
const logOf = (page: Page) => frameOf(page).getByRole('log');

async function open(page: Page, url: string) {
  await page.goto(`/webview?platform=ios&url=${encodeURIComponent(url)}`);
  // Once this line is in the log the framed page is running and has heard from the app, so a tap
  // that follows finds it listening.
  await expect(logOf(page)).toContainText('onLoad');
}

/**
 * Names must match whole. By default Playwright accepts part of a name in any case, so `share`
 * would also fit a longer label that contains it.
 */
const tap = (page: Page, name: string) =>
  frameOf(page).getByRole('button', { name, exact: true }).tap();

asStudent('a page of the service gets what it asks for', async ({ page }) => {
  await open(page, OWN);
  await tap(page, 'bar: title');
  await expect(page.getByText('申请进度')).toBeVisible();

  await tap(page, 'store/appStore/setHomeDot');
  await expect(logOf(page)).toContainText('dvaCallback');
  await expect(logOf(page)).toContainText(STUDENT.token);

  await tap(page, 'uploadImage');
  // The wait begins before the tap that opens the chooser, as an event that fires with nobody
  // waiting is missed.
  const picker = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: '选择图片' }).tap();
  await (await picker).setFiles('src/assets/searchhot_1.png');
  const picture = frameOf(page).locator('#picture');
  await expect(picture).toHaveAttribute('src', /\/files\//);
  await expect(picture).toHaveJSProperty('complete', true);
  // `complete` is true for a picture that failed as well, so only a width above zero shows that
  // pixels have come.
  await expect(picture).not.toHaveJSProperty('naturalWidth', 0);

  await tap(page, 'share');
  const channels = page.getByRole('dialog').getByRole('button');
  await expect(channels).toHaveText(['', '分享海报', '微信', '朋友圈', 'QQ', '复制链接']);
  await page.keyboard.press('Escape');
  await expect(channels).toHaveCount(0);
  await tap(page, 'share');
  await channels.getByText('复制链接').tap();
  await expect(logOf(page)).toContainText('shareMsg');

  await tap(page, 'webView-close');
  await expect(bottomTab(page, '首页')).toBeVisible();
});

for (const [name, address] of [
  ['opened by itself', OUTSIDE],
  ['reached from a page of the service', OWN],
] as const) {
  asStudent(`a page of others, ${name}, learns nothing`, async ({ page }) => {
    await open(page, address);
    if (address === OWN) {
      await frameOf(page).getByRole('link', { name: '外部页面' }).tap();
      // First the address: the page before it has such a line too.
      await expect.poll(() => page.frames().at(-1)?.url()).toBe(OUTSIDE);
      await expect(logOf(page)).toContainText('onLoad');
    }
    // An event dispatched directly skips the checks for visibility and cover, so whatever one
    // click may open can't hold up the clicks after it.
    const asked = await frameOf(page).locator('[data-ask]').all();
    for (const button of asked) await button.dispatchEvent('click');
    // Silence has no event to wait for, so a fixed second gives an unwanted answer time to reach
    // the log.
    await page.waitForTimeout(1_000);

    const log = await logOf(page).innerText();
    // Takes the word before the first space of each line, so two lines that start with `onLoad `
    // give one entry. A log without such lines gives null, hence an empty set, and the comparison
    // fails.
    const told = new Set(log.match(/^\w+(?= )/gm));
    // Sent first of all, and on a busy machine before the page keeps its log.
    told.delete('InjectedAppObject');
    expect(told).toEqual(new Set(['onLoad']));
    const { token, mobile, nicker } = STUDENT;
    for (const secret of [token, mobile, nicker]) expect(log).not.toContain(secret);
    await expect(page.getByRole('button', { name: '返回' })).toBeVisible();
  });
}

/** A link of the page, and where it leads. */
const LINKS = [
  ['univ?id=5', '/newuniv?id=5'],
  ['school', '/apply'],
  ['me?from=push', '/me?from=push'],
  ['unknown?id=1', '/'],
  ['pathar://h5?url=pathar%3A%2F%2Fnewcase%3Fid%3D10', '/newcase?id=10'],
  ['http://localhost:4102/majr/345?from=x', '/newmajor?id=345'],
  [OUTSIDE, `/webview?url=${OUTSIDE}`],
] as const;

/**
 * Drops the parameters that don't matter here: `/univ?id=5&platform=ios` becomes `/univ?id=5`, and
 * with nothing left the bare `?` goes too. Decoding lets a nested address be compared as plain
 * text.
 */
function addressOf(page: Page): string {
  const { pathname, searchParams } = new URL(page.url());
  for (const name of ['platform', 'key']) searchParams.delete(name);
  return decodeURIComponent(`${pathname}?${searchParams}`.replace(/\?$/, ''));
}

for (const [link, address] of LINKS) {
  asStudent(
    `the link ${link} of a page leads to ${address}, under one tab bar`,
    async ({ page }) => {
      await open(page, OWN);
      await tap(page, link);
      await expect.poll(() => addressOf(page)).toBe(address);
      await expect(bottomTab(page, '首页')).toHaveCount(1);
    },
  );
}

test('a guest may read one university, any other address opens after a login', async ({ page }) => {
  await page.goto('/univ?id=5&platform=ios');
  await expect(page.getByRole('button', { name: '返回' })).toBeVisible();
  expect(addressOf(page)).toBe('/univ?id=5');
  await page.goto(`/webview?platform=ios&url=${encodeURIComponent(OWN)}`);
  await expect(page.getByPlaceholder('请输入手机号')).toBeVisible();
  await expect(page.locator(`iframe[src="${OWN}"]`)).toHaveCount(0);
});

asStudent('a page of others can neither press the back key nor keep it', async ({ page }) => {
  await open(page, OUTSIDE);
  await frameOf(page)
    .locator('body')
    .evaluate(() => {
      const claim = { url: location.href, canGoBack: true };
      // It keeps the step back from the app's script too.
      Object.defineProperty(window, 'navigation', { value: { canGoBack: true, back() {} } });
      parent.postMessage({ news: 'escape', page: { ...claim, canGoBack: false } }, '*');
      parent.postMessage({ news: 'load', page: claim }, '*');
    });
  // Messages to one window arrive in the order sent, so a second `onLoad`, the reply to `load`,
  // means that `escape` has been handled too and the screen is still open.
  await expect(logOf(page)).toContainText(/onLoad[\s\S]*onLoad/);
  await page.keyboard.press('Escape');
  await expect(bottomTab(page, '首页')).toBeVisible();
});

asStudent('an address that is dead or no web page can be left', async ({ page }) => {
  // The last address would take away the app's own body if it ever ran in a frame, and the texts
  // expected below would be gone with it.
  for (const url of ['http://localhost:1/', 'true', 'javascript:parent.document.body.remove()']) {
    await page.goto(
      `/webview?platform=ios&navBar=none&gesture=false&url=${encodeURIComponent(url)}`,
    );
    await expect(page.getByText('加载失败了')).toBeVisible();
    await page.getByRole('button', { name: '返回' }).tap();
    await expect(bottomTab(page, '首页')).toBeVisible();
  }
});
