/*
 * These tests check how dialogs, menus and toasts share the screen and the back key, for which
 * Escape stands in. They count the open dialogs after each key, so a key that closes too much or
 * too little is noticed. Where a moment is too short to catch, the test starts looking beforehand
 * or stops the page's clock.
 */
import type { Locator } from '@playwright/test';
import { button } from './locators.ts';
import { CLIENT, signedIn } from './students.ts';
import { expect, test } from './test';

test.use(signedIn(CLIENT));

/** Toasts let touches through, so ask as if this one didn't. */
const isOnTop = (toast: Locator) =>
  toast.evaluate((element) => {
    // `elementFromPoint` passes over elements that take no pointer events, so the toast would
    // never be found without this.
    element.style.pointerEvents = 'auto';
    const { x, y, width, height } = element.getBoundingClientRect();
    return element.contains(document.elementFromPoint(x + width / 2, y + height / 2));
  });

test('layers stack, the back key closes the top one, and a toast shows above all', async ({
  page,
}) => {
  await page.goto('/adviser?id=1&platform=ios');
  const layers = page.getByRole('dialog');
  const cancel = button(page, '取消');

  await button(page, '相册').tap();
  await expect(layers).toContainText(/1\/\d/);
  await layers.locator('img').first().waitFor();
  // A trial waits until the button can be tapped but doesn't tap it, so the album has finished
  // opening.
  await button(page, '保存图片').tap({ trial: true });
  await page.mouse.move(180, 400);
  // A long press on the picture: the mouse is released only once the menu has appeared.
  await page.mouse.down();
  await expect(cancel).toBeVisible();
  await page.mouse.up();
  await expect(layers).toHaveCount(2);
  await page.keyboard.press('Escape');
  await expect(layers).toHaveCount(1);
  await expect(cancel).toBeHidden();

  // Asked meanwhile: on a busy machine the toast may have gone when the tap is reported as done.
  const isToastOnTop = isOnTop(page.getByRole('alert'));
  await button(page, '保存图片').tap();
  expect(await isToastOnTop).toBe(true);
  // The toast doesn't use up the key. It closes the album, and the page below stays.
  await page.keyboard.press('Escape');
  await expect(layers).toHaveCount(0);
  await expect(page).toHaveURL(/adviser/);
});

test('a layer belongs to its screen, which gets the back key that the layer leaves', async ({
  page,
}) => {
  await page.goto('/demo?sample=layers&platform=ios');
  const layers = page.getByRole('dialog');
  const log = page.getByLabel('记录');

  await button(page, '对话框').tap();
  await expect(layers).toContainText('demo true');
  await page.keyboard.press('Escape');
  await expect(log).toHaveText('对话框已隐藏');

  await button(page, '顶部菜单').tap();
  await expect(button(page, '收起')).toBeVisible();
  await page.keyboard.press('Escape');
  // The menu leaves the key to its screen, which logs it, and stays open itself.
  await expect(log).toHaveText('对话框已隐藏, 页面收到返回');
  await expect(layers).toHaveCount(1);
});

test('a closing layer takes no touch and no key', async ({ page }) => {
  await page.clock.install();
  await page.goto('/setting?platform=ios');
  await button(page, '退出登录').tap();
  // The full match keeps 退出登录 out, and the parent is taken as the element that can have the focus.
  const leave = page.getByText('退出', { exact: true }).locator('..');
  await leave.tap({ trial: true });
  await leave.focus();
  await expect(leave).toBeFocused();
  // Measured while the layer is open, for a tap at that place when it is closing.
  const { x = 0, y = 0 } = (await leave.boundingBox()) ?? {};

  // The way out then lasts as long as the test needs.
  await page.clock.pauseAt(Date.now() + 60_000);
  await page.keyboard.press('Escape');
  await expect(leave).not.toBeFocused();
  await page.keyboard.press('Enter');
  // A tap by coordinates, because one through the locator would first wait for the button to be
  // ready.
  await page.touchscreen.tap(x + 10, y + 10);
  await page.clock.resume();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // Neither the key nor the tap has logged the student out.
  await expect(button(page, '退出登录')).toBeVisible();
});
