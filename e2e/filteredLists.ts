import type { Page } from '@playwright/test';
import { findUser } from '../service/students/users.ts';

/** The device of the client with a contract. The lists change nothing of the account. */
export const SIGNED_IN = { isAgreeAgreement: true, user: findUser('13800000002')?.info };

export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });
export const chip = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true });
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
