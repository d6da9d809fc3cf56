import type { Page } from '@playwright/test';
import { button } from './locators.ts';

export const confirm = (page: Page) => button(page, /^查看（/);
export const countOnButton = async (page: Page) =>
  Number(/\d+/.exec(await confirm(page).innerText()));

/** Screens show no total: this tells that of each first page which has come from a path. */
export function watchTotals(page: Page, path: string) {
  const totals: number[] = [];
  page.on('response', async (response) => {
    if (!response.url().endsWith(path) || response.request().method() !== 'POST') return;
    const answer = await response.json().catch(() => null);
    if (answer?.data?.current_page === 1) totals.push(answer.data.total);
  });
  return () => totals;
}
