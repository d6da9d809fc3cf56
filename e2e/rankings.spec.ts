/*
 * Checks the rankings in two roles. A client filters the library, narrows one edition down to a
 * single university, reads why a board is empty and lands on a given row. A new student gives
 * their background to learn which programmes take them, and the test makes sure that the answers
 * are kept. Years come from the service's own data, and several counts are read from the page, so
 * the checks follow the data.
 */
import type { Page } from '@playwright/test';
import { RANK_YEARS } from '../service/data/ranks.ts';
import { drag } from './finger.ts';
import { CLIENT, newStudent, signedIn } from './students.ts';
import { expect, test } from './test.ts';

/**
 * Fixes the role first and returns a locator function for it. The exact flag matters for strings
 * only; a regular expression decides for itself how much it matches.
 */
const named =
  (role: 'button' | 'tab' | 'radio' | 'checkbox') => (page: Page, name: string | RegExp) =>
    page.getByRole(role, { name, exact: true });
const button = named('button');
const tab = named('tab');
const radio = named('radio');
const checkbox = named('checkbox');

test.describe('a client', () => {
  test.use(signedIn(CLIENT));
  // Relies on the order of the years: the first entry is used as the newest, the second as the one
  // before.
  const [NEWEST, LAST_YEAR] = RANK_YEARS;

  test('filters the library, and narrows an edition', async ({ page, service }) => {
    await page.goto('/rank');
    await expect(button(page, new RegExp(`^${NEWEST}QS世界大学排名`))).toBeVisible();
    // The wheel scrolls what lies under the mouse, so the pointer has to be over the page first.
    await page.mouse.move(187, 100);
    await page.mouse.wheel(0, 400);
    await expect(button(page, '分享')).toBeVisible();
    await drag(page, [340, 500], [40, 500], 200);
    await expect(tab(page, '专业排名')).toHaveAttribute('aria-selected', 'true');
    await page.mouse.move(187, 500);
    // A single turn of the wheel may come before the list has grown, so scrolling and looking are
    // repeated together until page 2 of category 1209 has been asked for.
    await expect(async () => {
      await page.mouse.wheel(0, 2000);
      const requests = await service.requests('rank/v3/rankliblist');
      expect(requests.map(({ fields }) => `${fields.cate_id} ${fields.page}`)).toContain('1209 2');
    }).toPass();

    await button(page, '排名年份').tap();
    await radio(page, String(LAST_YEAR)).tap();
    await button(page, '排名品牌').tap();
    await expect(page.getByRole('radio')).toHaveText(['QS', 'U.S.News']);
    await radio(page, 'QS').tap();
    await button(page, new RegExp(`^${LAST_YEAR}QS世界大学金融专业`)).tap();

    await button(page, String(LAST_YEAR)).last().tap();
    await page.getByRole('option', { name: `${NEWEST}年` }).tap();
    await button(page, '确定').tap();
    await expect(button(page, String(NEWEST))).toBeVisible();
    await tab(page, '会计').tap();
    await expect(page.getByText(`${NEWEST}QS世界大学会计专业排名`).last()).toBeVisible();
    await button(page, '全部地区').tap();
    await radio(page, '新加坡').tap();
    // Each row has one such button, so their number is the number of rows.
    await expect(button(page, '历年排名')).toHaveCount(3);

    const box = page.getByPlaceholder('请输入想要搜索的目标院校');
    await box.fill('南洋x');
    await expect(page.getByText('暂无相关数据')).toBeVisible();
    // Nothing matches 南洋x. Backspace removes just the x, as the box still has the focus, and 南洋
    // leaves one row.
    await page.keyboard.press('Backspace');
    await expect(button(page, '历年排名')).toHaveCount(1);
    await button(page, '历年排名').tap();
    await expect(page.getByText('南洋理工大学QS会计历年排名')).toBeVisible();
  });

  test('can read why a British board is empty', async ({ page }) => {
    await page.goto('/ukaccepted?relate_id=99999');
    await expect(page.getByText('暂无相关数据')).toBeVisible();
    // A trial fails if the empty view's picture lies over the words.
    await page.getByText('当季暂无专业符合该榜单的上榜条件').tap({ trial: true });
  });

  test('comes from a rank badge to its row', async ({ page }) => {
    await page.goto('/rankdetail?id=1&index=10&indexType=1');
    // The test does not scroll, so the page itself must bring the whole row into view.
    await expect(button(page, /华威大学/)).toBeInViewport({ ratio: 1 });
  });
});

test.describe('a new student', () => {
  test.use(signedIn(newStudent()));

  test('asks which programmes take them, and is not asked again', async ({ page }) => {
    await page.goto('/');
    await button(page, /英国LIST/).tap();
    await button(page, '请选择目标方向').tap();
    for (const name of ['金融', '会计', '管理', '经济']) await checkbox(page, name).tap();
    await button(page, '确定').tap();
    await page.getByPlaceholder('请输入本科学校').fill('青岛');
    await page.getByRole('option', { name: '青岛大学', exact: true }).tap();
    await page.getByRole('link', { name: '【更新信息】' }).tap();
    await expect(page.getByText('请输入GPA分数', { exact: true })).toBeVisible();
    await page.getByPlaceholder('请输入GPA分数').fill('82');
    await button(page, '立即查询').tap();

    const rows = button(page, /查看详情/);
    await expect(rows.first()).toContainText('均分需达到');
    await tab(page, '不接受申请').tap();
    await expect(rows.first()).toContainText('不接受青岛大学');
    await tab(page, 'GPA不足').tap();
    // With 82 entered, a programme that requires 85 would show a gap of 3.00.
    await expect(rows.first()).toContainText(/差 \d+\.00 分/);

    await button(page, '所属学校').tap();
    const school = checkbox(page, /共\d+个专业/).first();
    // Takes the number out of the label, so 共4个专业 gives 4. The same number must then appear on the
    // confirm button and as the count of rows.
    const count = Number(/共(\d+)/.exec(await school.innerText())?.[1]);
    await school.tap();
    await button(page, `查看（${count}个专业）`).tap();
    await expect(rows).toHaveCount(count);

    await button(page, '修改信息').tap();
    await expect(page.getByRole('textbox', { name: '本科学校' })).toHaveValue('青岛大学');
    // The choices made above come back in the order in which they were ticked.
    await expect(button(page, '金融，会计，管理，经济')).toBeVisible();
    await page.goto('/');
    await button(page, /英国LIST/).tap();
    // The result tabs appear without the form in between, which shows that the answers were kept.
    await expect(tab(page, '满足要求')).toBeVisible();
  });
});
