import type { Page } from '@playwright/test';
import { button } from './locators.ts';
import { CLIENT, signedIn } from './students.ts';
import { expect, test } from './test';

const SHORT = '学校位于城市中心，交通方便，共有四个学院。';
const LONG = SHORT.repeat(12);

test.use(signedIn(CLIENT));

async function openCollege(page: Page, introduction: string) {
  await page.route('**/app/baseInfo', async (route) => {
    const response = await route.fetch();
    const json = await response.json();
    json.data.base.college_desc = introduction;
    await route.fulfill({ response, json });
  });
  await page.goto('/college?id=1&platform=ios');
  const text = page.getByText(introduction, { exact: true }).first();
  await expect(text).toBeVisible();
  return text;
}

test('only a text that is cut can be expanded', async ({ page }) => {
  const text = await openCollege(page, LONG);
  const height = async () => (await text.boundingBox())?.height ?? 0;
  await expect(button(page, '展开')).toBeVisible();
  const collapsed = await height();
  await button(page, '展开').tap();
  await expect(button(page, '收起')).toBeVisible();
  expect(await height()).toBeGreaterThan(collapsed);

  await (await openCollege(page, SHORT)).tap();
  await expect(button(page, /^(展开|收起)$/)).toHaveCount(0);
});

test('a cut text can still be expanded after another screen has covered it', async ({ page }) => {
  await openCollege(page, LONG);
  const toggle = page.getByText('展开', { exact: true });
  await expect(toggle).toBeVisible();
  await button(page, '查看更多相关案例').tap();
  await expect(toggle).toBeHidden();
  await page.goBack();
  await toggle.tap();
  await expect(button(page, '收起')).toBeVisible();
});

test('a phone of 288 points shows short names whole and figures on one line', async ({ page }) => {
  await page.setViewportSize({ width: 288, height: 640 });
  await page.goto('/me');
  for (const name of ['选校方案', '选校规划']) {
    const missing = await page.getByText(name, { exact: true }).evaluate((box) => {
      const words = document.createRange();
      words.selectNodeContents(box);
      return words.getBoundingClientRect().width - box.getBoundingClientRect().width;
    });
    expect(missing).toBeLessThan(0.1);
  }
  await page.goto('/vip');
  const figure = page.getByText(/^贡献值 [\d,]+$/).last();
  expect((await figure.boundingBox())?.height).toBeLessThan(25);
});
