/*
 * A signed-in client goes from a college to its cases, searches with tabs and filters, and sends
 * feedback. The first two tests check that a choice on one screen reaches the next, through the
 * address or the rows that remain. The third changes the service's answers between attempts and
 * finally counts the requests.
 */
import type { Page } from '@playwright/test';
import { button, seeToast } from './locators.ts';
import { CLIENT, signedIn } from './students.ts';
import { expect, test } from './test.ts';

test.use(signedIn(CLIENT));

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

test('a college page leads to its cases', async ({ page }) => {
  await page.goto('/college?id=1');
  await button(page, '查看更多相关案例').tap();
  await button(page, '清华大学 本科').tap();
  await button(page, /^案例 -/).tap();
  // The list must have taken over the college's id 1 and the kind of school chosen before.
  await expect(page).toHaveURL(/searchlist\?.*type=3.*univ_id=1&coll_type=2/);
  await expect(button(page, /均分/).first()).toBeVisible();
});

test('a search, its tabs, a list with a filter, and a row', async ({ page }) => {
  await page.goto('/search');
  await page.getByRole('textbox').fill('大学');
  await button(page, '搜索').tap();
  await tab(page, '案例').tap();
  // Choosing the tab has moved the page on to its section, past the programmes.
  await expect(button(page, /^专业 -/)).not.toBeInViewport();
  // The wheel acts on what lies under the mouse, so it has to be over the results.
  await page.mouse.move(180, 400);
  await expect(async () => {
    await page.mouse.wheel(0, 200);
    await expect(tab(page, '录取报告')).toHaveAttribute('aria-selected', 'true', { timeout: 300 });
  }).toPass();

  await tab(page, '学校').tap();
  await button(page, /^查看全部.*学校$/).tap();
  await button(page, '地区').tap();
  await page.getByRole('radio', { name: '英国' }).tap();
  await button(page, '区域').tap();
  await page.getByRole('checkbox', { name: '牛津' }).tap();
  await button(page, '查看').tap();
  // A list of one pattern asks for exactly one row, so a filter that lets other schools through
  // fails.
  await expect(button(page, /QS \d/)).toHaveText([/^牛津大学/]);
  await button(page, /^牛津大学/).tap();
  await expect(page).toHaveURL(/univ\?id=/);
});

test('feedback needs a text for 其他, outlasts a refusal and is sent once', async ({
  page,
  service,
}) => {
  const PATH = 'search/feedback';
  await page.goto('/pkuniv?id=1&type=1');
  await page.getByText('反馈', { exact: true }).tap();
  await page.getByRole('radio', { name: '一般' }).tap();
  await page.getByRole('checkbox', { name: '6、其他' }).tap();
  await button(page, '提交').tap();
  const box = page.getByPlaceholder('请输入其他原因（必填）');
  // Sending without a text turns the field red instead.
  await expect(box).toHaveCSS('color', 'rgb(240, 68, 56)');

  await box.fill('想比较学费');
  await service.change(PATH, { answer: { code: 1, message: '', data: null } });
  await seeToast(page, '提交失败', button(page, '提交').tap());

  // Replaces the refusal as well. The delay keeps the first click's request open while the second
  // click comes.
  await service.change(PATH, { delay: 1000 });
  await seeToast(page, '提交成功', button(page, '提交').dblclick());
  await expect(page).toHaveURL(/pkuniv/);
  // The refused request and the successful one. Neither the attempt without a text nor the second
  // click has sent any.
  expect(await service.requests(PATH)).toHaveLength(2);
});
