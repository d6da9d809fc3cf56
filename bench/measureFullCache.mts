import { setTimeout as sleep } from 'node:timers/promises';
import type { BrowserContext, Page } from '@playwright/test';
import { slowDown } from './onSlowPhone.mts';
import { untilQuiet } from './untilQuiet.mts';

const PROGRAMMES = 100;
/** The app's cache is stored a second after a change. */
const STORED = 3_000;

/**
 * The longest task in milliseconds while one more programme opens after a hundred, more than the device store
 * takes. Needs a student who has read none, and closes the context.
 */
export async function measureFullCache(context: BrowserContext, address: string) {
  const page = await context.newPage();
  await page.goto(address);
  await untilQuiet(page);
  for (let id = 1; id <= PROGRAMMES; id += 1) await openProgramme(page, id);
  await sleep(STORED);

  await slowDown(page);
  const noted = await page.evaluateHandle(() => {
    const tasks = { longest: 0 };
    new PerformanceObserver((list) => {
      for (const { duration } of list.getEntries()) {
        tasks.longest = Math.max(tasks.longest, duration);
      }
    }).observe({ type: 'longtask' });
    return tasks;
  });
  await openProgramme(page, PROGRAMMES + 1);
  await sleep(STORED);
  const { longest } = await noted.jsonValue();
  await context.close();
  return longest;
}

/** As a link inside the running app does. */
async function openProgramme(page: Page, id: number) {
  const answer = page.waitForResponse(/getMajorInfo/);
  await page.evaluate((address) => {
    history.pushState(null, '', address);
    dispatchEvent(new PopStateEvent('popstate'));
  }, `/major?id=${id}`);
  await answer;
}
