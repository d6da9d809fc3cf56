/*
 * These tests cover logging in by phone number and through WeChat, and what the app shows when one
 * student follows another. New numbers keep the runs apart, and `studentWith` prepares accounts
 * directly at the service, so the app first meets them at login. A registration ends in a web page
 * inside the app, whose last button has to be tapped before the native screen returns.
 */
import type { APIRequestContext, Page } from '@playwright/test';
import { UNIVERSITIES } from '../service/data/universities.ts';
import { PORTS } from '../service/hosts.ts';
import { press, webPage } from './locators.ts';
import { logIn, newNumber, newStudent } from './students.ts';
import { bottomTab, expect, test } from './test.ts';

/** As a thumb does it: a tap into the field, then the keys. */
async function type(page: Page, field: string, text: string) {
  // The keys go to whatever has the focus, so the tap must reach the visible field and not one on
  // a covered screen.
  await page.getByPlaceholder(field).filter({ visible: true }).tap();
  await page.keyboard.type(text);
}

test.use({ stored: { isAgreeAgreement: true } });

test('a guest logs in with a new number, registers and stands where the login was asked for', async ({
  page,
}) => {
  await page.goto('/usersetting');
  await logIn(page, newNumber());

  await webPage(page).getByRole('button').last().tap();
  await expect(page.getByText('出生日期')).toBeVisible();
  // The login has to survive a fresh start of the app, not just the way back from the form.
  await page.reload();
  await expect(page.getByText('出生日期')).toBeVisible();
  await expect(page.getByRole('button', { name: /昵称 同学/ })).toBeVisible();
});

test('WeChat leads through the phone number to a signed-in student', async ({ page, service }) => {
  // The service remembers the number that an earlier run has given.
  await service.change('v1/user/wxlogin', { answer: { code: 0, data: { bindstatus: 0 } } });
  await page.goto('/usersetting');
  await press(page, '微信登录');
  await press(page, '同意并继续');
  await type(page, '请输入手机号', newNumber());
  await press(page, '发送验证码');
  await type(page, '请输入验证码', '123456');
  await press(page, '确定');
  await webPage(page).getByRole('button').last().tap();
  await expect(page.getByText('出生日期')).toBeVisible();
});

/** An account from before, with universities in its list. */
async function studentWith(request: APIRequestContext, ...schools: string[]) {
  const { mobile, token } = newStudent();
  // The service follows by id, so the names are looked up in its own data first.
  for (const { id } of UNIVERSITIES.filter(({ name }) => schools.includes(name))) {
    const answer = await request.post(`http://localhost:${PORTS.api}/focus/frontend/Index/follow`, {
      headers: { Authorization: token },
      form: { focus_item_id: id, type: 1, status: 1, sign: '0'.repeat(32) },
    });
    // A follow that was refused shows up here, and not later as a school missing from the page.
    expect(await answer.json()).toMatchObject({ code: 0 });
  }
  // The number is all the caller needs, since the app gets its own token when it logs in.
  return mobile;
}

test('a student gives up a school on 我的, and the next one sees nothing of the others', async ({
  page,
  request,
  service,
}) => {
  /** The other tabs stay in the page, with the same universities. */
  const shown = (school: string) => page.getByText(school).filter({ visible: true });

  await page.goto('/');
  await bottomTab(page, '我的').tap();
  await logIn(page, await studentWith(request, '牛津大学', '剑桥大学'));
  await expect(page.getByText('120积分')).toBeVisible();
  await press(page, '管理');
  await press(page, '移出牛津大学');
  await press(page, '狠心移出');
  // Giving up one school must leave the other in place, which is why the student starts with two.
  await expect(shown('牛津大学')).toHaveCount(0);
  await expect(shown('剑桥大学')).toBeVisible();

  await press(page, '设置');
  await press(page, '退出登录');
  await press(page, '退出');
  // An answer would take the place of what was left behind.
  await service.change('app/focus/frontend/Index/chooseFollowList', { status: 500 });
  await logIn(page, await studentWith(request, '香港大学'));
  await bottomTab(page, '我的').tap();
  // Waits until the next student's page is there. Before that, the missing school would prove
  // nothing.
  await expect(page.getByText('120积分')).toBeVisible();
  await expect(shown('剑桥大学')).toHaveCount(0);
});
