import type { Locator, Page } from '@playwright/test';
import { contentUrl } from '../service/hosts.ts';
import { drag } from './finger.ts';
import { CLIENT, signedIn } from './students.ts';
import { expect, test } from './test.ts';

test.use(signedIn(CLIENT));

const frameOf = (page: Page) => page.locator('iframe[srcdoc]').filter({ visible: true });
const bodyOf = (page: Page) => frameOf(page).contentFrame();
const heightOf = async (page: Page) => (await frameOf(page).boundingBox())?.height ?? 0;
const topOf = async (page: Page) => (await frameOf(page).boundingBox())?.y ?? 0;

/** Right after a jump the browser may still hand a tap to what lay there before, such as the body's frame. */
const openBy = (page: Page, link: Locator, address: RegExp) =>
  expect(async () => {
    if (!address.test(page.url())) await link.tap({ timeout: 2_000 });
    await expect(page).toHaveURL(address, { timeout: 2_000 });
  }).toPass();

test('a student goes through the news by strip, swipe and panel, and on to further pages', async ({
  page,
  service,
}) => {
  await page.goto('/');
  await page.getByRole('button', { name: '留学快讯' }).tap();
  await expect(page.getByRole('button', { name: '全部分类' })).toBeVisible();
  const tab = (name: string) => page.getByRole('tab', { name, exact: true, selected: true });
  await expect(tab('推荐').last()).toBeVisible();
  await drag(page, [330, 420], [40, 420], 200);
  await expect(tab('最新')).toBeVisible();
  await expect(async () => {
    await page.getByRole('tab', { name: '院校解析' }).tap();
    await expect(tab('院校解析')).toBeVisible({ timeout: 500 });
  }).toPass();

  const more = page.getByRole('button', { name: '全部分类' });
  await more.tap();
  await expect(more).toHaveAttribute('aria-expanded', 'true');
  await page.touchscreen.tap(187, 500);
  await expect(more).toHaveAttribute('aria-expanded', 'false');
  await more.tap();
  await page.getByRole('button', { name: '实习就业', exact: true }).tap();
  await expect(tab('实习就业')).toBeInViewport();
  await expect(async () => {
    await page.mouse.move(187, 500);
    await page.mouse.wheel(0, 2_000);
    const asked = (await service.requests('v4/index_article')).map(({ fields }) => fields);
    expect(asked).toContainEqual(expect.objectContaining({ type: '19', page: '2' }));
  }).toPass();
});

test('a student reads an article, also when its player does not come', async ({
  page,
  service,
}) => {
  test.slow();
  await page.route('**/player/*.js', (route) => route.abort());
  await page.goto('/article?id=1');
  await expect.poll(() => heightOf(page)).toBeGreaterThan(1_600);

  await bodyOf(page).locator('img').first().tap();
  await expect(page.getByText('1/3')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByText('1/3')).toBeHidden();

  await page.mouse.move(187, 500);
  await page.mouse.wheel(0, 300);
  await expect.poll(() => topOf(page)).toBeLessThan(0);
  await (await frameOf(page).elementHandle())?.waitForElementState('stable');
  const place = await topOf(page);
  await bodyOf(page).getByText('帝国理工学院').tap();
  await expect(page).toHaveURL(/univ\?id=1/);
  await expect
    .poll(async () => JSON.stringify(await service.requests()))
    .toMatch(/"browse_progress":"?[1-9]/);
  await page.goBack();
  await expect.poll(() => topOf(page)).toBe(place);

  await openBy(page, bodyOf(page).getByText('专题：QS百强名校'), /featurepage\?topic_id=1/);
  await page.goBack();

  await openBy(page, page.getByText('学生签证材料清单更新了'), /article\?id=3/);
  await expect(page.getByText('留学签证通讯')).toBeVisible();
  await expect.poll(() => heightOf(page)).toBeLessThan(100);
  await page.goBack();

  await openBy(page, page.getByText('#申请全攻略'), /articlecollection\?id=1/);
  await expect(page.getByText('47个内容')).toBeVisible();
});

test('a body grows with a late picture, its table scrolls, and its links open', async ({
  page,
  service,
}) => {
  await page.addInitScript(() => {
    const onWXLaunchMiniProgram = (_id: string, path: string) => {
      document.title = path;
    };
    Object.assign(globalThis, { nativeModules: { UMShareModule: { onWXLaunchMiniProgram } } });
  });
  const late = Promise.withResolvers<void>();
  await page.route('**/late.png', (route) => late.promise.then(() => route.continue()));
  const picture = `<img src="${contentUrl('campus/750x1800/late.png')}">`;
  const content = `<p class="orv-article-template-17" style="width:100%" data-url="https://x/?a=1">领取</p>
    <table width="900"><tr><td>学费</td><td><a href="www.any.example">官网</a></td></tr></table>
    ${picture}<table><tr><td>${picture}</td><td>图书馆</td></tr></table>`;
  await service.change('article/view', {
    answer: { code: 0, data: { id: 1, is_new: 1, content } },
  });
  await page.goto('/article?id=1', { waitUntil: 'commit' });

  // The template's padding comes on top of the width.
  const block = bodyOf(page).getByText('领取');
  await expect.poll(async () => (await block.boundingBox())?.width).toBe(375 - 2 * 20);
  await block.tap();
  await expect(page).toHaveTitle('pages/webview/index?url=https%3A%2F%2Fx%2F%3Fa%3D1');
  late.resolve();
  await expect.poll(() => heightOf(page)).toBeGreaterThan(800);
  const besidePicture = await bodyOf(page).getByText('图书馆').boundingBox();
  expect(besidePicture?.x).toBeLessThan(375 - 20);

  const link = bodyOf(page).getByText('官网');
  await expect(link).not.toBeInViewport();
  const { y = 0 } = (await bodyOf(page).getByText('学费').boundingBox()) ?? {};
  await drag(page, [330, y + 5], [30, y + 5], 200);
  await expect(link).toBeInViewport();
  await link.tap();
  await expect(page).toHaveURL(/webview\?url=https%3A%2F%2Fwww.any.example/);
});
