/*
 * Checks the admission reports and the pages about colleges. A new student shares, filters,
 * collects and searches reports; a client goes from their own college to the full list, the boards
 * and the sections of one college. Some content sits in embedded frames, which are found by a part
 * of their address, while filters and buttons belong to the page around them.
 */
import type { Page } from '@playwright/test';
import { button } from './locators.ts';
import { CLIENT, newStudent, signedIn } from './students.ts';
import { expect, test } from './test.ts';

/**
 * The exact name matters for ranges: 1-10 would otherwise match a label such as 1-100 too.
 */
const tick = (page: Page, name: string) =>
  page.getByRole('checkbox', { name, exact: true }).first().tap();
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

test.describe('a new student', () => {
  test.use(signedIn(newStudent()));

  test('the share sheet of a report turns into its poster', async ({ page }) => {
    await page.goto('/reportdetail?id=1');
    await button(page, '分享').tap();
    await button(page, '分享海报').tap();
    await expect(button(page, '复制链接')).toBeHidden();
    await expect(page.getByRole('dialog').locator('img[src*="poster"]')).toBeVisible();
    await button(page, '关闭').tap();
    await expect(page.getByRole('dialog')).toHaveCount(0);
  });

  test('filters the reports, and collects one', async ({ page }) => {
    await page.goto('/report');
    await button(page, '专业类别').tap();
    await tick(page, '金融');
    await button(page, /^查看（/).tap();
    await button(page, '地区').tap();
    // The wait begins before the tick, or a quick answer could be missed. The word boundary keeps
    // area 7 apart from 70, and requests without a body count as empty text.
    const counted = page.waitForResponse((answer) =>
      /area_id=7\b/.test(answer.request().postData() ?? ''),
    );
    await tick(page, '英国');
    const { total } = (await (await counted).json()).data;
    await button(page, `查看（${total}个报告）`).tap();
    const rows = button(page, /案例总数/);
    // A list of patterns demands exactly as many rows as the service counted, each about 金融 and
    // ending in 英国.
    await expect(rows).toHaveText(Array(total).fill(/金融录取报告.*英国$/));

    await rows.first().tap();
    await page.frameLocator('[src*=admissionReport]').getByText('查看报告详情').tap();
    await button(page, '报告说明').tap();
    await button(page, '确认').tap();
    await button(page, '收藏').tap();
    await expect(button(page, '已收藏')).toBeVisible();
  });

  test('searches for a university, and finds it in the history', async ({ page }) => {
    await page.goto('/report');
    await button(page, '请搜索你感兴趣的大学').tap();
    await page.getByPlaceholder('请搜索你感兴趣的大学').fill('牛津');
    // The space is optional, because the button's name may be split after the part that was
    // searched for.
    await button(page, /^牛津 ?大学$/).tap();
    await expect(button(page, /案例总数/).last()).toContainText('牛津大学');
    // The box leads to a new search page.
    await button(page, '牛津大学').tap();
    // With the box emptied, the button found next is the entry in the history and no longer the
    // search text.
    await button(page, '清空').tap();
    await expect(button(page, '牛津大学')).toBeVisible();
  });
});

test.describe('a client', () => {
  test.use(signedIn(CLIENT));

  test('goes from their own college to all colleges and the boards', async ({ page }) => {
    await page.goto('/collegelist');
    await expect(page.frameLocator('[src*=college]').getByText('查看院系与留学去向')).toBeVisible();
    await tab(page, '全部高校').tap();
    await button(page, '院校省份').tap();
    await tick(page, '北京');
    await button(page, '查看').tap();
    await button(page, '学校排名').tap();
    await tick(page, '1-10');
    await button(page, '查看').tap();
    // Both filters together leave exactly these two, in this order.
    await expect(button(page, /综合排名第/)).toHaveText([/清华大学/, /北京大学/]);

    await button(page, '清华大学').tap();
    await button(page, /名北京学子/).tap();
    await expect(page.getByText('北京大学战绩榜', { exact: true })).toBeVisible();
    await button(page, '查看全部战绩榜').tap();
    await expect(button(page, /清华大学.*案例总数/)).toBeVisible();
  });

  test('reaches every section of a college by its tab', async ({ page }) => {
    await page.goto('/college?id=1');
    const sections = {
      案例: '相关案例',
      去向: '留学去向',
      资讯: '留学资讯',
      专业: '本科院系',
      视频: '视频讲座',
      简介: '学校简介',
    };
    // The entries come in the order written above, and each heading must be in view through the
    // tap on its tab alone.
    for (const [name, heading] of Object.entries(sections)) {
      await tab(page, name).tap();
      await expect(tab(page, name)).toHaveAttribute('aria-selected', 'true');
      await expect(page.getByRole('heading', { name: heading })).toBeInViewport();
    }
  });
});
