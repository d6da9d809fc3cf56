/*
 * Walks a client through a programme's page, from the GPA check to dates, courses and admitted
 * cases, and checks which codes the contact buttons of a case send. A name can occur several times
 * in the document, and Playwright refuses to act on an ambiguous match. The helpers therefore take
 * the last match or drop what is hidden.
 */
import type { Page } from '@playwright/test';
import { CLIENT, signedIn } from './students.ts';
import { expect, test } from './test.ts';

test.use(signedIn(CLIENT));

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();
const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name }).last();
const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true });

test('a student checks the GPA, reads rounds and courses, and sees who got in', async ({
  page,
}) => {
  await page.goto('/major?id=1');
  await expect(
    shown(page, /^深圳大学申请帝国理工学院管理学理学硕士的GPA分数要求为 90/),
  ).toBeVisible();
  await button(page, '重新选择本科院校').tap();
  await page.getByPlaceholder('请输入本科学校').fill('青岛');
  await page.getByRole('option', { name: '青岛大学', exact: true }).tap();
  await expect(shown(page, '帝国理工学院管理学理学硕士不接受青岛大学的申请')).toBeVisible();

  // The heading must have risen above 130 pixels, which shows that the tab scrolled the page. A
  // heading pushed out at the top would pass that too, so being in view is checked as well.
  const goTo = async (name: string) => {
    await page.getByRole('tab', { name, exact: true }).tap();
    await expect.poll(async () => (await heading(page, name).boundingBox())?.y).toBeLessThan(130);
    await expect(heading(page, name)).toBeInViewport();
    await expect(page.getByRole('tab', { name, exact: true, selected: true })).toBeVisible();
  };
  await goTo('申请时间');
  await expect(page.getByText('Round 2 截止', { exact: true })).toBeInViewport({ ratio: 1 });
  await page.getByRole('tab', { name: '提前批' }).tap();
  await expect(page.getByText('Round 2 截止', { exact: true })).toBeHidden();

  await goTo('课程设置');
  await button(page, '查看更多课程设置').tap();
  await expect(heading(page, '管理学理学硕士课程设置')).toBeVisible();
  await page.getByRole('radio', { name: '数据分析方向' }).tap();
  const search = page.getByRole('textbox', { name: '请输入想要搜索的课程' });
  // The choice scrolls the list, a moment later.
  const expectPinned = () =>
    expect.poll(async () => (await search.boundingBox())?.y).toBeLessThan(10);
  await expectPinned();
  await search.tap();
  await page.keyboard.type('DATA');
  await expect(button(page, '展开课程概览')).toBeVisible();
  await expect(shown(page, /^MANA\d+$/)).toHaveCount(2);
  await expect(search).toBeFocused();
  // The search leaves only two courses, which shortens the list; the box must keep its focus and
  // its place at the top all the same.
  await expectPinned();
  await expect(shown(page, '数据可视化').first()).toBeInViewport();
  await button(page, '返回').tap();

  await goTo('成功案例');
  await shown(page, /南京大学萧同学的管理申请/).tap();
  await button(page, '点击查看大图').tap();
  await expect(page.getByRole('dialog', { name: 'Offer展示' })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog', { name: 'Offer展示' })).toBeHidden();
  // The word boundary keeps id=1 from matching an address with id=10.
  await expect(page).toHaveURL(/newcase\?id=1\b/);

  // Tapping the case already open only brings a notice; another case changes the address, and the
  // mark moves with it.
  await button(page, /当前Offer/).tap();
  await expect(page.getByText('已经是当前offer了～')).toBeVisible();
  await button(page, /^布里斯托大学管理学理学硕士/).tap();
  await expect(page).toHaveURL(/newcase\?id=3\b/);
  await expect(button(page, /布里斯托大学管理学理学硕士.*当前Offer/)).toBeVisible();
});

test('the code of a link to a case takes the place of its buttons’ own', async ({
  page,
  service,
}) => {
  // The first address has no code, so the button's own 1017 is sent. In the second, 77 and adviser
  // 3 come from the link.
  for (const address of ['/newcase?id=1', '/newcase?id=1&t=77&adviser_id=3']) {
    await page.goto(address);
    await button(page, /^加微信/).tap();
    await expect(page.getByRole('dialog')).toBeVisible();
  }
  const asked = () => service.requests('wecom/acquisition/getAdviserCustomAcquisitionV2');
  // Matching against a list also fixes its length and order: one request for each press.
  await expect
    .poll(asked)
    .toMatchObject([
      { fields: { t: '1017', channel_code: '1079201', click_scene: 'offer', click_scene_id: '1' } },
      { fields: { t: '77', adviser_id: '3' } },
    ]);
});
