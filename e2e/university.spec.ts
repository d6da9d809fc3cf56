import type { Page } from '@playwright/test';
import { topButton } from './locators.ts';
import { newStudent, signedIn } from './students.ts';
import { expect, test } from './test.ts';

const CASES = 'mini/v2/case/scrollList';

const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

/** The service remembers what each student follows. */
const user = newStudent();

test.use(signedIn(user));

test('a student reads a university to its last section, and goes on to its programmes, album and country', async ({
  page,
  service,
}) => {
  test.slow();
  await page.goto('/');
  // What stands in until the server has answered opens nothing.
  await page
    .getByRole('button', { name: /^学校 (?!为你推荐)/ })
    .first()
    .tap();
  await expect(page.getByText('外  文  名')).toBeVisible();

  await page.goto('/univ?id=1');
  await topButton(page, /关注$/).tap();
  await expect(topButton(page, '已关注')).toBeVisible();
  await expect(page.getByText('已加入选校清单')).toBeVisible();

  await page.mouse.move(187, 500);
  await page.mouse.wheel(0, 200);
  for (const name of ['专业列表', '择校理由', '视频讲座', '留学资讯', '成功案例']) {
    await page.getByRole('tab', { name }).tap();
    await expect
      .poll(async () => (await heading(page, name).boundingBox())?.y)
      .toBeCloseTo(109, -1);
    await expect(page.getByRole('tab', { name, selected: true })).toBeVisible();
  }
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    const pages = (await service.requests(CASES)).filter(({ fields }) => fields.univ_id === '1');
    expect(pages.map(({ fields }) => fields.page)).toContain('2');
  }).toPass({ intervals: [300] });

  await page.getByRole('tab', { name: '专业列表' }).tap();
  await topButton(page, /查看全部\d+个专业/).tap();
  await topButton(page, '筛选').tap();
  await page.getByRole('checkbox', { name: '金融', exact: true }).tap();
  await topButton(page, /^查看（/).tap();
  await expect(page.getByText('本校暂无符合的专业，为您推荐其他学校符合的专业')).toBeVisible();
  await expect(page.getByText('历史搜索')).toBeVisible();
  await topButton(page, '金融').tap();
  await expect(topButton(page, '筛选')).toBeVisible();
  await topButton(page, '返回').tap();

  await page.getByRole('tab', { name: '学校简介' }).tap();
  await topButton(page, '相册').tap();
  await topButton(page, '中央草坪').tap();
  await expect(page.getByText('2/10')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByText('2/10')).toBeHidden();
  await topButton(page, '返回').tap();

  await topButton(page, '英国').tap();
  await expect(heading(page, '英国服务保障')).toBeAttached();
});

test('a link opens a university at a section, also after a refusal', async ({ page, service }) => {
  const refusal = { code: 1, message: '服务繁忙', data: null };
  await service.change('mini/v2/university/getBaseInfo', { answer: refusal, times: 1 });
  await page.goto('/newuniv?id=18&anchor=5');
  await expect(page.getByText('服务繁忙')).toBeVisible();
  await expect(topButton(page, '返回')).toBeVisible();

  await topButton(page, '刷新').tap();
  await expect
    .poll(async () => (await heading(page, '视频讲座').boundingBox())?.y)
    .toBeCloseTo(109, -1);
});
