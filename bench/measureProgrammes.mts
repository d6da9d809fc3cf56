import type { BrowserContext } from '@playwright/test';
import { onSlowPhone } from './onSlowPhone.mts';
import { slowFramesInTenScreens, slowFramesToEnd } from './slowFrames.mts';
import { untilQuiet } from './untilQuiet.mts';

/** The share of slow frames in the programme list of the tab 院校. */
export const measureProgrammeList = (context: BrowserContext, address: string) =>
  onSlowPhone(context, address, async (page) => {
    const menu = page.getByRole('tablist', { name: '主菜单' });
    await menu.getByRole('tab', { name: '院校', exact: true }).tap();
    await page.getByRole('tab', { name: '专业', exact: true }).tap();
    await page.getByRole('button', { name: /硕士/ }).first().waitFor();
    await untilQuiet(page);
    return slowFramesInTenScreens(page);
  });

/** The share of slow frames on a programme's page. */
export const measureProgramme = (context: BrowserContext, address: string) =>
  onSlowPhone(context, `${address}/major?id=1`, async (page) => {
    await page.getByRole('heading', { name: '申请时间' }).waitFor();
    await untilQuiet(page);
    return slowFramesToEnd(page);
  });
