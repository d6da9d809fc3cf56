import { setTimeout as sleep } from 'node:timers/promises';
import type { BrowserContext } from '@playwright/test';
import { cardSelector } from './cardSelector.mts';

const CARDS = [cardSelector('school'), cardSelector('programme'), cardSelector('case')];
const ROUNDS = 10;
/** On each page: the app takes two taps that follow at once for one. */
const STAY = 700;
/** By then all has come that waits for the first page. */
const SETTLED = 8_000;

/** By how much of itself the heap grows while 30 detail pages are opened and closed. */
export async function measureHeap(context: BrowserContext, address: string) {
  const page = await context.newPage();
  const browser = await context.newCDPSession(page);
  const heap = async () => {
    await browser.send('HeapProfiler.collectGarbage');
    return (await browser.send('Runtime.getHeapUsage')).usedSize;
  };
  const visitEach = async () => {
    for (const card of CARDS) {
      await page.locator(card).tap();
      await page.waitForURL(/id=/);
      // The headings of its sections: a page that still loads, or has failed, leaves little behind.
      await page.getByRole('heading').nth(2).waitFor();
      await sleep(STAY);
      await page.goBack();
      await sleep(STAY);
    }
  };

  await page.goto(address);
  // The first page of a kind brings code that stays.
  await visitEach();
  await sleep(SETTLED);
  const before = await heap();
  for (let round = 0; round < ROUNDS; round += 1) await visitEach();
  const growth = (await heap()) / before - 1;
  await page.close();
  return growth;
}
