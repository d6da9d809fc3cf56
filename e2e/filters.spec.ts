import { expect, test } from '@playwright/test';

test('a touch beside an open filter closes it and presses nothing below', async ({ page }) => {
  await page.goto('/demo?sample=filters&platform=ios');
  const tab = page.getByRole('button', { name: '地区' });
  await tab.tap();
  await expect(page.getByText('澳大利亚', { exact: true })).toBeVisible();
  await page.touchscreen.tap(180, 600);
  await expect(tab).toHaveAttribute('aria-expanded', 'false');
  await expect(page.getByRole('alert')).toHaveCount(0);

  await page.getByRole('button', { name: '第8所学校' }).tap();
  await expect(page.getByRole('alert')).toHaveText('第8所学校');
});
