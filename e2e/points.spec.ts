/*
 * Takes a student through three journeys: reading a book, spending points on a document and goods,
 * and repeating an order whose answer was lost. The steps of a test build on each other, as
 * reading progress and points carry over from one to the next, so they can't be reordered. In the
 * second test the balance goes from 120 to 90 to 30, and each of these is checked where it is
 * shown.
 */
import type { Page } from '@playwright/test';
import { drag } from './finger.ts';
import { seeToast, webPage } from './locators.ts';
import { EACH_A_NEW_STUDENT } from './students.ts';
import { bottomTab, expect, test } from './test.ts';

test.use(EACH_A_NEW_STUDENT);

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
/**
 * A plain string also matches part of a button's name, so 查看 would find 查看兑换记录 as well. This
 * helper is for such short names.
 */
const exactly = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test('a book is found, read to page 11 and found there again on the shelf', async ({
  page,
  service,
}) => {
  await page.goto('/');
  await bottomTab(page, '发现').tap();
  // 留学资料 is only a picture there.
  await page.getByRole('button', { name: '留学资料', exact: true }).tap();
  await button(page, '资料类别').tap();
  await page.getByRole('radio', { name: '文书写作' }).tap();
  // The chosen category hides this book, which proves that the filter works. The search below
  // finds the book nonetheless.
  await expect(button(page, '英国硕士申请全攻略')).toHaveCount(0);
  await button(page, '搜索你感兴趣的资料').tap();
  await page.getByPlaceholder('请搜索你感兴趣的资料名').fill('英国硕士');
  await expect(button(page, '人查看')).toHaveCount(1);
  await button(page, '英国硕士申请全攻略').tap();
  await expect(page.getByText('第四章 录取之后')).toBeVisible();
  await button(page, '开始阅读').tap();

  // A trial tap only waits until page 1 is there and could be tapped; the drag needs the reader in
  // place.
  await button(page, '第1页').tap({ trial: true });
  // Let go at a standstill: after a fling the browser takes the next tap for a wish to stop it.
  await drag(page, [320, 400], [60, 400], 200);
  await expect(button(page, '上一页')).toBeEnabled();
  await exactly(page, '目录').tap();
  await button(page, '冲刺、主申与保底').tap();
  await button(page, '下一页').tap();
  // Looks at the latest report of the reading position only. Until there is one the result is
  // undefined, and the poll goes on.
  const recorded = async () =>
    (await service.requests('handbookebook/updatereading')).at(-1)?.fields.reading_page;
  await expect.poll(recorded).toBe('11');

  await button(page, '返回').tap();
  await button(page, '我的在读').tap();
  // Both shares fit a book of 24 pages: 11 of 24 is 45.8, shown as 46%, and 12 of 24 is 50%.
  await button(page, '已读46%').tap();
  await button(page, '下一页').tap();
  await expect.poll(recorded).toBe('12');
  await button(page, '返回').tap();
  await expect(button(page, '已读50%')).toBeVisible();
});

test('points buy a document and goods, and a reward is claimed', async ({ page }) => {
  test.slow();
  await page.goto('/');
  await bottomTab(page, '我的').tap();
  await page.getByText('积分商城').tap();
  await expect(webPage(page).getByText('我的积分')).toContainText('120');
  await webPage(page).getByText('文档库').tap();

  // Ticks that are not applied are dropped.
  await button(page, '文档分类').tap();
  await page.getByRole('checkbox', { name: '签证与行前准备' }).tap();
  await expect(page.getByRole('checkbox', { checked: true })).toHaveText(['签证与行前准备']);
  // One tap closes the panel and the next opens it again. After 查看 the button must still carry its
  // general title, not the name of the category that was ticked.
  await button(page, '文档分类').tap();
  await button(page, '文档分类').tap();
  await exactly(page, '查看').tap();
  await expect(button(page, '文档分类')).toBeVisible();

  await button(page, '商科硕士申请时间规划表').tap();
  await exactly(page, '立即兑换').tap();
  await button(page, '确认兑换').tap();
  await button(page, '查看兑换记录').tap();
  await button(page, /商科硕士申请时间规划表.* 兑换/).tap();
  const ink = () =>
    webPage(page)
      .locator('canvas')
      .first()
      .evaluate((canvas: HTMLCanvasElement) => {
        // Below the rule under the title there is nothing but Chinese text.
        const pixels = canvas
          .getContext('2d')
          ?.getImageData(0, canvas.height / 6, canvas.width, canvas.height / 4);
        // Four bytes make a pixel, and the first of them is red. Values from 1 to 127 count as
        // dark; 0 is left out because an untouched canvas is transparent black and would pass for
        // solid ink.
        return pixels?.data.filter((value, at) => at % 4 === 0 && value > 0 && value < 128).length;
      });
  // The document is drawn some time after the page opens. If its Chinese characters failed to
  // appear, the strip would stay almost empty and never reach 500.
  await expect.poll(ink, { timeout: 20_000 }).toBeGreaterThan(500);

  await page.goto('/me');
  await page.getByText('积分商城').tap();
  // The document took 30 of the 120 points; the goods and the reward below bring the remaining 90
  // down to 30.
  await expect(webPage(page).getByText('我的积分')).toContainText('90');
  await webPage(page).getByText('兑换', { exact: true }).first().tap();
  await button(page, '请填写收货地址').tap();
  await page.getByLabel('填写收货人姓名').fill('王小明');
  await page.getByLabel('填写收货人手机号').fill('13812345678');
  await page.getByLabel('请输入详细地址').fill('中关村大街59号');
  await button(page, '省、市、区、街道').tap();
  await page.getByRole('radio', { name: '北京', exact: true }).tap();
  // The districts follow the choice of 北京, so the test waits until the entry is almost wholly in
  // view.
  await expect(page.getByRole('radio', { name: '海淀区' })).toBeInViewport({ ratio: 0.99 });
  await page.getByRole('radio', { name: '海淀区' }).tap();
  await exactly(page, '新增').tap();
  await expect(button(page, '王小明')).toBeVisible();
  await button(page, '确认兑换').tap();
  await button(page, '查看兑换记录').tap();
  await expect(webPage(page).getByText('海淀区中关村大街59号')).toBeVisible();

  await button(page, '返回').tap();
  await button(page, '商城首页').tap();
  await webPage(page).getByText('领取').tap();
  await button(page, '请填写收货地址').tap();
  await button(page, '编辑').tap();
  await page.getByLabel('请输入详细地址').fill('颐和园路5号');
  await button(page, '保存').tap();
  // Saving the edit does not finish the choice: the changed address is tapped before the claim is
  // confirmed.
  await button(page, '颐和园路5号').tap();
  await button(page, '确认领取').tap();
  await expect(page.getByText('领取成功')).toBeVisible();
  await expect(webPage(page).getByText('我的积分')).toContainText('30');
});

test('an order whose answer got lost is repeated only when the student says so', async ({
  page,
}) => {
  const buy = async () => {
    await page.goto('/comfirm?goods_id=2&number=1');
    await button(page, '确认兑换').tap();
  };
  await page.route(
    '**/exchangesecond',
    async (route) => {
      // The order reaches the service and is carried out, but the page sees a failed request. The
      // route applies once, so later orders get their answers.
      await route.fetch();
      await route.abort();
    },
    { times: 1 },
  );
  await seeToast(page, '暂时无法确认是否兑换成功，请稍后查看兑换记录', buy());

  await buy();
  await button(page, '查看记录').tap();
  // A new student has 120 points, as in the test above. 100 means that the lost order was charged,
  // and charged once.
  await expect(webPage(page).getByText('我的积分')).toContainText('100');

  await buy();
  await button(page, '仍要兑换').tap();
  await button(page, '查看兑换记录').tap();
  // One code comes from the order whose answer was lost, the other from the repeat that was
  // confirmed.
  await expect(webPage(page).getByText('雅思口语精讲课兑换码')).toHaveCount(2);

  // The repeat was answered, so nothing is in doubt any more and this purchase goes through
  // without the question.
  await buy();
  await expect(page.getByText('恭喜您，兑换成功')).toBeVisible();
});
