import { expect, test } from '@playwright/test';

test('a scroller rests after a fling, a held drag, the wheel and a way of no length', async ({
  page,
}) => {
  await page.goto('/demo?sample=scroll&platform=ios');
  const log = page.getByLabel('记录');
  const press = (name: string) => page.getByRole('button', { name }).tap();
  await expect(page.getByText('第1行', { exact: true })).toBeVisible();

  const screen = await page.context().newCDPSession(page);
  /** A finger that moves 300 points in 100 ms and lets go at once, or holds still before. */
  async function drag(from: number, to: number, hold = 0) {
    let timestamp = Date.now() / 1000;
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
      screen.send('Input.dispatchTouchEvent', {
        type,
        touchPoints: y ? [{ x: 180, y }] : [],
        timestamp,
      });
    await touch('touchStart', from);
    for (let step = 1; step <= 10; step++) {
      timestamp += 0.01;
      await touch('touchMove', from + ((to - from) * step) / 10);
    }
    await page.waitForTimeout(hold);
    timestamp += hold / 1000;
    await touch('touchEnd');
  }

  await press('回到顶部');
  await expect(log).toHaveText('停住');
  await press('清空');
  await drag(700, 400);
  await expect(log).toHaveText('拖动, 滑行, 停住');
  await press('清空');
  await drag(400, 700, 400);
  await expect(log).toHaveText('拖动, 松手');
  await press('清空');
  await page.mouse.move(180, 600);
  await page.mouse.wheel(0, -200);
  await expect(log).toHaveText('拖动, 滑行, 停住');
});
