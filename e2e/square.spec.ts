import type { Locator, Page } from '@playwright/test';
import { CASES } from '../service/data/cases.ts';
import { drag } from './finger.ts';
import { button } from './locators.ts';
import { newStudent, STUDENT, signedIn } from './students.ts';
import { bottomTab, expect, test } from './test.ts';

const REFUSED = { answer: { code: 1, message: '服务繁忙', data: null }, times: 1 };

const tab = (page: Page, name: string) => page.getByRole('tab', { name });
const cards = (page: Page) => page.getByRole('tabpanel').getByRole('button', { name: /offer/ });
const topOf = async (view: Locator) => Math.round((await view.boundingBox())?.y ?? Number.NaN);
/** Right under the title bar. */
const expectPinned = (page: Page) =>
  expect
    .poll(async () => (await topOf(tab(page, '智能推荐'))) - (await topOf(button(page, '搜一搜'))))
    .toBe(45);

test.describe('the student', () => {
  test.use({ stored: { ...signedIn(STUDENT).stored, guideType: 'case' } });

  test('reads the three lists of the OFFER tab', async ({ page, service }) => {
    await page.goto('/');
    await expect(page.getByText(/新增offer/)).toBeVisible();
    await bottomTab(page, 'OFFER').tap();
    await expect(page.getByText(/新增offer/)).toBeHidden();
    const news = button(page, /^恭喜/).first();
    await expect(news).not.toHaveText((await news.textContent()) ?? '');
    await expect(cards(page).first()).toBeInViewport();

    await page.mouse.move(187, 600);
    await page.mouse.wheel(0, 4000);
    const pages = async () =>
      (await service.requests('v2/case_square/case_list')).map(({ fields }) => fields.page);
    await expect.poll(pages).toContain('2');
    await expectPinned(page);

    await page.getByRole('radio', { name: '背景相似' }).tap();
    await expect(cards(page).first()).toBeInViewport({ ratio: 1 });
    await expect(cards(page).filter({ hasText: '深圳大学/' })).toHaveCount(0);

    await drag(page, [330, 500], [40, 500], 200);
    await expect(cards(page)).toHaveText(Array(10).fill(/南京大学\//));
    await tab(page, '选校清单').tap();
    await expect(button(page, '更改我的选校')).toBeInViewport({ ratio: 1 });
    await cards(page).first().tap();
    await expect(page).toHaveURL(/newcase\?id=/);

    await button(page, '返回').tap();
    await expectPinned(page);
    await expect(button(page, '更改我的选校')).toBeInViewport({ ratio: 1 });
    // From another tab, too: the page is covered when it hears of the press.
    await bottomTab(page, '发现').tap();
    await bottomTab(page, 'OFFER').tap();
    await expect(page.getByText('录取捷报')).toBeInViewport();
    await expect(tab(page, '智能推荐')).toHaveAttribute('aria-selected', 'true');
    await expect(cards(page).first()).toBeInViewport();
  });

  test('is shown the cases of their university, once', async ({ page }) => {
    await page.goto('/square?tab=sameschool_case');
    await expect(button(page, '我知道了')).toBeVisible();
    await expectPinned(page);
    await button(page, '我知道了').tap();
    const hole = button(page, '查看详情');
    await expect(async () => {
      expect(await hole.boundingBox()).toEqual(await cards(page).first().boundingBox());
    }).toPass();
    await hole.tap();
    await expect(page).toHaveURL(/newcase\?id=/);

    await page.goto('/square?tab=sameschool_case');
    await expect(tab(page, '南京大学')).toHaveAttribute('aria-selected', 'true');
    await expectPinned(page);
    await tab(page, '选校清单').tap();
    await expect(button(page, '更改我的选校')).toBeInViewport({ ratio: 1 });
    await expect(button(page, '我知道了')).toBeHidden();
  });

  test('filters a collection that a case belongs to', async ({ page }) => {
    const { id } = CASES.find(({ tags }) => tags.some(({ name }) => name === '港三新二')) ?? {};
    await page.goto(`/case?id=${id}`);
    await button(page, /^#?\s?港三新二/)
      .first()
      .tap();
    await button(page, '地区').tap();
    const counted = page.waitForResponse((answer) =>
      /area_id=10\b/.test(answer.request().postData() ?? ''),
    );
    await page.getByRole('checkbox', { name: '新加坡' }).tap();
    const { total } = (await (await counted).json()).data.news;
    await button(page, `查看（${total}个案例）`).tap();
    await expect(button(page, /\d{4}-\d\d-\d\d/)).toHaveCount(total);
    await expect(button(page, '新加坡')).toBeInViewport();
  });

  test('gets whatever was refused of a picked collection by 刷新', async ({ page, service }) => {
    await service.change('case_collect/show', REFUSED);
    await service.change('case_collect/caselist', { ...REFUSED, times: 2 });
    await page.goto('/caselist?id=1');
    await button(page, '刷新').tap();
    await expect(page.getByText('52 个案例')).toBeVisible();
    await button(page, '刷新').tap();
    await expect(button(page, /QS世界排名/).first()).toBeVisible();
    const asked = await service.requests('case_collect/caselist');
    expect(asked.slice(0, 3).map(({ fields }) => fields.page)).toEqual(['1', '1', '1']);
  });
});

test.describe('a student without a school list', () => {
  const info = newStudent();
  test.use(signedIn(info));

  test('follows a recommended school, and gives it up when asked again', async ({
    page,
    service,
  }) => {
    const board = { data: { major_name: '金融学' } };
    await service.change('v2/case_square/getmydashboard', {
      answer: { code: 0, message: '', data: board },
    });
    await page.goto('/square?tab=follow');
    await expectPinned(page);
    await button(page, '+ 选校清单').first().tap();
    await button(page, '已加入').tap();
    await button(page, '继续关注').tap();
    await button(page, '已加入').tap();
    await button(page, '狠心移出').tap();
    await expect(button(page, '已加入')).toBeHidden();
    const asked = await service.requests('focus/frontend/Index/follow');
    expect(asked.map(({ fields }) => fields.status)).toEqual(['1', '0']);
  });
});
