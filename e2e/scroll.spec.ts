import { drag } from './finger';
import { CLIENT, signedIn } from './students.ts';
import { expect, test } from './test';

test.use(signedIn(CLIENT));

test('a scroller rests after a fling, a held drag, the wheel and a way of no length', async ({
  page,
}) => {
  await page.goto('/demo?sample=scroll&platform=ios');
  const log = page.getByLabel('记录');
  const press = (name: string) => page.getByRole('button', { name }).tap();
  await expect(page.getByText('第1行', { exact: true })).toBeVisible();

  await press('回到顶部');
  await expect(log).toHaveText('停住');
  await press('清空');
  await drag(page, [180, 700], [180, 400]);
  await expect(log).toHaveText('拖动, 滑行, 停住');
  await press('清空');
  await drag(page, [180, 400], [180, 700], 400);
  await expect(log).toHaveText('拖动, 松手');
  await press('清空');
  await page.mouse.move(180, 600);
  await page.mouse.wheel(0, -200);
  await expect(log).toHaveText('拖动, 滑行, 停住');

  // The page is busy between the push and its movement.
  await press('清空');
  await page.evaluate(() => {
    const work = () => {
      const end = performance.now() + 900;
      while (performance.now() < end);
    };
    addEventListener('wheel', work, { once: true, passive: true });
  });
  await page.mouse.wheel(0, 200);
  await expect(log).toHaveText('拖动, 滑行, 停住');
});

test('a text that unfolds moves the sections of a page, and their tabs still hit', async ({
  page,
  service,
}) => {
  // With a single case, the last section is shorter than this screen.
  await page.setViewportSize({ width: 375, height: 1100 });
  await page.route('**/case/scrollList', async (route) => {
    const response = await route.fetch();
    const answer = await response.json();
    await route.fulfill({ response, json: { ...answer, data: answer.data.slice(0, 1) } });
  });
  await page.goto('/newuniv?id=1&platform=ios');
  await page.getByRole('button', { name: '展开', exact: true }).first().tap();
  await page.mouse.move(180, 600);
  await page.mouse.wheel(0, 200);

  const underTabs = 109;
  const top = async (name: string) =>
    (await page.getByRole('heading', { name, exact: true }).boundingBox())?.y;
  for (const name of ['择校理由', '专业列表']) {
    await page.getByRole('tab', { name }).tap();
    await expect.poll(() => top(name)).toBeCloseTo(underTabs, -1);
  }

  // The last one can't come up that far, and stays the chosen one all the same.
  await page.getByRole('tab', { name: '成功案例' }).tap();
  await expect(page.getByRole('heading', { name: '成功案例', exact: true })).toBeInViewport();
  await expect(page.getByRole('tab', { name: '成功案例', selected: true })).toBeVisible();

  // The record of a share says how far the page was read when it last came to rest.
  const expectRead = (reading: RegExp) =>
    expect(async () => {
      await page.getByRole('button', { name: '分享', exact: true }).tap();
      await page.getByRole('button', { name: '复制链接' }).waitFor();
      await page.keyboard.press('Escape');
      await expect(page.getByRole('dialog')).toHaveCount(0);
      const records = await service.requests('api/behavior/user');
      const read = records.map(({ fields }) => `${fields.module_name} ${fields.browse_progress}%`);
      expect(read.join()).toMatch(reading);
    }).toPass();
  await expectRead(/成功案例/);
  await page.mouse.wheel(0, 500);
  await expectRead(/成功案例 100%/);
  expect(await top('成功案例')).toBeGreaterThan(underTabs + 50);
  await expect(page.getByRole('tab', { name: '成功案例', selected: true })).toBeVisible();
});
