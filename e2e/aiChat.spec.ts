import { chip, topButton } from './locators.ts';
import { CLIENT, newStudent, signedIn } from './students.ts';
import { bottomTab, expect, test } from './test.ts';

const STUDENT = newStudent();
const PATH = 'ai/schoolchoice';

test.describe('a new student', () => {
  test.use(signedIn(STUDENT));

  test('talks to the assistant and builds a plan', async ({ page, service }) => {
    test.slow();
    const press = (name: string | RegExp) => topButton(page, name).tap();
    const answerTo = async (text: string | RegExp) => {
      await expect(page.getByText(text)).toBeVisible();
      await expect(topButton(page, '重新推荐')).toBeVisible();
    };

    await page.goto('/');
    await bottomTab(page, '我的').tap();
    await page.getByText('选校方案', { exact: true }).tap();
    await page.getByLabel('本科学校').fill('苏州');
    await page.getByRole('option', { name: '苏州大学' }).tap();
    await page.getByLabel('本科专业').tap();
    await page.getByRole('option', { name: /^金融学/ }).tap();
    await page.getByLabel('GPA分数').fill('86');
    await press(/请选择实习经历/);
    await chip(page, '券商或投行').tap();
    await press('确定');
    await press('提交');
    await answerTo(/GPA是86分，有券商或投行的实习经历/);

    // The empty plan leads back to this conversation: another one wouldn't have the chips.
    await press(/我的选校方案/);
    await press('开始选校');
    await expect(chip(page, '英国')).toBeVisible();

    // In one go: a slow machine would let the chips' wait run out between two taps.
    await chip(page, '中国香港')
      .or(chip(page, '英国'))
      .evaluateAll((chips: HTMLElement[]) => chips.map((one) => one.click()));
    await answerTo('给我换一批英国地区、中国香港地区的');

    await press('去设置更多个人偏好');
    await chip(page, '托福').tap();
    await page.getByLabel('托福总分').pressSequentially('110');
    await press('生成选校方案');
    await answerTo('给我换一批英国地区、中国香港地区、托福110分可申请的');

    const sheet = page.getByRole('dialog');
    await press(/推荐理由$/);
    await expect(sheet.getByText(/相关实习。$/)).toBeVisible();
    await expect
      .poll(() => service.requests(`${PATH}/syncMajorRecommendReason`))
      .toMatchObject([{ code: 0 }]);
    await sheet.getByRole('button', { name: /详情/ }).tap();
    await expect(page).toHaveURL(/major/);
    await page.goBack();
    await expect(sheet.getByText(/相关实习。$/)).toBeVisible();
    expect(await service.requests(`${PATH}/sendWebsocket`)).toHaveLength(1);
    await sheet.getByRole('button', { name: '加入选校方案', exact: true }).tap();
    await expect(sheet.getByText('已加入选校方案')).toBeVisible();
    await press('关闭');
    await expect(sheet).toBeHidden();
    for (const count of [2, 3]) {
      await press('加入选校方案');
      await expect(page.getByText(`( ${count}/16 )`)).toBeVisible();
    }

    await press(/我的选校方案/);
    await press('管理');
    await page.getByRole('checkbox', { name: /硕士/ }).first().tap();
    await press('删除');
    await expect(page.getByText('项目已选2个')).toBeVisible();
    for (const name of ['方案详情', '专业对比']) {
      await page.getByRole('tab', { name }).tap();
      await press('下载');
      const saved = page.waitForEvent('download');
      await press('保存至相册');
      await saved;
    }
    for (const [from, to, firstRow] of [
      ['基本信息', '留学费用', '申请费'],
      ['留学费用', '申请要求', '学位等级'],
    ] as const) {
      await press(from);
      await page.getByRole('menuitem', { name: to }).tap();
      await expect(page.getByRole('menu')).toBeHidden();
      const top = async (text: string) =>
        (await page.getByText(text, { exact: true }).boundingBox())?.y ?? 0;
      await expect.poll(async () => (await top(to)) - (await top('已选项目'))).toBeLessThan(110);
      expect(await top(firstRow)).toBeGreaterThan((await top(to)) + 25);
    }

    const recorded = async () =>
      (await service.requests('api/behavior/user')).map(
        ({ fields }) => `${fields.page} ${fields.button_id}`,
      );
    await expect
      .poll(recorded)
      .toEqual(
        expect.arrayContaining([
          '125 351',
          '126 354',
          '126 355',
          '126 204',
          '127 356',
          '127 318',
          '127 291',
        ]),
      );

    await page.goto('/aipicklist?id=1');
    await expect(topButton(page, '重新推荐')).toBeVisible();
    expect(await service.requests(`${PATH}/getsolution`)).toHaveLength(3);
  });
});

test.describe('a long dialog', () => {
  test.use(signedIn(CLIENT));

  test('stands still while older turns are pulled in', async ({ page }) => {
    await page.goto('/aipicklist?id=1');
    await expect(topButton(page, '重新推荐')).toBeInViewport();
    const first = page.getByText('给我换一批中国香港地区、澳大利亚地区的');
    await first.evaluate((turn) => turn.scrollIntoView({ block: 'center' }));
    const before = await first.boundingBox();
    await page.mouse.move(187, 400);
    await page.mouse.wheel(0, -100);
    await expect(page.getByText('思考过程')).toHaveCount(5);
    expect((await first.boundingBox())?.y).toBeCloseTo(before?.y ?? 0, -1);
  });
});
