/*
 * Drives the filter panels of three lists in the browser and compares the number on the confirm
 * button with the totals the list requests bring back. One loop builds the same test for each list
 * out of a table; two more tests cover the group tabs inside a panel and a count request that
 * fails. The watch on the totals starts before the page is opened, so the first load is part of
 * the history that later steps compare as a whole.
 */
import { confirm, countOnButton, watchTotals } from './filteredLists.ts';
import { button, chip } from './locators.ts';
import { CLIENT, signedIn } from './students.ts';
import { expect, test } from './test';

test.use(signedIn(CLIENT));

const SCHOOLS = { address: 'searchlistv2?type=1', path: 'mini/v2/university/index', all: 60 };
const PROGRAMMES = { address: 'apply?tab=1', path: 'v3/collegeapp/majors2', all: 400 };
const CASES = { address: 'apply?tab=2', path: 'mini/v2/case/index', all: 300 };

/**
 * The label is what the button reads after confirming: two chips give the title with their number,
 * a single chip gives its own name.
 */
const LISTS = [
  { ...SCHOOLS, title: '地区', chips: ['英国', '美国'], label: '地区（2）' },
  { ...PROGRAMMES, title: '类别', chips: ['金融'], label: '金融' },
  { ...CASES, title: '背景', chips: ['985院校'], label: '985院校' },
];

for (const { address, path, all, title, chips, label } of LISTS) {
  test(`${address}: the button counts, the list follows the confirmed choice`, async ({ page }) => {
    const totals = watchTotals(page, path);
    await page.goto(`/${address}&platform=ios`);
    await expect.poll(totals).toEqual([all]);
    // The full count at the start shows that no choice is left from an earlier opening. Each chip
    // must change the confirm button before the next is tapped, so a count read afterwards takes
    // in the last chip.
    const choose = async () => {
      await button(page, title).tap();
      await expect(confirm(page)).toContainText(`${all}个`);
      for (const name of chips) {
        const before = await confirm(page).innerText();
        await chip(page, name).tap();
        await expect(confirm(page)).not.toHaveText(before);
      }
    };

    await choose();
    // This tap closes the panel without confirming, so no new total may join the list.
    await page.touchscreen.tap(180, 700);
    await expect(confirm(page)).toHaveCount(0);
    await expect(button(page, title)).toBeVisible();
    await expect.poll(totals).toEqual([all]);

    await choose();
    const count = await countOnButton(page);
    await confirm(page).tap();
    // If the button said 12 for the schools, the totals would now be 60, 12, and after the reset
    // 60, 12, 60.
    await expect.poll(totals).toEqual([all, count]);

    await button(page, label).tap();
    await button(page, '重置').tap();
    await expect(confirm(page)).toContainText(`${all}个`);
    await confirm(page).tap();
    await expect(button(page, title)).toBeVisible();
    await expect.poll(totals).toEqual([all, count, all]);
  });
}

test('a tap on a group leads to it, and the panel opens there again', async ({ page }) => {
  await page.goto(`/${CASES.address}&platform=ios`);
  const title = button(page, '背景');
  const group = (name: string) => page.getByRole('tab', { name });
  await title.tap();

  // Each group that the highlight comes by.
  const seen = await group('院校层次').evaluateHandle((first) => {
    // The set stays in the page and keeps names in the order they were first seen. A highlight
    // that strayed over a group in between would leave a third name in it.
    const groups = first.closest('[role=tablist]');
    const names = new Set<unknown>();
    new MutationObserver(() => {
      names.add(groups?.querySelector('[aria-selected=true]')?.textContent);
    }).observe(document.body, { attributes: true, subtree: true });
    return names;
  });
  await group('语言成绩').tap();
  await expect(chip(page, '应届生')).toBeInViewport();
  // The set is read once, without polling, so a late move of the highlight needs time to be
  // recorded first.
  await page.waitForTimeout(500);
  expect(await seen.evaluate((names) => [...names])).toEqual(['院校层次', '语言成绩']);

  await title.tap();
  await expect(group('语言成绩')).toHaveCount(0);
  await title.tap();
  await expect(group('语言成绩')).toHaveAttribute('aria-selected', 'true');
  await expect(chip(page, '应届生')).toBeInViewport();
});

test('without an answer the number stays, and the choice can be confirmed', async ({
  page,
  service,
}) => {
  await service.change('mini/v2/university/indexCount', { status: 500 });
  const totals = watchTotals(page, SCHOOLS.path);
  await page.goto(`/${SCHOOLS.address}&platform=ios`);
  await expect.poll(totals).toEqual([60]);
  await button(page, '排名').tap();
  await chip(page, 'TOP50').tap();
  await expect.poll(() => service.requests('mini/v2/university/indexCount')).toHaveLength(1);
  await expect(confirm(page)).toHaveText('查看（60个学校）');
  await confirm(page).tap();
  await expect(button(page, 'QS 1-50')).toBeVisible();
  // Index 1 is undefined until the filtered list has answered, so the comparison is retried.
  await expect.poll(() => totals()[1]).toBeLessThan(60);
});
