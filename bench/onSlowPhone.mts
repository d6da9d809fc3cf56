import type { BrowserContext, Page } from '@playwright/test';

const CPU_SLOWDOWN = 4;

export async function slowDown(page: Page) {
  const browser = await page.context().newCDPSession(page);
  await browser.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });
}

/** Opens the address in a page of its own that is as slow as a cheap phone, and measures there. */
export async function onSlowPhone<Result>(
  context: BrowserContext,
  address: string,
  measure: (page: Page) => Promise<Result>,
) {
  const page = await context.newPage();
  await slowDown(page);
  await page.goto(address, { waitUntil: 'commit' });
  const result = await measure(page);
  await page.close();
  return result;
}
