/*
 * Walks through internships, projects and competitions, first as a student and then as a signed
 * client. The two differ at the internships applied for by mail: `chooseByMail` leads the student
 * to a gate and the client to the list. Filters are checked by looking for a card that does not
 * fit them, and tabs by which one is selected while the page scrolls.
 */
import type { Page } from '@playwright/test';
import { button, seeToast } from './locators.ts';
import { CLIENT, STUDENT, signedIn } from './students.ts';
import { expect, test } from './test.ts';

const tab = (page: Page, name: string | RegExp) => page.getByRole('tab', { name });

async function chooseByMail(page: Page) {
  await button(page, '网申投递').tap();
  await page.getByRole('radio', { name: '邮箱投递' }).tap();
}

test.describe('a student', () => {
  // The permissions let the page write to the clipboard and the test read it back.
  test.use({ ...signedIn(STUDENT), permissions: ['clipboard-read', 'clipboard-write'] });

  test('finds an internship, copies how to apply, and meets the gate', async ({ page }) => {
    await page.goto('/intern');
    await page.getByPlaceholder('请搜索你感兴趣的实习').fill('行业研究');
    await button(page, '实习地点').tap();
    await page.getByRole('checkbox', { name: '上海' }).tap();
    await button(page, '查看').tap();
    const cards = button(page, /适用专业：/);
    // A card must be there before the next check, because an empty list has no unfitting card
    // either.
    await expect(cards.first()).toBeVisible();
    await expect(cards.filter({ hasNotText: /行业研究.*上海/ })).toHaveCount(0);

    await cards.first().tap();
    await button(page, '查看投递方式').tap();
    // The tap is already under way when `seeToast` receives it as a promise, so the toast can be
    // watched for while the tap runs.
    await seeToast(page, '复制成功', button(page, '复制').tap());
    expect(await page.evaluate(() => navigator.clipboard.readText())).toMatch(/\/post\/1$/);

    await button(page, '返回').tap();
    await chooseByMail(page);
    await expect(cards).toHaveCount(0);
    await button(page, '了解Orvane服务项目').tap();
    await expect(page.getByAltText('研究生留学申请服务')).toBeVisible();
  });

  test('puts out a red dot for good, and goes from a project to the lead form', async ({
    page,
    service,
  }) => {
    await page.goto('/enhance');
    const dots = page.getByLabel('有更新');
    await expect(dots).toHaveCount(3);
    await tab(page, '数据科学').tap();
    await expect(page.getByRole('link', { name: /电商用户流失/ })).toBeVisible();
    await page.reload();
    // Opening 数据科学 has put out one of three dots. The reload shows that this was stored and not
    // just kept in memory.
    await expect(dots).toHaveCount(2);

    await page.getByRole('link', { name: /量化选股/ }).tap();
    await button(page, '展开').tap();
    await tab(page, '录取捷报').tap();
    await expect(page.getByRole('heading', { name: '录取捷报' })).toBeInViewport();
    await expect(tab(page, '录取捷报')).toHaveAttribute('aria-selected', 'true');
    await page.getByRole('link', { name: /研究方向/ }).tap();
    // Two quick presses must open one form and be counted once.
    await button(page, '咨询').first().dblclick();
    await expect(page.locator('iframe[src*="code=959900"]')).toHaveCount(1);
    await expect.poll(() => service.requests('bt/askcount')).toHaveLength(1);
  });
});

test.describe('a signed client', () => {
  test.use(signedIn(CLIENT));

  test('reads the referrals', async ({ page }) => {
    await page.goto('/intern');
    // The same choice that gives the student no cards gives the client some.
    await chooseByMail(page);
    await expect(button(page, /发布$/).first()).toBeVisible();
  });

  test('narrows the competitions, and the tabs of one lead and follow', async ({ page }) => {
    await page.goto('/race');
    await button(page, '竞赛分类').tap();
    await button(page, '工程技术').tap();
    await page.getByRole('radio', { name: '程序设计' }).tap();
    await button(page, '报名状态').tap();
    await page.getByRole('radio', { name: '正在报名' }).tap();
    const cards = button(page, /立即查看/);
    await expect(cards.first()).toBeVisible();
    await expect(cards.filter({ hasNotText: /正在报名.*程序设计/ })).toHaveCount(0);

    await cards.first().tap();
    await tab(page, '竞赛资料').tap();
    await expect(page.getByRole('link')).toBeInViewport();
    await expect(tab(page, '竞赛资料')).toHaveAttribute('aria-selected', 'true');
    await page.mouse.move(180, 400);
    // Scrolls up 60 pixels at a time and looks at the tab after each step. One long turn could
    // pass the section without its tab being seen as selected.
    await expect(async () => {
      await page.mouse.wheel(0, -60);
      await expect(tab(page, '参赛时间')).toHaveAttribute('aria-selected', 'true', {
        timeout: 200,
      });
    }).toPass({ intervals: [100] });
  });
});
