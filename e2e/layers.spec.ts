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

test('a closing layer takes no touch and no key', async ({ page }) => {
  await page.clock.install();
  await page.goto('/demo?sample=layers&platform=ios');
  await page.getByRole('button', { name: '对话框' }).tap();
  const button = page.getByRole('button', { name: '打开面板' });
  await button.tap({ trial: true });
  await button.focus();
  const { x = 0, y = 0 } = (await button.boundingBox()) ?? {};

  // The way out then lasts as long as the test needs.
  await page.clock.pauseAt(Date.now() + 60_000);
  await page.keyboard.press('Escape');
  await expect(button).not.toBeFocused();
  await page.keyboard.press('Enter');
  await page.touchscreen.tap(x + 10, y + 10);
  await page.clock.resume();
  await expect(page.getByLabel('记录')).toHaveText('对话框已隐藏');
  await expect(page.getByRole('dialog')).toHaveCount(0);
});
