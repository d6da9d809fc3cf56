import type { Page } from '@playwright/test';
import { expect, test } from './test';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const chip = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true });
const total = (page: Page) => page.getByLabel('总数');
const confirm = (page: Page) => button(page, /^查看/);

const LISTS = [
  { sample: 'schools', all: 60, title: '地区', chips: ['英国', '美国'], label: '地区（2）' },
  { sample: 'programmes', all: 400, title: '类别', chips: ['金融'], label: '金融' },
  { sample: 'cases', all: 300, title: '本科背景', chips: ['985院校'], label: '985院校' },
];

for (const { sample, all, title, chips, label } of LISTS) {
  test(`${sample}: the button counts, the list follows the confirmed choice`, async ({ page }) => {
    await page.goto(`/demo?sample=${sample}&platform=ios`);
    await expect(total(page)).toHaveText(`共${all}个`);
    const choose = async () => {
      await button(page, title).tap();
      await expect(confirm(page)).toContainText(`${all}个`);
      for (const name of chips) await chip(page, name).tap();
      await expect(confirm(page)).not.toContainText(`${all}个`);
    };

    await choose();
    await page.touchscreen.tap(180, 700);
    await expect(confirm(page)).toHaveCount(0);
    await expect(button(page, title)).toBeVisible();
    await expect(total(page)).toHaveText(`共${all}个`);

    await choose();
    const count = /\d+/.exec(await confirm(page).innerText());
    await confirm(page).tap();
    await expect(total(page)).toHaveText(`共${count}个`);

    await button(page, label).tap();
    await button(page, '重置').tap();
    await expect(confirm(page)).toContainText(`${all}个`);
    await confirm(page).tap();
    await expect(button(page, title)).toBeVisible();
    await expect(total(page)).toHaveText(`共${all}个`);
  });
}

test('a tap on a group leads to it, and the panel opens there again', async ({ page }) => {
  await page.goto('/demo?sample=cases&platform=ios');
  const title = button(page, '本科背景');
  const group = (name: string) => page.getByRole('tab', { name });
  await title.tap();

  // Each group that the highlight comes by.
  const seen = await page.evaluateHandle(() => {
    const names = new Set<string | null>();
    new MutationObserver(() => {
      const tabs = document.querySelectorAll('[role=tab][aria-selected=true]');
      names.add(tabs.item(tabs.length - 1).textContent);
    }).observe(document.body, { attributes: true, subtree: true });
    return names;
  });
  await group('语言成绩').tap();
  await expect(chip(page, '应届生')).toBeInViewport();
  await page.waitForTimeout(500);
  expect(await seen.evaluate((names) => [...names])).toEqual(['院校层次', '语言成绩']);

  await title.tap();
  await expect(group('语言成绩')).toHaveCount(0);
  await title.tap();
  await expect(group('语言成绩')).toHaveAttribute('aria-selected', 'true');
  await expect(chip(page, '应届生')).toBeInViewport();
});

test('without an answer the number stays, and the choice can be confirmed', async ({
  page,
  service,
}) => {
  await service.change('mini/v2/university/indexCount', { status: 500 });
  await page.goto('/demo?sample=schools&platform=ios');
  await expect(total(page)).toHaveText('共60个');
  await button(page, '排名').tap();
  await chip(page, 'TOP50').tap();
  await expect.poll(() => service.requests('mini/v2/university/indexCount')).toHaveLength(1);
  await expect(confirm(page)).toHaveText('查看（60个学校）');
  await confirm(page).tap();
  await expect(button(page, 'QS 1-50')).toBeVisible();
  await expect(total(page)).not.toHaveText('共60个');
});
