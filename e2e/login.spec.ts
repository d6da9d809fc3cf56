import type { Page } from '@playwright/test';
import { expect, test } from './test.ts';

/** Each run brings a student whom the service doesn't know yet. */
const newNumber = () => `137${String(Date.now()).slice(-8)}`;

const press = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).last().tap();

/** As a thumb does it: a tap into the field, then the keys. */
async function type(page: Page, field: string, text: string) {
  await page.getByPlaceholder(field).filter({ visible: true }).tap();
  await page.keyboard.type(text);
}

async function logIn(page: Page, number: string) {
  await type(page, '请输入手机号', number);
  await press(page, '验证并登录');
  await press(page, '同意并继续');
  await page.getByPlaceholder('请输入验证码').waitFor();
  await page.keyboard.type('123456');
}

test.use({ stored: { isAgreeAgreement: true } });

test('a guest logs in with a new number, registers and stands where the login was asked for', async ({
  page,
}) => {
  await page.goto('/setting');
  await press(page, '个人信息');
  await logIn(page, newNumber());

  await page.frameLocator('iframe').last().getByRole('button').last().tap();
  await expect(page.getByText('出生日期')).toBeVisible();
  await page.reload();
  await expect(page.getByText('出生日期')).toBeVisible();
  await expect(page.getByRole('button', { name: /昵称 同学/ })).toBeVisible();
});

test('WeChat leads through the phone number to a signed-in student', async ({ page }) => {
  await page.goto('/setting');
  await press(page, '个人信息');
  await press(page, '微信登录');
  await press(page, '同意并继续');
  await type(page, '请输入手机号', newNumber());
  await press(page, '发送验证码');
  await type(page, '请输入验证码', '123456');
  await press(page, '确定');
  await page.frameLocator('iframe').last().getByRole('button').last().tap();
  await expect(page.getByText('出生日期')).toBeVisible();
});
