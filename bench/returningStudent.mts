import type { Browser } from '@playwright/test';
import playwright from '../playwright.config.ts';
import { PORTS } from '../service/hosts.ts';
import { findUser } from '../service/students/users.ts';

/** Else the fifth detail page would bring the questionnaire up over the home page. */
const ASKED_ENOUGH = { code: 0, message: '', data: { is_submitted: false, exposure_count: 2 } };

/** The browser of a student who has agreed to the privacy policy and is signed in. */
export async function returningStudent(browser: Browser, origin: string, mobile = '13800000001') {
  const { viewport, hasTouch, locale, timezoneId } = playwright.use ?? {};
  const stored = { isAgreeAgreement: true, user: findUser(mobile)?.info };
  const localStorage = Object.entries(stored).map(([name, value]) => ({
    name,
    value: JSON.stringify({ value }),
  }));
  const context = await browser.newContext({
    viewport,
    hasTouch,
    locale,
    timezoneId,
    storageState: { cookies: [], origins: [{ origin, localStorage }] },
    // The local service spares tests its pop-ups.
    extraHTTPHeaders: { 'x-test': 'bench' },
  });
  await context.request.put(`http://localhost:${PORTS.api}/__switches/customForm/frontend/state`, {
    data: { answer: ASKED_ENOUGH },
  });
  return context;
}
