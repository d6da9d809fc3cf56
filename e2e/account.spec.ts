import type { Page } from '@playwright/test';
import { press, seeToast } from './locators.ts';
import { CLIENT, newStudent, signedIn } from './students.ts';
import { bottomTab, expect, test } from './test.ts';

const STUDENT = newStudent();
const LEAVER = newStudent();

test.use(signedIn(STUDENT));

test('a student changes name and avatar', async ({ page, service }) => {
  await page.goto('/setting');
  await press(page, '个人信息');

  await press(page, `昵称 ${STUDENT.nicker}`);
  await press(page, '清空');
  await seeToast(page, '昵称不能为空！！', press(page, '保存'));
  await page.getByPlaceholder('请输入昵称').fill('远方的海');
  await service.change('v1/user/profile/update', { status: 500, times: 1 });
  await seeToast(page, /500/, press(page, '保存'));
  await press(page, '保存');
  await press(page, '昵称 远方的海');
  await expect(page.getByPlaceholder('请输入昵称')).toHaveValue('远方的海');
  await press(page, '返回');

  const avatar = page.getByRole('button', { name: '头像' }).locator('img');
  await press(page, '头像');
  await press(page, '从手机相册选取');
  const picker = page.waitForEvent('filechooser');
  await press(page, '继续');
  await (await picker).setFiles('src/assets/searchhot_1.png');
  await press(page, '完成');
  await expect(avatar).toHaveAttribute('src', /\/files\//);
  await expect(avatar).toHaveJSProperty('naturalWidth', 300);

  await page.reload();
  await expect(page.getByText('远方的海')).toBeVisible();
  await expect(avatar).toHaveAttribute('src', /\/files\//);
});

test('a birth date is asked for once', async ({ page }) => {
  await page.goto('/usersetting');
  await press(page, '出生日期');
  await page.getByRole('dialog').getByLabel('出生日期').fill('2003-05-17');
  await press(page, '确定');
  await expect(page.getByText('您的生日是2003-05-17')).toBeVisible();
  await press(page, '确定');
  const row = page.getByText('2003年05月17日');
  await row.tap();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

/** The login opens by itself, and nothing more is sent in the name of whoever was signed in. */
async function expectSignedOut(
  page: Page,
  service: { requests(): Promise<object[]> },
  token: string,
) {
  await expect(page).toHaveURL(/login/);
  const before = (await service.requests()).length;
  await page.reload();
  await expect(page.getByPlaceholder('请输入手机号')).toBeVisible();
  const later = (await service.requests()).slice(before);
  expect(later.length).toBeGreaterThan(0);
  expect(JSON.stringify(later)).not.toContain(token);
}

test('a student chooses notices and logs out', async ({ page, service }) => {
  await service.change('notice/msgSetting/index', { status: 500, times: 1 });
  await page.goto('/setting');
  await press(page, '消息设置');
  await press(page, '刷新');

  const all = page.getByRole('switch', { name: '关注院校更新' });
  const part = page.getByRole('switch', { name: '录取案例' });
  await service.change('notice/msgSetting/edit', {
    answer: { code: 1, message: '稍后再试' },
    times: 1,
  });
  await seeToast(page, '稍后再试', part.tap());
  await expect(part).toBeChecked();
  await part.tap();
  await expect(part).not.toBeChecked();
  await all.tap();
  await expect(part).toBeHidden();
  await expect(all).not.toBeChecked();

  await press(page, '返回');
  await press(page, '退出登录');
  await press(page, '退出');
  await expect(bottomTab(page, '首页')).toHaveCount(1);
  await expectSignedOut(page, service, STUDENT.token);
});

test.describe('deleting the account', () => {
  test.use(signedIn(LEAVER));

  test('takes a reason at most', async ({ page, service }) => {
    await page.goto('/deregister');
    await press(page, '申请注销');
    await page.getByRole('radio', { name: '隐私考虑' }).tap();
    await page.getByPlaceholder('请输入其他原因').fill('已经拿到录取');
    await press(page, '确定注销');
    await expect(page.getByText('您的注销申请已提交!')).toBeVisible();
    const [request] = await service.requests('v1/user/deregister');
    expect(request?.fields).toMatchObject({ dere_reason_num: '99', dere_reason: '已经拿到录取' });
    await expectSignedOut(page, service, LEAVER.token);
  });
});

test.describe('a client with a contract', () => {
  test.use(signedIn(CLIENT));

  test('keeps the account', async ({ page }) => {
    await page.goto('/deregister');
    await seeToast(page, /您当前为签约状态/, press(page, '申请注销'));
    await expect(page.getByText('账号一旦注销完成，将无法恢复；')).toBeVisible();
  });
});
