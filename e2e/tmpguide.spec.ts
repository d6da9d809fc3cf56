import { expect, test } from './test.ts';

test.use({ stored: { isAgreeAgreement: true } });
test.setTimeout(60000);
test('guide from a login', async ({ page, service }) => {
  await service.change('app/v2/newerPop/check', {
    answer: { code: 0, message: '', data: { show_pop: 1, guide_type: 'case', show_reason: '' } },
  });
  await page.goto('/');
  await page.waitForTimeout(2500);
  await page.screenshot({ path: '/tmp/pg/h0.png' });
  await page.getByText('去登录').last().tap();
  await page.waitForTimeout(1500);
  await page.screenshot({ path: '/tmp/pg/h01.png' });
  await page.getByText('账号密码登录').last().tap();
  await page.waitForTimeout(500);
  await page.screenshot({ path: '/tmp/pg/h1.png' });
  const inputs = page.locator('input:visible');
  await inputs.nth(0).fill('13800000001');
  await inputs.nth(1).fill('student1');
  await page
    .getByRole('checkbox')
    .last()
    .tap()
    .catch(() => {});
  await page.screenshot({ path: '/tmp/pg/h2.png' });
  await page.getByRole('button', { name: /登录/ }).last().tap();
  await page.waitForTimeout(3000);
  await page.screenshot({ path: '/tmp/pg/h3.png' });
  await page.getByRole('button', { name: '关闭' }).last().tap();
  await page.waitForTimeout(800);
  await page.screenshot({ path: '/tmp/pg/h4.png' });
  await page.getByRole('button', { name: '我知道了' }).tap();
  await page.waitForTimeout(800);
  console.log(
    await page.evaluate(() => [
      localStorage.showGuideModalStatus,
      localStorage.showHomeGuideEntryStatus,
    ]),
  );
  await page.reload();
  await page.waitForTimeout(3000);
  await page.screenshot({ path: '/tmp/pg/h5.png' });
  await expect(page.getByRole('button', { name: '我知道了' })).toHaveCount(0);
});
