import { expect, type Locator, test } from '@playwright/test';

/** Toasts let touches through, so ask as if this one didn't. */
const isOnTop = (toast: Locator) =>
  toast.evaluate((element) => {
    element.style.pointerEvents = 'auto';
    const { x, y, width, height } = element.getBoundingClientRect();
    return element.contains(document.elementFromPoint(x + width / 2, y + height / 2));
  });

test('layers stack, the back key closes the top one, and a toast shows above all', async ({
  page,
}) => {
  await page.goto('/demo?sample=layers&platform=ios');
  const press = (name: string) => page.getByRole('button', { name }).last().tap();
  const layers = page.getByRole('dialog');
  const log = page.getByLabel('记录');

  await press('对话框');
  await expect(layers).toContainText('demo true');
  await press('打开面板');
  await expect(layers).toHaveCount(2);
  await press('提示');
  expect(await isOnTop(page.getByRole('alert'))).toBe(true);

  await page.keyboard.press('Escape');
  await expect(log).toHaveText('面板已隐藏');
  await page.keyboard.press('Escape');
  await expect(log).toHaveText('面板已隐藏, 对话框已隐藏');

  await press('顶部菜单');
  await page.keyboard.press('Escape');
  await expect(log).toContainText('页面收到返回');
  await expect(layers).toHaveCount(1);
});
