import { expect, test } from '@playwright/test';

test('only a text that is cut can be expanded, also after it has changed', async ({ page }) => {
  await page.goto('/demo?sample=text&platform=ios');
  const card = page.getByLabel('两行');
  const height = async () => (await card.boundingBox())?.height;
  const collapsed = await height();
  await card.getByText('展开').tap();
  await expect(card.getByText('收起')).toBeVisible();
  expect(await height()).toBeGreaterThan(collapsed ?? 0);

  await page.getByRole('button', { name: '换文字' }).tap();
  await expect(card.getByRole('button')).toHaveCount(0);
  await page.getByRole('button', { name: '换文字' }).tap();
  await expect(card.getByText('展开')).toBeVisible();
});

test('a cut text can still be expanded after another screen has covered it', async ({ page }) => {
  await page.goto('/demo?sample=text&platform=ios');
  const toggle = page.getByLabel('两行').getByText('展开');
  await expect(toggle).toBeVisible();
  await page.getByRole('button', { name: '打开登录' }).tap();
  await expect(page.getByPlaceholder('请输入手机号')).toBeVisible();
  await expect(toggle).toBeHidden();
  await page.goBack();
  await expect(toggle).toBeVisible();
});
