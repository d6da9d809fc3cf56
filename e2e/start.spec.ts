import type { Page } from '@playwright/test';
import { STUDENT, signedIn } from './students.ts';
import { expect, bottomTab as tab, test } from './test.ts';

const TABS = ['首页', '院校', 'OFFER', '发现', '我的'];
/** Ids of pages and taps, as records carry them. */
const [LAUNCH, HOME, REPORT] = ['124', '1', '26'];
const [PUSH_TAPPED, CARD_TAPPED] = ['341', '272'];

const press = (page: Page, name: string) => page.getByRole('button', { name }).tap();

async function expectTabs(page: Page) {
  for (const name of TABS) await expect(tab(page, name)).toBeVisible();
}

/** For students, and for guests without a configuration; others are asked to log in. */
async function visitTabs(page: Page) {
  for (const name of TABS) {
    await tab(page, name).tap();
    await expect(tab(page, name)).toHaveAttribute('aria-selected', 'true');
  }
}

test.describe('a new student on Android', () => {
  test('agrees before anything is sent, and is asked once', async ({ page, service }) => {
    const picture = page.locator('#launch');
    await page.route(
      /\.js$/,
      async (route) => {
        await expect(picture).toBeVisible();
        await route.continue();
      },
      { times: 1 },
    );
    await page.goto('/');
    await press(page, '不同意');
    await expect(picture).toBeHidden();
    expect(await service.requests()).toEqual([]);
    await press(page, '同意并继续');
    await expectTabs(page);
    expect(await service.requests('v1/app/config')).toHaveLength(1);

    await page.reload();
    await expectTabs(page);
  });

  test('who gives up is asked again at the next start', async ({ page }) => {
    await page.goto('/');
    await press(page, '不同意');
    await press(page, '放弃使用');
    await expect(page.locator('html')).toBeHidden();
    await page.reload();
    await expect(page.getByRole('button', { name: '不同意' })).toBeVisible();
  });

  test('reads the agreement first', async ({ page }) => {
    await page.goto('/');
    await page.getByRole('link', { name: '《用户协议》' }).tap();
    await expect(page.frameLocator('iframe').getByRole('heading').first()).toBeVisible();
    await expect(page.getByRole('heading', { name: '用户协议' })).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(page.locator('iframe')).toHaveCount(0);
    await expect(page.getByRole('button', { name: '不同意' })).toBeVisible();
  });
});

test.describe('a wide window', () => {
  test.use(signedIn(STUDENT));

  test('shows a phone, and has the address of its screen', async ({ page }) => {
    await page.setViewportSize({ width: 1200, height: 900 });
    await page.goto('/');
    await page.frameLocator('iframe').getByRole('tab', { name: '院校', exact: true }).tap();
    await expect(page).toHaveURL('/apply');
  });
});

test('an iPhone that gets no configuration asks once more, not for ever', async ({
  page,
  service,
}) => {
  await service.change('v1/app/config', { status: 500 });
  await page.goto('/?platform=ios');
  await expectTabs(page);
  // Each launch ends with the search hints.
  await expect
    .poll(async () => (await service.requests('v1/searchkey/listforcustom')).length)
    .toBe(2);
  await page.waitForTimeout(500);
  expect(await service.requests('v1/app/config')).toHaveLength(2);
});

for (const system of ['android', 'ios']) {
  const at = (address: string) =>
    `${address}${address.includes('?') ? '&' : '?'}platform=${system}`;

  test.describe(`on ${system}`, () => {
    test('a first start shows the tabs though every request fails', async ({ page, service }) => {
      await service.change('*', { status: 500 });
      await page.goto(at('/'));
      if (system === 'android') await press(page, '同意并继续');
      await visitTabs(page);
    });

    test.describe('a student who has been here before', () => {
      test.use(signedIn(STUDENT));

      test('an address opens its screen, above the tabs', async ({ page }) => {
        await page.goto(at('/majorcourse?id=5'));
        await expect(page.getByRole('heading', { name: /课程设置/ })).toBeVisible();
        await press(page, '返回');
        await expect(tab(page, '首页')).toBeVisible();
      });

      test('pushes lead to their pages, before the start and later', async ({ page, service }) => {
        const push = (message: object) => {
          const payload = encodeURIComponent(JSON.stringify(message));
          return { payload, userInfo: { payload } };
        };
        await page.addInitScript(
          (tapped) => {
            // The phone keeps the tap until the app listens.
            const markPushBridgeReady = () =>
              dispatchEvent(
                new CustomEvent('native:receiveRemoteNotification', { detail: tapped }),
              );
            Object.assign(globalThis, { nativeModules: { GetuiModule: { markPushBridgeReady } } });
          },
          { type: 'notificationClicked', ...push({ type: 'HTML', extra: 'report' }) },
        );
        await page.goto(at('/'));
        await expect(page).toHaveURL(/report/);
        // A second address within a second counts as a double tap.
        await page.waitForTimeout(1000);

        await page.evaluate(
          (detail) =>
            dispatchEvent(new CustomEvent('native:receiveRemoteNotification', { detail })),
          { type: 'payload', ...push({ title: '录取捷报', extra: 'majorcourse?id=5' }) },
        );
        await page.getByText('录取捷报').tap();
        await expect(page).toHaveURL(/majorcourse\?id=5/);
        await expect(page.getByText('录取捷报')).toBeHidden();

        const records = async () =>
          (await service.requests('api/behavior/user')).map(
            ({ fields }) => fields.button_id || fields.page,
          );
        await expect.poll(records).toContain(CARD_TAPPED);
        const inOrder = async () =>
          [...new Set(await records())].filter((id) =>
            [LAUNCH, HOME, PUSH_TAPPED, REPORT].includes(String(id)),
          );
        await expect.poll(inOrder).toEqual([LAUNCH, HOME, PUSH_TAPPED, REPORT]);
      });

      test('after a crash the app begins at its tabs, as it was', async ({ page, service }) => {
        await page.goto(at('/demo?sample=crash'));
        await press(page, '出错');
        await press(page, '重新启动');
        await expectTabs(page);
        expect(await service.requests('v1/app/config')).toHaveLength(1);
      });
    });
  });
}

test.describe('the developer tools', () => {
  const apiHost1 = process.env.EXPO_PUBLIC_TEST_API_BASE;
  test.use({ stored: { isAgreeAgreement: true, user: STUDENT, apiHost1 } });

  test('show what the app does on a test server, but no token', async ({ page }) => {
    await page.goto('/');
    await press(page, '开发者工具');
    const tools = page.getByRole('dialog', { name: '开发者工具' });
    await tools.getByText('v1/app/config').tap();
    await expect(tools).toContainText('login-setup');

    await tools.getByRole('button', { name: '存储' }).tap();
    await tools.getByText('user', { exact: true }).tap();
    await expect(tools).toContainText(STUDENT.mobile);
    await expect(tools).not.toContainText(STUDENT.token);
  });
});
