/*
 * These tests check when lists ask for their pages: at the start, after a pull, on scrolling and
 * when the screen isn't full. They compare the page numbers that reached the service, or count
 * rows, since a repeated or skipped page may not be visible otherwise.
 */
import { drag } from './finger';
import { CLIENT, signedIn } from './students.ts';
import { expect, test } from './test';

const PATH = 'app/collection/articles';

test.use(signedIn(CLIENT));

test('a list loads to its end, and anew after a pull by finger or wheel', async ({
  page,
  service,
}) => {
  await page.route(`**/${PATH}`, (route) => {
    // Skips whatever stands between the field's name and its number, so `page=2` gives 2. One
    // digit is enough for three pages.
    const asked = Number(/page\W+(\d)/.exec(route.request().postData() ?? '')?.[1]);
    // Page 2 gets the ids 21 to 40, so row 60 is the last of page 3.
    const rows = Array.from({ length: 20 }, (_, index) => (asked - 1) * 20 + index + 1);
    const data = rows.map((id) => ({ id, time: '今天', title: `第${id}条快讯` }));
    // The request still goes to the service, which is what lets `pages` count it. Only the body is
    // replaced.
    return route
      .fetch()
      .then((response) =>
        route.fulfill({ response, json: { code: 0, data: { data, total: 60, last_page: 3 } } }),
      );
  });
  await page.goto('/studyabroadnews?platform=ios');
  const pages = async () => (await service.requests(PATH)).map(({ fields }) => Number(fields.page));
  // Waits until the start picture is gone, which would take the finger's touches.
  await page.getByText('第1条快讯').tap({ trial: true });
  expect(await pages()).toEqual([1]);

  await drag(page, [180, 300], [180, 500], 100);
  await expect.poll(pages).toEqual([1, 1]);
  // A pull counts only once the one before it has been answered.
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await page.mouse.move(180, 500);
  // At the top of the list, turning the wheel upwards counts as a pull.
  await page.mouse.wheel(0, -120);
  await expect.poll(pages).toEqual([1, 1, 1]);

  await expect(async () => {
    await page.mouse.wheel(0, 1000);
    await expect(page.getByText('已加载全部内容')).toBeInViewport({ timeout: 100 });
  }).toPass({ intervals: [100] });
  await expect(page.getByText('第60条快讯')).toBeVisible();
  // The start and two pulls ask for page 1, then 2 and 3 follow once each, and nothing is asked
  // beyond the end.
  expect(await pages()).toEqual([1, 1, 1, 2, 3]);
});

/**
 * Carries its text under two names, so one row serves both kinds of list.
 */
const ROW = { id: 1, time: '今天', title: '只有一条', job_name: '只有一条' };
const SHORT = [
  ['studyabroadnews', PATH],
  // Its header shrinks, so that even an empty list is longer than the screen.
  ['intern', 'internship/list'],
] as const;

for (const [address, path] of SHORT) {
  test(`${address}: pages that leave room on the screen bring the next by themselves`, async ({
    page,
    service,
  }) => {
    const data = { data: [ROW], last_page: 3 };
    await service.change(path, { answer: { code: 0, data }, delay: 300 });
    await page.goto(`/${address}`);
    // The same row comes with each page, so three copies mean that three pages were loaded,
    // without any scrolling.
    await expect(page.getByText('只有一条')).toHaveCount(3);
  });
}
