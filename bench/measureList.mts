import type { BrowserContext, Page } from '@playwright/test';
import { PORTS } from '../service/hosts.ts';
import { cardSelector } from './cardSelector.mts';
import { onSlowPhone } from './onSlowPhone.mts';
import { slowFramesInTenScreens } from './slowFrames.mts';
import { untilQuiet } from './untilQuiet.mts';

/** The start and a long scroll of the first page. */
export const measureList = (context: BrowserContext, address: string) =>
  onSlowPhone(context, address, async (page) => {
    const start = await untilFirstCard(page);
    await untilQuiet(page);
    return { ...start, slowFrames: await slowFramesInTenScreens(page) };
  });

const LATENCY = 300;

/** Milliseconds until the first card on a slow network: how many answers it waits for, one after the other. */
export async function measureChain(context: BrowserContext, address: string) {
  await delayAnswers(context, LATENCY);
  const page = await context.newPage();
  await page.goto(address, { waitUntil: 'commit' });
  const { firstCard } = await untilFirstCard(page);
  await page.close();
  await delayAnswers(context, 0);
  return firstCard;
}

const delayAnswers = (context: BrowserContext, delay: number) =>
  context.request.put(`http://localhost:${PORTS.api}/__switches/*`, { data: { delay } });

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
