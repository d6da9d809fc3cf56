/*
 * Checks the records of what a student does: that a shown page is reported once with signature and
 * identity, that a tap made offline is reported later, and that an award in the answer is
 * displayed. The first two run once per system, and all of them use the same stored student. The
 * tests read what the service received, so they poll until a record has arrived.
 */
import { seeToast } from './locators.ts';
import { STUDENT, signedIn } from './students.ts';
import { bottomTab, expect, test } from './test.ts';

const BEHAVIOUR = 'api/behavior/user';
const ME = '5';

for (const system of ['android', 'ios']) {
  test.describe(`on ${system}`, () => {
    test.use(signedIn(STUDENT));
    // The plain address stands for android, as the devicetype expected below shows; only ios has
    // to be named.
    const at = (path: string) => (system === 'ios' ? `${path}?platform=ios` : path);

    test('a shown page is recorded once, signed and under the student’s name', async ({
      page,
      service,
    }) => {
      await page.goto(at('/'));
      await bottomTab(page, '我的').tap();
      await expect(page.getByText('我的选校清单')).toBeVisible();
      const shown = async () =>
        (await service.requests(BEHAVIOUR)).filter(
          ({ fields }) => fields.page === ME && fields.type === '0',
        );
      await expect.poll(shown).toHaveLength(1);
      const [record] = await shown();
      expect(record?.fields.sign).toMatch(/^[0-9a-f]{32}$/);
      expect(record?.headers).toMatchObject({
        authorization: STUDENT.token,
        uid: String(STUDENT.id_guest),
        appkey: 'halvenor',
        devicetype: system,
        deviceid: expect.stringMatching(/\d/),
      });
    });

    test('what was done without a network is recorded once it is back', async ({
      page,
      context,
      service,
    }) => {
      test.slow();
      await page.goto(at('/'));
      await bottomTab(page, '我的').tap();
      await expect(page.getByText('我的选校清单')).toBeVisible();
      const tapped = async () =>
        (await service.requests(BEHAVIOUR)).filter(({ fields }) => fields.button_id === '10');
      // Cut off on its way, this one would be sent twice.
      await expect.poll(tapped).toMatchObject([{ code: 0 }]);
      await context.setOffline(true);
      // Leaving the tab and coming back makes a second tap on 我的, this time without a network.
      await bottomTab(page, '首页').tap();
      await bottomTab(page, '我的').tap();
      await expect(page.getByText('我的选校清单')).toBeVisible();
      await expect(page.getByRole('alert')).toHaveCount(0);

      await context.setOffline(false);
      // One record from before the cut and one from during it make two. The longer timeout leaves
      // room for a delayed attempt to send.
      await expect.poll(tapped, { timeout: 40_000 }).toHaveLength(2);
    });
  });
}

test.describe('an award', () => {
  test.use(signedIn(STUDENT));

  test('shows wherever the server grants it', async ({ page, service }) => {
    await service.change(BEHAVIOUR, {
      answer: { code: 0, data: { integral: { msg: '浏览奖励 +', integral: 5 } } },
    });
    // The notice joins the answer's text and number: "浏览奖励 +" and 5.
    await seeToast(page, '浏览奖励 +5', page.goto('/setting'));
  });
});
