/*
 * One test reads messages singly and all together, the other switches the app to the test host.
 * Both end by loading a page afresh, which shows that the change has lasted beyond the screen
 * where it was made.
 */
import type { Page } from '@playwright/test';
import { EACH_A_NEW_STUDENT } from './students.ts';
import { expect, test } from './test.ts';

test.use(EACH_A_NEW_STUDENT);

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).first();

test('a student opens a message from the home page, comes back and marks all as read', async ({
  page,
}) => {
  const points = page.getByRole('img', { name: '有未读消息' });
  // Looked up again at each use, so the same constant checks the message before and after it was
  // read.
  const notice = button(page, /^申请季选校提醒/);
  await page.goto('/home');
  await button(page, '消息').tap();
  await expect(points).toHaveCount(2);
  await expect(notice).toContainText('NEW');

  await notice.tap();
  await expect(page).toHaveURL(/univ\?id=1/);
  await page.goBack();
  await expect(notice).not.toContainText('NEW');

  await button(page, '清除未读').tap();
  await button(page, '确定').tap();
  await expect(points).toHaveCount(0);
  await expect(page.getByText('NEW', { exact: true })).toHaveCount(0);

  await page.goto('/msgcenter?type=7');
  // The list has to be filled before the next line can tell that nothing in it is new.
  await expect(page.getByText('院校开放申请了', { exact: true })).toBeVisible();
  await expect(page.getByText('NEW', { exact: true })).toHaveCount(0);
});

test('a tester switches to the test host, is asked to log in and finds that host after a restart', async ({
  page,
}) => {
  await page.goto('/debugpage?platform=ios');
  await button(page, '切换到测试线').tap();
  await expect(page).toHaveURL(/login/);

  // Loads the app anew, so the host has to come from what was stored.
  await page.goto('/debugpage?platform=ios');
  // The variable must be set for the test run too, or the text looked for is "undefined".
  await expect(page.getByText(/当前域名地址/)).toContainText(
    `${process.env.EXPO_PUBLIC_TEST_API_BASE}`,
  );
});
