// Draws the README's picture from the app that `npm start` shows, or from the one at `APP_URL`.
import { mkdirSync } from 'node:fs';
import { chromium } from '@playwright/test';
import { returningStudent } from '../bench/returningStudent.mts';
import playwright from '../playwright.config.ts';

const APP = process.env.APP_URL ?? 'http://localhost:8081';
const SCREENS = [
  '',
  'univ?id=1',
  'major?id=1',
  'aipickdetail?id=1',
  'pk?ids=1,37',
  'yasidetail?id=1&barTitle=Hometown&topic_no=1',
];
/** The client has a plan and recordings to show. */
const CLIENT = '13800000002';
/** For the launch picture to go and all others to come. */
const SETTLING_TIME = 5_000;

const browser = await chromium.launch(playwright.use?.launchOptions);
const phone = await (await returningStudent(browser, APP, CLIENT)).newPage();
const pictures = [];
for (const address of SCREENS) {
  await phone.goto(`${APP}/${address}`);
  await phone.waitForTimeout(SETTLING_TIME);
  pictures.push(
    `<img src="data:image/png;base64,${(await phone.screenshot()).toString('base64')}">`,
  );
}

const strip = await browser.newPage();
await strip.setContent(`<style>
  body { display: flex; gap: 20px; width: max-content; margin: 0; padding: 20px; background: #e3eeff }
  img { width: 300px; border-radius: 18px; box-shadow: 0 4px 14px #1f3a6e33 }
</style>${pictures.join('')}`);
mkdirSync('docs', { recursive: true });
await strip.locator('body').screenshot({ path: 'docs/screens.jpg', quality: 80 });
await browser.close();
