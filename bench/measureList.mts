import type { BrowserContext, Page } from '@playwright/test';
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
