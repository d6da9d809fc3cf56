import type { Page } from '@playwright/test';

type Name = string | RegExp;

export const button = (page: Page, name: Name) => page.getByRole('button', { name, exact: true });

/** Where a layer or a later screen has a button of the same name as the page under it. */
export const topButton = (page: Page, name: Name) => button(page, name).last();

export const press = (page: Page, name: Name) => topButton(page, name).tap();

/** Looks for a toast while it comes: a busy machine may report a tap as done when the toast has gone again. */
export const seeToast = (page: Page, text: string | RegExp, action: Promise<unknown>) =>
  Promise.all([page.getByRole('alert').getByText(text).waitFor(), action]);

export const chip = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true });

/** The web page on show. For a moment the app may load another one out of sight, which is a point large. */
export const webPage = (page: Page) =>
  page.locator('iframe:visible:not([aria-hidden="true"] *)').contentFrame();
