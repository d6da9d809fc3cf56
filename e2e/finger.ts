import type { Page } from '@playwright/test';

type Point = [x: number, y: number];

/**
 * A finger that moves from one point to another in 100 ms and lets go at once, or holds still before.
 * After a flick the browser takes a tap in the next half second for a hand that stops the scrolling.
 */
export async function drag(page: Page, from: Point, to: Point, hold = 0) {
  const screen = await page.context().newCDPSession(page);
  let timestamp = Date.now() / 1000;
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', point?: Point) =>
    screen.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: point ? [{ x: point[0], y: point[1] }] : [],
      timestamp,
    });
  await touch('touchStart', from);
  for (let step = 1; step <= 10; step++) {
    timestamp += 0.01;
    const part = step / 10;
    await touch('touchMove', [
      from[0] + (to[0] - from[0]) * part,
      from[1] + (to[1] - from[1]) * part,
    ]);
  }
  await page.waitForTimeout(hold);
  timestamp += hold / 1000;
  await touch('touchEnd');
}
