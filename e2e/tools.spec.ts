import type { Page } from '@playwright/test';
import { drag } from './finger.ts';
import { EACH_A_NEW_STUDENT } from './students.ts';
import { bottomTab, expect, test } from './test.ts';

test.use(EACH_A_NEW_STUDENT);

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const shown = (page: Page, text: string) => page.getByText(text).filter({ visible: true });
const option = (page: Page, name: string) => page.getByRole('option', { name, exact: true });

async function confirm(page: Page, layersLeft = 0) {
  await button(page, '确定').tap();
  await expect(page.getByRole('dialog')).toHaveCount(layersLeft);
}

test('a new student finds a day, follows a programme and looks after their follows', async ({
  page,
  service,
}) => {
  test.slow();
  const lastAsked = async () => (await service.requests('calendar/show')).at(-1)?.fields;
  await page.goto('/');
  await bottomTab(page, '发现').tap();
  // 申请日历 is only a picture there.
  await page.getByRole('button', { name: '申请日历', exact: true }).tap();
  await expect(page.getByText(/等\d+所学校/).first()).toBeVisible();

  const label = button(page, /^\d+年\d+月$/);
  const thisMonth = await label.innerText();
  await drag(page, [190, 200], [190, 330]);
  await expect(button(page, /^\d+年\d+月\d+日/)).toHaveCount(42);
  await drag(page, [320, 205], [60, 205], 200);
  await expect(label).not.toHaveText(thisMonth);
  await expect.poll(lastAsked).toMatchObject({ day: expect.stringMatching(/-1$/) });

  await label.tap();
  await option(page, '2024').tap();
  await option(page, '3').tap();
  await confirm(page);
  await expect(label).toHaveText('2024年3月');
  await button(page, '筛选(7)').tap();
  await page.getByRole('checkbox', { name: '面试时间' }).tap();
  await confirm(page);
  await expect.poll(lastAsked).toMatchObject({ day: '2024-3-1', type: '1,2,4,5,6,7' });

  await page.getByRole('tab', { name: '公共日历' }).tap();
  await expect(page.getByText('实习招聘')).toBeAttached();
  await button(page, '查看全部').first().tap();
  const sheet = page.getByRole('dialog');
  await sheet.getByRole('button', { name: '帝国理工学院' }).tap();
  await sheet.getByRole('button', { name: '关注专业' }).first().tap();
  await expect(page.getByRole('checkbox', { name: '开放申请' })).toBeDisabled();
  await confirm(page, 1);
  await expect(sheet.getByRole('button', { name: '移除关注' })).toHaveCount(1);
  await button(page, '关闭').tap();
  await page.getByRole('tab', { name: '我的日历' }).tap();
  await expect(button(page, '查看全部')).toHaveCount(0);
  await expect(shown(page, '帝国理工学院')).toHaveCount(1);

  await button(page, '已关注专业').tap();
  await expect(shown(page, '没有更多数据了')).toBeVisible();
  await button(page, '添加专业').tap();
  await page.getByLabel('学校名称').fill('牛津');
  await option(page, '牛津大学').tap();
  await page.getByRole('option').first().tap();
  await confirm(page);
  await button(page, /面试时间/).tap();
  await page.getByRole('checkbox', { name: '面试时间' }).tap();
  await confirm(page);
  await expect(button(page, /截止申请\s*推研时间/)).toBeVisible();
  await button(page, '移除关注').first().tap();
  await confirm(page);
  await expect(button(page, '移除关注')).toHaveCount(1);
  await expect(shown(page, '牛津大学')).toHaveCount(0);
  await button(page, '移除关注').tap();
  await confirm(page);
  await expect(button(page, '移除关注')).toHaveCount(0);
  await page.goBack();
  await expect(page.getByText('当前日期暂无数据')).toBeVisible();
});

test('nine answers become a budget that can be changed, compared and lowered', async ({
  page,
  service,
}) => {
  test.slow();
  const answer = (name: string) => page.getByRole('radio', { name });
  await page.goto('/costcalculator');
  await answer('英国').tap();
  await expect(button(page, '确定')).toBeInViewport();
  await option(page, '牛津').tap();
  await button(page, '确定').tap();
  await expect(button(page, '确定')).toHaveCount(0);
  await expect(answer('2年')).toBeInViewport();
  await expect(button(page, '查看详细费用')).toBeDisabled();
  for (const name of ['商科', '2年', '学生公寓', '餐餐在家做', '公共交通', 'i人', '有时间就旅游']) {
    await answer(name).tap();
  }
  await button(page, '查看详细费用').tap();

  const subtotal = page.getByText(/^￥/);
  await subtotal.evaluate((text) => text.scrollIntoView({ block: 'center' }));
  const [created] = await service.requests('abroadFee/v2/createReport');
  expect(created?.fields.answer).toBe('1:7,2:702,3:6,4:2,5:2,6:1,7:2,8:1,9:3');
  const { x = 0, y = 0, width = 0 } = (await subtotal.boundingBox()) ?? {};
  await page.touchscreen.tap(x + width / 2 + 68, y + 22);
  const card = page.getByText(/万 \(\d+\.\d%\)/);
  await expect(card).toBeVisible();

  for (const [filter, pick] of [
    ['英国·牛津', '伦敦'],
    ['2年', '1年'],
  ] as const) {
    const before = await subtotal.innerText();
    await button(page, filter).tap();
    await option(page, pick).tap();
    await expect(subtotal).not.toHaveText(before);
  }
  await expect(card).toHaveCount(0);
  await expect(page.getByText('英国·伦敦地区院校费用对比')).toBeVisible();
  await expect(button(page, '伦敦国王学院')).toBeVisible();
  await expect(button(page, '剑桥大学')).toHaveCount(0);

  await button(page, '英国·伦敦').tap();
  await option(page, '中国香港').tap();
  await expect(page.getByText('中国香港地区院校费用对比')).toBeVisible();
  await button(page, '展开查看更多').tap();
  await button(page, '香港浸会大学').tap();
  await expect(page).toHaveURL(/univ\?id=23/);
  await page.goBack();
  await button(page, '省钱Tips').tap();
  await expect(page.getByText('中国香港留学省钱攻略')).toBeVisible();
  await page.getByRole('tab', { name: '新加坡' }).tap();
  await expect(page.getByText('2. 合租组屋')).toBeVisible();
});
