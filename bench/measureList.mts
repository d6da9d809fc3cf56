import { setTimeout as sleep } from 'node:timers/promises';
import type { BrowserContext, Page } from '@playwright/test';
import { cardSelector } from './cardSelector.mts';
import { untilQuiet } from './untilQuiet.mts';

const CPU_SLOWDOWN = 4;
const SLOW_FRAME = 33;
const WHEEL = { turns: 100, points: 82, pause: 40 };

/** The start and a long scroll, as on a slow phone. */
export async function measureList(context: BrowserContext, address: string) {
  const page = await context.newPage();
  const browser = await context.newCDPSession(page);
  await browser.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });
  await page.goto(address, { waitUntil: 'commit' });
  const start = await untilFirstCard(page);
  await untilQuiet(page);
  const slowFrames = await scroll(page);
  await page.close();
  return { ...start, slowFrames };
}

/** Milliseconds, and the bytes of script that were fetched by then. */
async function untilFirstCard(page: Page) {
  const isCardShown = (card: string) =>
    // Under the launch picture nobody sees it.
    document.querySelector(card) && !document.querySelector('#launch:not(.leaving)');
  await page.waitForFunction(isCardShown, cardSelector(), { polling: 'raf' });
  return page.evaluate(() => {
    const files = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
    const scripts = files.filter(({ name }) => name.endsWith('.js'));
    return {
      firstCard: performance.now(),
      script: scripts.reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0),
    };
  });
}

/** The share of slow frames. */
async function scroll(page: Page) {
  const frames = await page.evaluateHandle(() => {
    const times: number[] = [];
    const note = (time: number) => {
      times.push(time);
      requestAnimationFrame(note);
    };
    requestAnimationFrame(note);
    return times;
  });
  await page.mouse.move(180, 600);
  for (let turn = 0; turn < WHEEL.turns; turn += 1) {
    await Promise.all([page.mouse.wheel(0, WHEEL.points), sleep(WHEEL.pause)]);
  }
  const times = await frames.jsonValue();

  // A list that stands still has no slow frames either.
  const way = await page.evaluate(() =>
    Math.max(...Array.from(document.querySelectorAll('div'), ({ scrollTop }) => scrollTop)),
  );
  if (way < (WHEEL.turns * WHEEL.points) / 2) throw new Error(`The list has only moved by ${way}`);

  const gaps = times.slice(1).map((time, index) => time - (times[index] ?? 0));
  return gaps.filter((gap) => gap > SLOW_FRAME).length / gaps.length;
}
