import { drag } from './finger';
import { expect, test } from './test';

const PATH = 'mini/v2/university/index';

test('a list loads to its end, and anew after a pull by finger or wheel', async ({
  page,
  service,
}) => {
  await page.goto('/demo?sample=lists&platform=ios');
  const count = page.getByLabel('记录');
  const pages = async () => (await service.requests(PATH)).map(({ fields }) => Number(fields.page));
  // Waits until the start picture is gone, which would take the finger's touches.
  await page.getByRole('button', { name: '全部' }).tap();
  await expect(count).toHaveText('20/60');

  await drag(page, [180, 300], [180, 500], 100);
  await expect.poll(pages).toEqual([1, 1]);
  await page.mouse.move(180, 500);
  await page.mouse.wheel(0, -120);
  await expect.poll(pages).toEqual([1, 1, 1]);

  await expect(async () => {
    await page.mouse.wheel(0, 1000);
    await expect(count).toHaveText('60/60', { timeout: 100 });
  }).toPass({ intervals: [100] });
  expect(await pages()).toEqual([1, 1, 1, 2, 3]);
  await expect(page.getByText('没有更多数据了')).toBeVisible();
});
