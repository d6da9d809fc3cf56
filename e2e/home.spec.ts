/*
 * Covers the home screen for a guest who scrolls its cards and for a student who reads, asks for a
 * call and meets failures. Faults are set up through `service` or `page.route` before the step
 * that runs into them, and those limited to one time let the retry succeed.
 */
import type { Page } from '@playwright/test';
import { drag } from './finger.ts';
import { STUDENT, signedIn } from './students.ts';
import { bottomTab, expect, test } from './test.ts';

const WATERFALL = 'v4/getWaterFall';
const FEED = 'v4/index_article';

async function scroll(page: Page, screens: number) {
  await page.mouse.move(187, 500);
  // Eight turns of 100 pixels make 800 for a screen. The pauses of 30 ms spread them out, so the
  // page can load and draw on the way.
  for (let step = 0; step < screens * 8; step++) {
    await page.mouse.wheel(0, 100);
    await page.waitForTimeout(30);
  }
}

test.describe('a guest', () => {
  test.use({ stored: { isAgreeAgreement: true } });

  test('scrolls through card after card, goes back to the top and on to the updates', async ({
    page,
    service,
  }) => {
    test.slow();
    await page.goto('/');
    const cards = page.getByRole('button', { name: /^(学校|专业|案例) / });
    await expect(cards.first()).toBeVisible();
    await scroll(page, 10);
    await expect(cards.last()).toBeVisible();
    const pages = async () => (await service.requests(WATERFALL)).map(({ fields }) => fields.page);
    // Scrolls on, a screen at a time, until a third page has been asked for.
    await expect(async () => {
      await scroll(page, 1);
      expect((await pages()).length).toBeGreaterThan(2);
    }).toPass();
    const asked = await pages();
    // Equal sizes mean that no page number was requested twice.
    expect(new Set(asked).size).toBe(asked.length);

    await page.getByRole('button', { name: '回到顶部' }).tap();
    await expect(bottomTab(page, '首页').getByRole('button')).toHaveCount(0);

    // A trial waits until the page has come to rest.
    await cards.first().tap({ trial: true });
    // Without a hold the finger lets go in motion, so this is a flick to the left.
    await drag(page, [330, 420], [40, 420]);
    await expect(page.getByRole('tab', { name: '动态', selected: true })).toBeVisible();
  });
});

test.describe('a student', () => {
  test.use(signedIn(STUDENT));

  test('reads by category, and tries again what was refused', async ({ page, service }) => {
    // The categories come with it.
    await service.change('v5/index_new', { status: 500, times: 1 });
    await page.goto('/');
    await bottomTab(page, '发现').tap();
    await expect(page.getByRole('tab', { name: '推荐', selected: true })).toBeVisible();
    // Unlike the 500 above, this refusal comes as an ordinary answer whose `code` is not 0.
    await service.change(FEED, { answer: { code: 1, message: '稍后再试', data: {} }, times: 1 });
    await page.getByRole('tab', { name: '申请攻略' }).tap();
    await page.getByRole('button', { name: '刷新' }).filter({ visible: true }).tap();
    await expect(page.getByRole('button', { name: '刷新' }).filter({ visible: true })).toHaveCount(
      0,
    );
  });

  test('asks for a call with a tap that also ends on the form it opens', async ({ page }) => {
    await page.goto('/');
    await page.getByRole('button', { name: '留学咨询' }).tap();
    // Gives a late click from the same tap time to land on the new form, which must still be open
    // afterwards.
    await page.waitForTimeout(500);
    await expect(page.getByRole('button', { name: '立即预约' })).toBeVisible();
  });

  test('sees what the server has sent in time, though the phone was busy until later', async ({
    page,
    service,
  }) => {
    // The answer is due after 2.8 seconds while the page is kept busy for 4, so it lies ready for
    // about 1.2 seconds before any script can see it. A time limit that ran out meanwhile must not
    // count it as late.
    await service.change('v5/index_new', { delay: 2_800 });
    const work = () => {
      const end = performance.now() + 4_000;
      while (performance.now() < end);
    };
    const asked = page.waitForRequest('**/v5/index_new');
    // The busy loop starts when the request leaves, and the wait for that request is in place
    // before the page is opened.
    await Promise.all([asked.then(() => page.evaluate(work)), page.goto('/')]);
    await expect(page.getByRole('button', { name: '留学咨询' })).toBeVisible();
  });

  test('asks again for a screen whose code did not come', async ({ page }) => {
    // Only the first load of the screen's script is cut off, so 刷新 can fetch it.
    await page.route(/SettingPage.*\.js/, (route) => route.abort(), { times: 1 });
    await page.goto('/setting');
    await page.getByRole('button', { name: '刷新' }).tap();
    await expect(page.getByText('退出登录')).toBeVisible();
  });
});
