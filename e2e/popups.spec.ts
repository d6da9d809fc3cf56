/*
 * Checks which sheets, ads and offers appear over the app, in what order and how often, for a
 * guest and for a student. The outer loop builds the whole suite once per system, and every
 * address gets that system added. Tests set the service's answers before the page load that should
 * use them, and move the page's own clock where something depends on time. Sheets are closed one
 * by one, because what is due next waits for them.
 */
import { PROGRAMMES } from '../service/data/programmes.ts';
import { contentUrl } from '../service/hosts.ts';
import { press, seeToast, topButton } from './locators.ts';
import { logIn, newNumber, newStudent, STUDENT } from './students.ts';
import { expect, test } from './test.ts';

/** In group "a", which no invitation to log in greets. */
const DEVICE = { isAgreeAgreement: true, browserDeviceId: 'phone-1' };

/**
 * Wraps the data in the envelope of a successful answer, with code 0, as service.change expects
 * it.
 */
const answer = (data: unknown) => ({ answer: { code: 0, message: '', data } });

const AD = { type: 2, ad: { id: 6, img: contentUrl('ads/popup.png'), url: '' } };
/**
 * The end lies far ahead, so the ad does not run out whenever the tests are run.
 */
const LAUNCH_AD = { id: 5, img: contentUrl('ads/landing.png'), url: '0', end_time: '2099-01-01' };

for (const system of ['android', 'ios']) {
  // Picks the right joiner: "/" becomes "/?platform=ios", while "/newcase?id=2" becomes
  // "/newcase?id=2&platform=ios".
  const at = (address: string) =>
    `${address}${address.includes('?') ? '&' : '?'}platform=${system}`;

  test.describe(`on ${system}`, () => {
    test.describe('a guest', () => {
      test.use({ stored: DEVICE });

      test('who logs in is shown around once', async ({ page, service }) => {
        await service.change('app/v2/newerPop/check', answer({ show_pop: 1, guide_type: 'plan' }));
        await page.goto(at('/'));
        await press(page, /去登录/);
        await logIn(page, STUDENT.mobile);

        await expect(topButton(page, '好呀，去看看～')).toBeVisible();
        await press(page, '关闭');
        await press(page, '我知道了');
        await expect(topButton(page, '我知道了')).toBeHidden();

        // What comes last on the home tab shows that nothing else was due.
        await service.change('v1/app/popup_new', answer(AD));
        // The test does not take back the answer with show_pop 1, so it is no change of that
        // answer that keeps the tour away after the reload.
        await page.reload();
        await expect(topButton(page, '查看详情')).toBeVisible();
        await expect(page.getByRole('dialog')).toHaveCount(1);
      });

      test('at night fills in a form to be called back', async ({ page, service }) => {
        const phone = newNumber();
        // Half past eleven at night in the page, whatever the real time is. The clock must be set
        // before the page is opened, so that its scripts start with it.
        await page.clock.install({ time: '2026-12-27T23:30:00+08:00' });
        await page.goto(at('/newcase?id=2'));
        await press(page, '预约咨询');

        // Typing goes to whatever has the focus, so this also needs the tap to have put the focus
        // into the field.
        const fill = async (field: string, text: string) => {
          await page.getByPlaceholder(field).tap();
          await page.keyboard.type(text);
        };
        // Each pair holds an objection and the step that removes it. The order has to be the one
        // in which the form complains, since every press names the first thing still missing. The
        // steps are functions, so none runs before its objection has been seen.
        const STEPS: [string, () => Promise<void>][] = [
          ['请填写手机号!', () => fill('请输入手机号', phone)],
          [
            '请选择本科院校学院!',
            async () => {
              await fill('请输入选择本科院校学院', '南京');
              const form = page.getByRole('dialog');
              await form.getByText('南京大学', { exact: true }).tap();
            },
          ],
          ['请选择本科入学年份！', () => page.getByRole('radio').first().tap()],
          [
            '请选择至少一个留学意向地区！',
            () => page.getByRole('checkbox', { name: '英国' }).tap(),
          ],
        ];
        for (const [objection, mend] of STEPS) {
          await seeToast(page, objection, press(page, '立即预约'));
          await mend();
        }
        await seeToast(page, '预约成功', press(page, '立即预约'));
        await expect(topButton(page, '立即预约')).toBeHidden();
        // The first request recorded is the one compared, so a form sent off before phone and
        // school were filled in would fail here.
        const [lead] = await service.requests('clue/addcluebym');
        expect(lead?.fields).toMatchObject({ phone, school: '南京大学' });
      });
    });

    test.describe('a student', () => {
      // The student is created while the suite is being set up, not anew in each test.
      test.use({ stored: { ...DEVICE, user: newStudent() } });

      test('sees a launch ad once, and what else is due after it', async ({ page, service }) => {
        await service.change('v1/app/ads/landing', answer([LAUNCH_AD]));
        await service.change('v1/app/popup_new', answer(AD));
        await page.goto(at('/'));
        const skip = topButton(page, /^跳过 \d$/);
        // The text holds the seconds left, so a change from, say, 5 to 4 proves that the countdown
        // runs.
        const seconds = String(await skip.textContent());
        await expect(skip).not.toHaveText(seconds);
        await expect(topButton(page, '查看详情')).toBeHidden();
        await skip.tap();
        await expect(topButton(page, '查看详情')).toBeVisible();

        await page.reload();
        // The launch ends with them.
        await expect
          .poll(async () => (await service.requests('v1/searchkey/listforcustom')).length)
          .toBe(2);
        // Only after the second launch is over does a missing ad mean anything; earlier it could
        // still have come.
        await expect(skip).toHaveCount(0);
      });

      test('is offered a call at the third page read, once the sheets have gone', async ({
        page,
        service,
      }) => {
        const mission = { id: 32, status: 1, work_object: 4, num: 3 };
        await service.change('v1/setting/baseSetting', answer({ market: [mission] }));
        await page.clock.install();
        // Opens a page, waits until its share button is there, and lets four seconds pass on the
        // page's clock, which makes it count as read without a real wait.
        const read = async (address: string) => {
          await page.goto(at(address));
          await topButton(page, '分享').waitFor();
          await page.clock.runFor(4000);
        };
        await read('/newuniv?id=7');
        await press(page, '更多');
        await expect(topButton(page, '首页')).toBeVisible();
        await page.keyboard.press('Escape');
        await press(page, '学费说明');
        await expect(topButton(page, '确认')).toBeVisible();
        await page.keyboard.press('Escape');
        await expect.poll(() => service.requests('v1/setting/baseSetting')).not.toHaveLength(0);

        await read('/newmajor?id=22');
        // Two pages have been read and the mission asks for three, so the service must not have
        // been consulted yet.
        expect(await service.requests('app/front/adviser/ruleJudge')).toEqual([]);

        const sheet = topButton(page, '复制链接');
        // Holds the request back until the share sheet is open. The answer then surely arrives
        // while a sheet is in the way, which is the case to be tested.
        await page.route('**/ruleJudge', async (route) => {
          await sheet.waitFor();
          await route.continue();
        });
        const judged = page.waitForResponse('**/ruleJudge');
        await read('/newuniv?id=1');
        await press(page, '分享');
        await judged;
        // Two more seconds pass with the sheet open, and the offer must still hold back. Escape
        // then clears the way for it.
        await page.clock.runFor(2000);
        await expect(topButton(page, '立即咨询')).toBeHidden();
        await page.keyboard.press('Escape');
        await seeToast(page, '提交成功，顾问将尽快联系您', press(page, '立即咨询'));

        // Once the offer has been used, both sheets must open as before.
        await press(page, '更多');
        await expect(topButton(page, '首页')).toBeVisible();
        await page.keyboard.press('Escape');
        await press(page, '分享');
        await expect(sheet).toBeVisible();
      });

      test('who reads three programmes follows them at once', async ({ page }) => {
        await page.clock.install();
        await page.goto(at('/schoolmajorlist?id=1'));
        for (const { id, cname } of PROGRAMMES.slice(0, 3)) {
          // The first programme has id 1 and is opened straight from the list; before each later
          // one the test goes back.
          if (id > 1) await press(page, '返回');
          await page.getByText(cname, { exact: true }).filter({ visible: true }).last().tap();
          await expect(page).toHaveURL(new RegExp(`newmajor\\?id=${id}`));
          // The tap waits for the programme's heading, so the six seconds are spent on the
          // programme and not on the list.
          await page.getByRole('heading', { name: cname }).tap();
          await page.clock.runFor(6000);
        }
        await seeToast(page, /^添加成功/, press(page, '批量添加选校（选中项）'));
      });
    });
  });
}
