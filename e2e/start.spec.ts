import { expect, test } from '@playwright/test';

const TABS = ['首页', '院校', 'OFFER', '发现', '我的'];

for (const system of ['android', 'ios']) {
  test(`first start, tabs, an address and back on ${system}`, async ({ page }) => {
    await page.goto(system === 'ios' ? '/?platform=ios' : '/');
    if (system === 'android') {
      await page.getByRole('button', { name: '不同意' }).tap();
      await page.getByRole('button', { name: '同意并继续' }).tap();
    }
    for (const tab of TABS) {
      await page.getByRole('tab', { name: tab }).tap();
      await expect(page.getByRole('tab', { name: tab })).toHaveAttribute('aria-selected', 'true');
    }

    await page.goto(`/majorcourse?id=5${system === 'ios' ? '&platform=ios' : ''}`);
    await expect(page.getByText('majorcourse')).toBeVisible();
    await page.getByRole('button', { name: '返回' }).tap();
    await expect(page.getByRole('tab', { name: '首页' })).toBeVisible();
  });
}
