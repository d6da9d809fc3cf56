import type { Page } from '@playwright/test';
import { confirm, countOnButton, watchTotals } from './filteredLists.ts';
import { drag } from './finger';
import { button, chip } from './locators.ts';
import { CLIENT, logIn, STUDENT, signedIn } from './students.ts';
import { bottomTab, expect, test } from './test';

test.use(signedIn(CLIENT));

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

async function wheel(page: Page, points: number) {
  await page.mouse.move(150, 450);
  await page.mouse.wheel(0, points);
}

test('a student filters the schools, reads on in the programmes, and finds both as they were left', async ({
  page,
  service,
}) => {
  const schools = watchTotals(page, 'mini/v2/university/index2');
  await page.goto('/');
  await bottomTab(page, '院校').tap();
  await expect(button(page, /最新发布/)).toBeVisible();
  await expect(button(page, /^牛津大学/)).toBeVisible();
  await wheel(page, 900);
  await expect(button(page, /最新发布/)).not.toBeInViewport();
  await expect(button(page, '地区/排名')).toBeInViewport();

  await button(page, '地区/排名').tap();
  await chip(page, '英国').tap();
  await expect(confirm(page)).not.toContainText('60个');
  const count = await countOnButton(page);
  await confirm(page).tap();
  await expect.poll(schools).toEqual([60, count]);
  await expect(button(page, /^帝国理工学院/)).toBeInViewport();

  // Without a fling, which a busy browser carries past the next page.
  await drag(page, [330, 420], [40, 420], 200);
  await expect(tab(page, '专业')).toHaveAttribute('aria-selected', 'true');
  await expect(async () => {
    await wheel(page, 1500);
    expect(await service.requests('v3/collegeapp/majors2')).toHaveLength(2);
  }).toPass({ intervals: [200] });
  const rows = button(page, /时长/);
  const row = button(page, /时长/)
    .filter({ hasText: await rows.last().getByText(/硕士/).first().innerText() })
    .last();
  await row.scrollIntoViewIfNeeded();
  await row.tap({ trial: true });
  const place = await row.boundingBox();
  await row.tap();
  await expect(page).toHaveURL(/major\?id=\d+/);

  await page.goBack();
  await expect.poll(() => row.boundingBox()).toEqual(place);
  await tab(page, '学校').tap();
  await expect(button(page, '英国')).toBeInViewport();
  expect(schools()).toHaveLength(2);
});

test('a suggestion leads to one school, and another search on to the whole list of a section', async ({
  page,
  service,
}) => {
  const box = page.getByRole('textbox', { name: '搜索词' });
  await page.goto('/apply');
  await button(page, '搜一搜').tap();
  await expect(page.getByText('热搜主榜')).toBeVisible();
  await box.fill('曼');
  await button(page, /^曼彻斯特大学 ?院校/).tap();
  await expect(button(page, '学校简介')).toBeVisible();

  await box.fill('大学');
  await box.press('Enter');
  await expect(page.getByRole('heading', { name: '学校 - 大学' })).toBeVisible();
  await expect(page.getByRole('tab')).toHaveText(['学校', '专业', '案例', '资讯']);
  await expect(button(page, /^查看全部/)).toHaveCount(4);
  await tab(page, '专业').tap();
  await expect(page.getByRole('heading', { name: '专业 - 大学' })).not.toBeInViewport();
  await expect(button(page, '类别')).toBeInViewport();

  await button(page, '类别').tap();
  await chip(page, '不限').first().tap();
  const cases = await service.requests('mini/v2/case/index');
  await confirm(page).tap();
  await expect(button(page, /项目时长/).filter({ hasNotText: '商科' })).toHaveCount(0);
  expect(await service.requests('mini/v2/case/index')).toHaveLength(cases.length);

  await button(page, /^查看全部 ?大学 ?相关专业/).tap();
  await expect(page.getByText('以上内容已浏览')).toBeInViewport();
  await expect(button(page, /^商科/)).toBeVisible();
  const [section, list] = (await service.requests('v3/collegeapp/majors')).slice(-2);
  expect(list?.fields.major_first_cate).toBeTruthy();
  expect(list?.fields.major_first_cate).toBe(section?.fields.major_first_cate);

  await button(page, '返回').tap();
  await expect(tab(page, '资讯')).toBeVisible();
  await button(page, '返回').tap();
  await expect(page).toHaveURL(/searchv2/);
  await button(page, '清空').tap();
  await expect(button(page, '大学')).toBeVisible();
  await expect(button(page, '曼彻斯特大学')).toBeVisible();
});

test.describe('a guest', () => {
  test.use({ stored: { isAgreeAgreement: true } });

  test('who logs in on 我的 has the programmes in an order of their own', async ({
    page,
    service,
  }) => {
    const loads = () => service.requests('v3/collegeapp/majors2');
    await page.goto('/apply?tab=1');
    await expect(button(page, /时长/).first()).toBeVisible();
    await bottomTab(page, '我的').tap();
    await logIn(page, STUDENT.mobile);
    await bottomTab(page, '院校').tap();
    await expect.poll(loads).toHaveLength(2);
  });
});
