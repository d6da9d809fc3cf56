import type { Page, Route } from '@playwright/test';
import { button, seeToast } from './locators.ts';
import { logIn, newStudent, signedIn } from './students.ts';
import { bottomTab, expect, test } from './test.ts';

const tick = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true }).tap();
const tab = (page: Page, name: RegExp) => page.getByRole('tab', { name });

test.describe('a report', () => {
  test.use(signedIn(newStudent()));

  test('is made, filtered and read', async ({ page, service }) => {
    await page.goto('/');
    await button(page, /星澜选校/).tap();
    await button(page, '请输入本科学校').tap();
    await page.getByPlaceholder('请输入学校名称').fill('成都');
    await button(page, '成都理工大学').tap();
    await expect(page.getByText('暂未提供该学校的选校服务')).toBeVisible();
    await page.getByPlaceholder('请输入学校名称').fill('南京');
    await button(page, '南京大学').tap();
    await button(page, /^金融学/).tap();
    await page.getByPlaceholder(/GPA/).fill('85');
    await button(page, '提交').tap();

    const schools = button(page, /推荐专业/);
    await expect(schools).toHaveCount(10);
    await schools.last().scrollIntoViewIfNeeded();
    await expect(schools.nth(10)).toBeAttached();

    await tab(page, /^主申 [1-9]/).tap();
    await button(page, '所属学校').tap();
    await page.getByRole('checkbox', { name: /曼彻斯特大学/ }).tap();
    await tab(page, /^全部/).tap();
    await page.getByRole('checkbox', { name: /曼彻斯特大学/ }).tap();
    await button(page, /^查看.*\b1\b/).tap();
    await expect(schools).toHaveCount(1);
    const gear = /冲刺|主申|稳妥/.exec(await schools.innerText())?.[0];
    await schools.tap();
    await expect(page.getByRole('tab', { selected: true })).toContainText(String(gear));
    await button(page, /查看申请要求/)
      .first()
      .tap();
    await expect(page).toHaveURL(/major\?id=/);

    await page.goto('/');
    await button(page, /星澜选校/).tap();
    await button(page, '修改信息').tap();
    await expect(page.getByPlaceholder(/GPA/)).toHaveValue('85');
    await expect(button(page, '南京大学')).toBeVisible();
    expect(await service.requests('bachelorEval/generateReportForApp')).toHaveLength(1);
  });
});

test.describe('the study preferences', () => {
  test.use(signedIn(newStudent()));

  test('reach the me tab', async ({ page }) => {
    await page.goto('/preferencesetv2');
    await button(page, '请输入本科学校').tap();
    await button(page, '北京大学').tap();
    await button(page, '请输入本科专业').tap();
    await button(page, /^金融学/).tap();
    for (const area of ['英国', '新加坡', '其它']) await tick(page, area);
    await seeToast(page, '请至少选择一个其它地区', button(page, '确定').tap());
    for (const country of ['荷兰', '德国', '法国', '瑞典', '加拿大']) await tick(page, country);
    await seeToast(page, '最多选择5个其他地区！', tick(page, '爱尔兰'));
    await button(page, '确定').tap();
    await button(page, '请选择项目方向').tap();
    await tick(page, '会计');
    await button(page, '确定').tap();
    await expect(button(page, '会计')).toBeVisible();
    await button(page, '提交').tap();
    await expect(page).toHaveURL(/innertab/);

    await page.goto('/');
    await bottomTab(page, '我的').tap();
    await expect(page.getByText(/英国.新加坡/)).toBeVisible();
  });
});

test.describe('the directions and the board', () => {
  const student = newStudent();
  test.use(signedIn(student));

  test('are saved only after they were read, also when the login ends on the open board', async ({
    page,
    service,
  }) => {
    await service.change('preference/getPreference', { status: 500, times: 1 });
    await page.goto('/preference?type=setting');
    await expect(button(page, '刷新')).toBeVisible();
    await button(page, '我选好了').tap();
    await button(page, '刷新').tap();
    await tick(page, '会计');
    await button(page, '我选好了').tap();
    await expect(button(page, '我选好了')).toBeHidden();
    expect(await service.requests('preference/create')).toHaveLength(1);

    await page.goto('/boardsetting');
    await expect(button(page, '方向偏好 会计')).toBeVisible();
    await page.getByPlaceholder('请输入选择本科院校学院').fill('南京');
    await page.getByRole('option', { name: '南京大学' }).tap();
    await page.getByRole('option', { name: /^会计学/ }).tap();
    await button(page, /^意向地区/).tap();
    await tick(page, '英国');
    await button(page, '确定').tap();
    await button(page, '完成').tap();
    await expect(button(page, '完成')).toBeHidden();
    expect(await service.requests('topmeet/collegesMajors')).toHaveLength(1);

    const refuse = async (route: Route) => {
      const response = await route.fetch();
      await button(page, '方向偏好 会计').waitFor();
      await route.fulfill({ response, json: { code: 1, message: '登录已失效', data: null } });
    };
    // One refusal signs nobody out.
    await page.route(/user\/profile\/show/, refuse, { times: 2 });
    await page.goto('/boardsetting');
    await logIn(page, student.mobile);
    await button(page, '完成').tap();
    await expect(button(page, '完成')).toBeHidden();
    const saves = await service.requests('v2/case_square/save_preference');
    const [before, after] = saves.map(({ fields }) => [fields.college_id, fields.id_clss]);
    expect(after).toEqual(before);

    await page.goto('/preferenceset');
    await expect(button(page, '地区偏好 英国')).toBeVisible();
  });
});
