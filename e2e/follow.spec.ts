/*
 * Takes a new student through following a university and giving it up again, and checks that the
 * home screen and the university's page agree at each end. Following changes what the account
 * holds, hence a new student for each test.
 */
import { EACH_A_NEW_STUDENT } from './students.ts';
import { bottomTab, expect, test } from './test.ts';

test.use(EACH_A_NEW_STUDENT);

test('a new student joins a recommendation, reads its updates and gives it up on its page', async ({
  page,
  service,
}) => {
  test.slow();
  // Passes over hidden buttons of the same name and takes the first that can be seen.
  const button = (name: string | RegExp) =>
    page.getByRole('button', { name, exact: true }).filter({ visible: true }).first();
  const update = { id: 1, feeds_type: 1, college_id: 1, module_type: 8, name: '帝国理工学院' };
  await service.change('focus/frontend/home/recommendFeeds', {
    answer: { code: 0, message: '', data: { list: [update] } },
  });
  await page.goto('/home?tab=1');
  await button('加入选校').tap();
  await expect(button('已加入')).toBeVisible();

  await bottomTab(page, '我的').tap();
  await bottomTab(page, '首页').tap();
  await expect(button('更多操作')).toBeVisible();
  await button(/^帝国理工学院 \d{4}-/).tap();
  await expect(button('查看学校详情')).toBeVisible();
  await expect(async () => {
    await page.mouse.move(187, 500);
    await page.mouse.wheel(0, 2_000);
    // A second request shows that scrolling has fetched more updates.
    expect((await service.requests('focus/frontend/home/detailIndex')).length).toBeGreaterThan(1);
  }).toPass();

  await button('已加入').tap();
  await button('狠心移出').tap();
  await expect(button('加入选校')).toBeVisible();
  await button('返回').tap();
  await expect(page.getByText('您可能感兴趣的内容')).toBeVisible();
  await expect(button('更多操作')).toBeHidden();

  // A fresh load proves that the server has dropped the university too.
  await page.goto('/univ?id=1');
  await expect(button('关注')).toBeVisible();
});
