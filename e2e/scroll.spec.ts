import { expect, test } from '@playwright/test';
import { drag } from './finger';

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
});

test('a late picture moves the sections of a page, and their tabs still hit', async ({ page }) => {
  await page.goto('/demo?sample=sections&platform=ios');
  await page.getByRole('button', { name: '来一张图片' }).tap();
  await page.mouse.move(180, 600);
  await page.mouse.wheel(0, 100);

  const headerAndTabs = 94;
  const padding = 20;
  for (const name of ['视频讲座', '专业列表']) {
    await page.getByRole('tab', { name }).tap();
    const top = async () => (await page.getByText(name, { exact: true }).last().boundingBox())?.y;
    await expect.poll(top).toBeCloseTo(headerAndTabs + padding, 0);
  }
  // The last one can't come up that far, and stays the chosen one all the same.
  await page.getByRole('tab', { name: '成功案例' }).tap();
  await expect(page.getByLabel('记录')).toHaveText('成功案例 100%');
  await expect(page.getByRole('tab', { selected: true })).toHaveText('成功案例');
});
