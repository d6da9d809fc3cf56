import { watchTotals } from './filteredLists.ts';
import { drag } from './finger';
import { CLIENT, signedIn } from './students.ts';
import { expect, test } from './test';

test.use(signedIn(CLIENT));

test('a knob filters when it is let go, and never when a chip moves it', async ({
  page,
  service,
}) => {
  const totals = watchTotals(page, 'v3/collegeapp/majors2');
  await page.goto('/apply?tab=1&platform=ios');
  await expect.poll(totals).toEqual([400]);
  await page.getByRole('button', { expanded: false }).filter({ hasText: '更多' }).tap();
  await page.getByRole('checkbox', { name: '10-15万' }).tap();

  const centre = async (name: string): Promise<[number, number]> => {
    const knob = page.getByRole('slider', { name });
    // A trial waits until it has come to rest.
    await knob.tap({ trial: true });
    const box = await knob.boundingBox();
    if (!box) throw new Error(`no knob ${name}`);
    return [box.x + box.width / 2, box.y + box.height / 2];
  };
  const [from, y] = await centre('最低');
  const [to] = await centre('最高');
  await drag(page, [to, y], [to + (to - from), y]);
  await expect(page.getByText('10-20万')).toBeVisible();

  // A mouse would sooner drag a picture away than move what it lies on.
  await page.mouse.move(from, y);
  await page.mouse.down();
  await page.mouse.move(from - (to - from) * 0.9, y, { steps: 5 });
  await page.mouse.up();
  await expect(page.getByText('5-20万', { exact: true })).toBeVisible();

  const bounds = { edu_fee_min: '100000' };
  await expect
    .poll(async () =>
      (await service.requests('v3/collegeapp/filtercount')).map(({ fields }) => fields),
    )
    .toMatchObject([
      { ...bounds, edu_fee_max: '150000', edu_fee: '1' },
      { ...bounds, edu_fee_max: '200000' },
      { edu_fee_min: '50000', edu_fee_max: '200000' },
    ]);
});
