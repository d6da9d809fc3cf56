/*
 * Checks the two screens that set programmes or universities side by side, from choosing them to
 * saving and sharing the report. The tests use `service` in two ways: to refuse, delay or replace
 * an answer just before the step that meets it, and to read back what the app has asked for.
 * Pinning and scrolling are judged by pixel positions taken with `box`, and the saved picture by
 * the colours found in it.
 */
import { readFileSync } from 'node:fs';
import type { Locator, Page } from '@playwright/test';
import { drag } from './finger.ts';
import { CLIENT, signedIn } from './students.ts';
import { expect, test } from './test.ts';

test.use(signedIn(CLIENT));

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const cards = (page: Page) => button(page, /^\S+硕士$/);
/**
 * Playwright gives null for an element that isn't visible. The box at -1 keeps a poll comparing
 * numbers instead of throwing on a missing `x`.
 */
const box = async (element: Locator) =>
  (await element.boundingBox()) ?? { x: -1, y: -1, width: 0, height: 0 };

/**
 * Ends only when the dialog has gone, so the next call can't press the old 确定. `index` counts the
 * delete buttons as they stand at that moment.
 */
async function remove(page: Page, index: number) {
  await button(page, '删除').nth(index).tap();
  await button(page, '确定').tap();
  await expect(page.getByRole('dialog')).toHaveCount(0);
}

test('programmes are added, pinned, read by section and deleted', async ({ page, service }) => {
  test.slow();
  await page.goto('/newmajor?id=1');
  await button(page, '对比').first().tap();
  await expect(button(page, '下载对比报告')).toBeDisabled();

  // The history is refused, and the school list works all the same.
  await service.change('majorcompair/recordofmajor', { status: 500, times: 1 });
  await button(page, '添加专业').tap();
  await expect(page.getByText('加载失败了')).toHaveCount(1);
  await button(page, '刷新').tap();
  await page.getByRole('tab', { name: '我的选校清单' }).tap();
  for (const name of ['香港理工大学', '香港大学', '爱丁堡大学']) {
    await page.getByRole('checkbox', { name }).last().tap();
  }
  // Three ticked schools and the programme that was there from the start make four.
  await button(page, '开始对比（4）').tap();
  await expect(cards(page)).toHaveText([/帝国理工/, /香港理工/, /香港大学/, /爱丁堡/]);
  // Exactly two loads are expected: the first programme alone, then all four in the order they
  // were added.
  const loads = await service.requests('majorcompair/index');
  expect(loads.map(({ fields }) => fields.ids)).toEqual(['1', '1,142,121,37']);

  await button(page, '钉在左边').nth(2).tap();
  const pinned = cards(page).filter({ hasText: '香港大学' });
  await page.mouse.move(200, 500);
  await page.mouse.wheel(600, 300);
  await expect(button(page, '添加专业')).toBeInViewport();
  // A precision of -1 allows a difference of less than 5, so an `x` between 91 and 101 passes. The
  // wheel has moved the table 600 sideways, and the pinned card must stay at its place.
  await expect.poll(async () => (await box(pinned)).x).toBeCloseTo(96, -1);
  expect((await box(page.getByText('已选项目'))).x).toBeCloseTo(10, -1);

  let current = '基本信息';
  for (const [section, row] of [
    ['申请时间', '季入学'],
    ['留学费用', '申请费'],
    ['申请要求', '学位等级'],
  ] as const) {
    // The button that opens the menu bears the name of the current section, so each round looks
    // for the name that the round before has left.
    await button(page, current).getByText(current).tap();
    await page.getByRole('menuitem', { name: section }).tap();
    await expect(page.getByRole('menu')).toHaveCount(0);
    const label = page.getByText(row).filter({ visible: true }).first().locator('../..');
    const bar = page.getByText('已选项目').locator('..');
    // Taken as a distance from the bar, so the bar's own place on the screen doesn't matter.
    // Polling lets the scrolling end first; the row may then be less than 5 pixels off 202.
    await expect
      .poll(async () => (await box(label)).y - (await box(bar)).y)
      .toBeCloseTo(170 + 32, -1);
    current = section;
  }

  // The pinned card has moved to the front, so the order is 香港大学, 帝国理工, 香港理工, 爱丁堡, and index 3
  // deletes the last.
  await remove(page, 3);
  await expect(cards(page)).toHaveCount(3);
  await cards(page).first().tap();
  await expect(page).toHaveURL(/major\?id=121/);
  await button(page, '对比').first().tap();
  // A comparison started from the programme's page holds that programme alone. Going back twice
  // must bring up the earlier three unchanged.
  await expect(cards(page)).toHaveCount(1);
  await page.goBack();
  await expect(page).toHaveURL(/major\?id=121/);
  await page.goBack();
  await expect(cards(page)).toHaveText([/香港大学/, /帝国理工/, /香港理工/]);

  // Deleted faster than the server answers.
  await service.change('majorcompair/index', { delay: 30_000 });
  // Indexes 0, 1 and 2 work only while the row keeps its three delete buttons. Had it shrunk after
  // each deletion, index 2 would find nothing.
  for (const index of [0, 1, 2]) await remove(page, index);
  await expect(button(page, '开始对比（0）')).toBeVisible();
});

test('two universities are compared, saved as a picture and shared', async ({ page, service }) => {
  test.slow();
  // Has to be set before `goto`, as it runs ahead of the page's own scripts. It puts the seventh
  // argument of the share call on the body, where an assertion can read it.
  await page.addInitScript(() => {
    const shareWX = (...args: unknown[]) => {
      document.body.dataset.shared = String(args[6]);
    };
    Object.assign(globalThis, { nativeModules: { UMShareModule: { shareWX } } });
  });
  await page.goto('/pkuniv?id=1&type=1');
  await button(page, '新增对比学校').tap();
  await expect(button(page, /帝国理工学院.*已加入/)).toBeDisabled();
  await page.getByPlaceholder('请输入学校名称').fill('国王');
  await expect(button(page, /已加入/)).toHaveCount(0);
  await button(page, '伦敦国王学院').tap();

  await expect(button(page, '切换学校')).toHaveCount(2);
  await page.getByRole('tab', { name: 'QS排名趋势' }).tap();
  const chart = page.locator('iframe[srcdoc]').contentFrame().locator('#chart');
  await expect(chart.locator('canvas')).toBeVisible();
  await expect.poll(async () => (await box(chart)).y).toBeLessThan(230);
  // A trial waits until the page has come to rest.
  await page.locator('iframe[srcdoc]').tap({ trial: true });
  // A string, because `echarts` and `chart` are names known inside the frame and not here.
  const firstYear = () =>
    chart.evaluate('echarts.getInstanceByDom(chart).getOption().dataZoom[0].startValue');
  expect(await firstYear()).toBe(4);
  // Held before it lets go: a tap during a fling only stops the fling.
  await drag(page, [80, 350], [320, 350], 200);
  // Moving the finger 240 pixels to the right draws earlier years into view, so the start index
  // falls.
  await expect.poll(firstYear).toBeLessThan(4);

  await button(page, '下载对比报告').tap();
  const download = page.waitForEvent('download');
  await button(page, '保存至相册').tap();
  const saved = readFileSync(await (await download).path(), 'base64');
  // The browser can decode a JPEG and read its pixels, so the file goes from Node into the page as
  // base64.
  const found = await page.evaluate(async (jpeg) => {
    const picture = new Image();
    picture.src = `data:image/jpeg;base64,${jpeg}`;
    await picture.decode();
    const { width, height } = picture;
    const canvas = new OffscreenCanvas(width, height).getContext('2d');
    canvas?.drawImage(picture, 0, 0);
    /** Whether a band of the picture, given in parts of its height, has much of a colour. */
    const has = (from: number, to: number, is: (red: number, blue: number) => boolean) => {
      // The data has four bytes a pixel, red first and blue third: for the pixel at byte 8, red is
      // at 8 and blue at 10. Only red bytes pass the filter, so its length counts pixels, and over
      // 20 are needed.
      const band = canvas?.getImageData(width / 20, height * from, width / 6, height * (to - from));
      return (
        (band?.data.filter((red, at, all) => at % 4 === 0 && is(red, all[at + 2] ?? 0)).length ??
          0) > 20
      );
    };
    return {
      chart: has(0.48, 0.6, (red, blue) => red > 220 && blue < 130),
      code: has(0.94, 0.99, (red, blue) => red < 50 && blue < 50),
    };
  }, saved);
  expect(found).toEqual({ chart: true, code: true });

  await button(page, '分享对比报告').tap();
  await expect(page.locator('body')).toHaveAttribute('data-shared', /univpk.*ids=1-1,5-1&/);
  await expect
    .poll(async () => (await service.requests('api/behavior/user')).map(({ fields }) => fields))
    .toContainEqual(
      expect.objectContaining({ button_id: '331', page: '119', f_related_id: '1,5' }),
    );

  // What was compared before can't be saved while the next pair loads.
  await service.change('univcompair/idnex', { delay: 30_000 });
  await button(page, '切换学校').first().tap();
  await button(page, '清华大学').tap();
  await expect(button(page, '下载对比报告')).toBeDisabled();
});

test('a name is only ever text in the chart', async ({ page, service }) => {
  const chart = { year_list: [2025, 2026], ranks: [3, 4], min: 3, max: 4 };
  // Written raw into a script, the first name would end the script element; the second carries a
  // line separator, which older JavaScript didn't allow in a string. The index serves as id,
  // giving 0 and 1.
  const data = ['</script><img src=x onerror=alert(1)>', '<img>\u2028'].map((univ_cname, id) => ({
    id,
    type: 1,
    univ_cname,
    chart,
  }));
  await service.change('univcompair/idnex', { answer: { code: 0, message: '', data } });
  await page.goto('/pkuniv?id=1');
  const frame = page.locator('iframe[srcdoc]').contentFrame();
  await frame.locator('canvas').hover();
  // Hovering brings up the names with their ranks. The first name is cut to `</scr…`, and both
  // show their brackets as characters.
  await expect(frame.locator('#chart')).toContainText(/<\/scr…：\d<img>\s*：\d/);
  await expect(frame.locator('img')).toHaveCount(0);
});
