/*
 * Follows a student from the list of consultants through filters and search to one consultant's
 * page and contact, and from an article to a booked talk. The first test is one long path in which
 * the small header, the filters and the scroll position carry over from step to step, so its order
 * matters.
 */
import type { Page } from '@playwright/test';
import { drag } from './finger.ts';
import { button } from './locators.ts';
import { STUDENT, signedIn } from './students.ts';
import { expect, test } from './test.ts';

test.use(signedIn(STUDENT));

/**
 * One turn of the wheel reaches only the end of what has loaded so far. The block repeats, with
 * half a second for each look, until the text is in view.
 */
const scrollUntil = (page: Page, text: string) =>
  expect(async () => {
    await page.mouse.move(180, 500);
    await page.mouse.wheel(0, 3_000);
    await expect(page.getByText(text).last()).toBeInViewport({ timeout: 500 });
  }).toPass();

test('a student finds a consultant, reads about them and asks for their contact', async ({
  page,
  service,
}) => {
  await page.goto('/adviserlist');
  await expect(button(page, '咨询许知夏')).toBeVisible();
  await scrollUntil(page, '没有更多了');

  await button(page, '顾问类型').tap();
  await page.getByRole('radio', { name: '咨询顾问导师' }).tap();
  await button(page, '顾问级别').tap();
  await page.getByRole('radio', { name: '首席' }).tap();
  await expect(page.getByText('学员背景诊断')).toBeInViewport();
  const search = page.getByPlaceholder('请输入想要搜索的顾问姓名');
  await search.fill('无此人');
  await expect(page.getByText('暂无相关数据')).toBeVisible();
  await search.fill('许');
  // The lookahead leaves out 咨询顾问导师, the type chosen above, and still counts 咨询许知夏.
  await expect(button(page, /^咨询(?!顾问)/)).toHaveCount(1);
  // The header has stayed small, with the field in its bar.
  await expect.poll(async () => (await search.boundingBox())?.y).toBeLessThan(20);
  const asked = await service.requests('front/bannerBoothAdviserList');
  // Every change of a filter or the field may ask anew, so only the last request has to carry all
  // three choices.
  expect(asked.at(-1)?.fields).toMatchObject({ adviser_type: '2', level: '1', keyword: '许' });

  await button(page, /^观点文章/).tap();
  await expect(page).toHaveURL(/article\?/);
  await button(page, '返回').tap();
  await expect(page.getByText('学员背景诊断')).toBeVisible();
  expect((await search.boundingBox())?.y).toBeLessThan(20);

  await page.getByText('许知夏').tap();
  await expect(page.getByText('正在加载中')).toBeAttached();
  await drag(page, [340, 600], [40, 600], 200);
  await expect(page.getByText('置顶')).toBeInViewport();
  // The page pins its tabs by itself. A tap before that, or before the swipe has come to rest, may be lost.
  await expect(button(page, '相册')).not.toBeInViewport();
  await page.getByText('置顶').tap({ trial: true });
  await page.getByRole('tab', { name: '学员评价' }).tap();
  await expect(button(page, '查看图片').first()).toBeInViewport();
  await scrollUntil(page, '没有更多数据了');
  // Two requests bring the whole list; a third would mean that the end was asked for again.
  expect(await service.requests('adviserevaluates')).toHaveLength(2);

  await button(page, '获得6个荣誉').tap();
  // Set up ahead of the tap, since the new tab may open at once.
  const tab = page.waitForEvent('popup');
  await button(page, '立即咨询').tap();
  await expect((await tab).getByText('请在微信中添加顾问')).toBeVisible();
});

test('a link in an article books a talk, and back leads to the article', async ({ page }) => {
  await page.goto('/article?id=1&adviser_id=1');
  const link = page.frameLocator('iframe').first().getByText('预约咨询');
  await link.tap();
  await expect(page.getByLabel('手机号码')).toHaveValue('13800000001');
  await button(page, '本科在读').tap();
  await page.getByRole('dialog').getByText('硕士在读').tap();
  // The options have to be gone first, so that the text found next is the form's own choice.
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(button(page, '硕士在读')).toBeVisible();
  await button(page, '提交').tap();
  await expect(page.getByText('顾问老师将尽快联系您')).toBeVisible();
  // A single step back must reach the article, with neither the form nor its thanks in between.
  await button(page, '返回').tap();
  await expect(button(page, /^添加微信立即咨询/)).toBeVisible();
});
