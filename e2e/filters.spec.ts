/*
 * Checks that a touch outside an open filter only closes it and doesn't reach the list below.
 */
import { button } from './locators.ts';
import { CLIENT, signedIn } from './students.ts';
import { expect, test } from './test';

test.use(signedIn(CLIENT));

test('a touch beside an open filter closes it and presses nothing below', async ({ page }) => {
  await page.goto('/achievementlist?platform=ios');
  const row = page.getByRole('button', { name: /案例总数/ }).nth(5);
  await row.tap({ trial: true });
  // Measured before the filter opens, since the row may be covered afterwards.
  const { x = 0, y = 0 } = (await row.boundingBox()) ?? {};

  const tab = button(page, '院校层次');
  const choice = page.getByText('985院校', { exact: true });
  await tab.tap();
  await choice.tap({ trial: true });
  await page.touchscreen.tap(x + 100, y + 20);
  await expect(tab).toHaveAttribute('aria-expanded', 'false');
  await expect(choice).toBeHidden();
  await expect(page).toHaveURL(/achievementlist/);

  // The same row does open its page when nothing lies over it, so the earlier touch was held back
  // by the filter.
  await row.tap();
  await expect(page).toHaveURL(/achievement\?id=/);
});
