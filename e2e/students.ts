import { randomInt } from 'node:crypto';
import type { Page } from '@playwright/test';
import { findUser, register } from '../service/students/users.ts';
import { press } from './locators.ts';

function known(mobile: string) {
  const user = findUser(mobile);
  if (!user) throw new Error(`The service has no account ${mobile}`);
  return user.info;
}

/** All tests share these two, so none may change what another one reads. */
export const STUDENT = known('13800000001');
export const CLIENT = known('13800000002');

export const newNumber = () => `137${randomInt(1e7, 1e8)}`;

/** For tests that change something: the service remembers it, also from one run to the next. */
export const newStudent = () => register(newNumber()).info;

/** For `test.use`: the device of somebody who has used the app before. */
export const signedIn = (user: object) => ({ stored: { isAgreeAgreement: true, user } });

/** For `test.use`: each test, and each try of it, has a new student. */
export const EACH_A_NEW_STUDENT = {
  // biome-ignore lint/correctness/noEmptyPattern: the runner reads the fixtures' names from the pattern
  stored: ({}, use: (stored: Record<string, unknown>) => Promise<void>) =>
    use(signedIn(newStudent()).stored),
};

/** On the login screen, by SMS. */
export async function logIn(page: Page, number: string) {
  await page.getByPlaceholder('请输入手机号').filter({ visible: true }).tap();
  await page.keyboard.type(number);
  await press(page, '验证并登录');
  await press(page, '同意并继续');
  await page.getByPlaceholder('请输入验证码').waitFor();
  await page.keyboard.type('123456');
}
