import type { Browser } from '@playwright/test';
import playwright from '../playwright.config.ts';
import { findUser } from '../service/users.ts';

/** The browser of a student who has agreed to the privacy policy and is signed in. */
export function returningStudent(browser: Browser, origin: string) {
  const { viewport, hasTouch, locale, timezoneId } = playwright.use ?? {};
  const stored = { isAgreeAgreement: true, user: findUser('13800000001')?.info };
  const localStorage = Object.entries(stored).map(([name, value]) => ({
    name,
    value: JSON.stringify({ value }),
  }));
  return browser.newContext({
    viewport,
    hasTouch,
    locale,
    timezoneId,
    storageState: { cookies: [], origins: [{ origin, localStorage }] },
    // The local service spares tests its pop-ups.
    extraHTTPHeaders: { 'x-test': 'bench' },
  });
}
