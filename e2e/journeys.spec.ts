/*
 * These tests follow one student across many screens and check that a fact seen or changed on one
 * shows up on the others. Helpers do the steps that journeys share, and some answer what they
 * found, such as a programme's name, for later screens to be checked against. Screens already
 * visited stay in the page, so the lookups here are limited to what is visible. Several helpers
 * expect to start on a certain screen and leave the app on another, so their order matters.
 */
import type { Locator, Page } from '@playwright/test';
import { UNIVERSITIES } from '../service/data/universities.ts';
import { drag } from './finger.ts';
import { webPage } from './locators.ts';
import { EACH_A_NEW_STUDENT, logIn, newNumber } from './students.ts';
import { bottomTab, expect, test } from './test.ts';

const HOME_UNIVERSITY = '北京大学';
/**
 * Followed through the calendar alone, so its name tells whether a follow made there has arrived
 * or was left behind.
 */
const CALENDAR_SCHOOL = '牛津大学';

/** Covered screens and other tabs stay in the page, with the same names. */
const shown = (page: Page, text: string | RegExp) =>
  page.getByText(text).filter({ visible: true }).and(page.locator(':not([aria-hidden="true"] *)'));
/**
 * `exact` applies to a string name; a regular expression matches as it is written.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });
/**
 * Takes the first visible match, unlike the `press` in locators.ts, which takes the last one in
 * the page.
 */
const press = (page: Page, name: string | RegExp) => button(page, name).first().tap();
const tab = (page: Page, name: string | RegExp) => page.getByRole('tab', { name });
/**
 * A programme's row is recognised by the 时长 in its name, which tells it from the other buttons on
 * the screen.
 */
const programmeRows = (page: Page) => button(page, /时长/);

/** The app takes what opens within a second of the last page for a double tap. A fast machine is that quick. */
const noDoubleTap = (openedAt: number) =>
  expect.poll(() => Date.now() - openedAt, { intervals: [100] }).toBeGreaterThan(1_000);

/** A new number leads through the registration's web page, which asks for plans. */
async function signUp(page: Page, number: string, plans: string[] = []) {
  // The caller must have the login on its way. The two address checks enclose the web form, so
  // nothing is tapped before it opens and the caller goes on only after it has closed.
  await logIn(page, number);
  await expect(page).toHaveURL(/register-form/);
  for (const plan of plans) await webPage(page).getByText(plan, { exact: true }).tap();
  // The form's last button sends it, also when no plan was chosen.
  await webPage(page).getByRole('button').last().tap();
  await expect(page).not.toHaveURL(/register-form/);
}

/**
 * Waits until no 确定 is visible, so that the next tap can't land on a layer that is still closing.
 */
async function confirm(page: Page) {
  await press(page, '确定');
  await expect(button(page, '确定')).toHaveCount(0);
}

/** Taps a programme's row and answers the name on the page that opens, which must be the row's. */
async function read(page: Page, row: Locator, onTheWay?: () => Promise<void>) {
  // Read before the tap, because the row may be covered once the page opens.
  const listed = await row.innerText();
  await row.tap();
  // For what comes between the tap and the page, such as signing up when a guest opens a second
  // programme.
  await onTheWay?.();
  const name = await page.getByRole('heading', { level: 1, name: /硕士/ }).innerText();
  // The row holds more than the name, so it has to contain the heading and not equal it.
  expect(listed).toContain(name);
  return name;
}

/**
 * Needs the bottom tabs on show and ends in the list of followed programmes, one step beyond the
 * calendar itself. A single 返回 leads from there to the calendar.
 */
async function openCalendar(page: Page) {
  await bottomTab(page, '发现').tap();
  // 申请日历 is only a picture there.
  await page.getByRole('button', { name: '申请日历', exact: true }).tap();
  await tab(page, '我的日历').tap();
  await press(page, '已关注专业');
}

test.use({ stored: { isAgreeAgreement: true }, actionTimeout: 30_000 });

test('a guest reads one programme, is asked to log in at the second, and lands there', async ({
  page,
}) => {
  test.slow();
  await page.goto('/');
  await press(page, /^搜索 /);
  await page.getByRole('textbox').fill('商业分析');
  await page.keyboard.press('Enter');
  // Both are looked up again at each use, so `second` can later prove that the list is back.
  const [first, second] = [programmeRows(page).nth(0), programmeRows(page).nth(1)];

  await read(page, first);
  const freePage = page.url();
  const openedAt = Date.now();
  await press(page, '返回');
  // The time was taken after the first programme had opened, so the wait is rather too long than
  // too short.
  await noDoubleTap(openedAt);

  await read(page, second, () => signUp(page, newNumber()));
  await expect(page).toHaveURL(/newmajor\?id=/);
  // Together with the line before: a programme's page is open, and it isn't the one that was free
  // to read.
  expect(page.url()).not.toBe(freePage);

  // The login is no step on the way back.
  await press(page, '返回');
  await expect(second).toBeVisible();
});

/** Fills in the preferences and follows the first programme that they bring, whose name it answers. */
async function chooseAndFollow(page: Page) {
  // Starts with the bottom tabs on show and comes back to them, past the list of programmes.
  const tick = (name: string) => page.getByRole('checkbox', { name, exact: true }).tap();
  await bottomTab(page, '我的').tap();
  await press(page, /添加我的申学档案/);
  await press(page, '请输入本科学校');
  await press(page, HOME_UNIVERSITY);
  await press(page, '请输入本科专业');
  await press(page, /^金融学/);
  await tick('新加坡');
  await press(page, '请选择项目方向');
  await tick('会计');
  await confirm(page);
  await press(page, '提交');

  await expect(page).toHaveURL(/innertab/);
  const row = programmeRows(page).first();
  const programme = await read(page, row);
  await press(page, '关注');
  // Leaving before the button has changed could open the other screens ahead of the follow.
  await expect(button(page, '已关注').first()).toBeVisible();
  await press(page, '返回');
  // The list must be back before the second 返回, or both taps could hit the same screen.
  await expect(row).toBeVisible();
  await press(page, '返回');
  return programme;
}

/** In the calendar's list of follows, which has one already. */
async function followInCalendar(page: Page) {
  await press(page, '添加专业');
  await page.getByLabel('学校名称').fill(CALENDAR_SCHOOL);
  await page.getByRole('option', { name: CALENDAR_SCHOOL, exact: true }).tap();
  await page.getByRole('option', { name: /硕士/ }).first().tap();
  await confirm(page);
  // One follow from before and the new one. A student with none or several would fail here.
  await expect(button(page, '移除关注')).toHaveCount(2);
}

async function openFeed(page: Page) {
  await bottomTab(page, '首页').tap();
  await tab(page, '动态').tap();
}

/** From the form to the first six programmes, whose cards it answers. */
async function askAssistant(page: Page) {
  await bottomTab(page, '我的').tap();
  await page.getByText('选校方案', { exact: true }).tap();
  await page.getByLabel('本科学校').fill('苏州');
  await page.getByRole('option', { name: '苏州大学' }).tap();
  await page.getByLabel('本科专业').tap();
  await page.getByRole('option', { name: /^计算机/ }).tap();
  await page.getByLabel('GPA分数').fill('86');
  await press(page, '提交');
  // Reading all texts at once doesn't wait for anything, so the advice has to be complete first.
  // This button is the sign of that.
  await expect(button(page, '重新推荐')).toBeVisible();
  return button(page, /成功率/).allInnerTexts();
}

/** Adds programmes to the plan until it has so many. */
async function fillPlan(page: Page, from: number, to: number) {
  // `count` is the number expected after the tap: from 7 to 8 means two taps, which wait for (
  // 7/16 ) and ( 8/16 ). Waiting in between keeps a tap from getting lost.
  for (let count = from; count <= to; count += 1) {
    await button(page, '加入选校方案').last().tap();
    await expect(page.getByText(`( ${count}/16 )`)).toBeVisible();
  }
}

test('a computer science student gets advice that fits, and finds the same facts on every page', async ({
  page,
}) => {
  test.slow();
  const chip = (name: string) => page.getByRole('checkbox', { name, exact: true });
  const [school, name] = ['格拉斯哥大学', '计算机科学理学硕士'];
  await page.goto('/login');
  // These plans come back twice: as the measure for the assistant's advice, and as the subjects
  // already filled in on the search form.
  await signUp(page, newNumber(), ['英国', '澳大利亚', '工科', '计算机', '人工智能']);

  const cards = await askAssistant(page);
  expect(cards).toHaveLength(6);
  // Taken from the service's own data, so the check follows when universities are added to these
  // regions.
  const wished = UNIVERSITIES.filter(({ region }) => ['英国', '澳大利亚'].includes(region.name));
  const fitting = cards.filter(
    (card) =>
      wished.some((university) => card.includes(university.name)) &&
      /计算机|人工智能|软件|数据|信息|电子/.test(card),
  );
  // A card fits when both its university's region and its subject were wished for. Four of the six
  // must, which leaves room for two that don't.
  expect(fitting.length).toBeGreaterThanOrEqual(4);
  // The rest of the test looks this school up elsewhere, so the advice has to include it.
  expect(cards.join()).toContain(school);
  await fillPlan(page, 1, 6);

  for (const [option, question] of [
    ['美国', '给我换一批美国地区的'],
    ['软件工程', /^给我换一批.*软件工程方向/],
  ] as const) {
    await chip(option).tap();
    await expect(page.getByText(question)).toBeVisible();
    // The button returns when the new advice is complete, so the next option isn't tapped in the
    // middle of an answer.
    await expect(button(page, '重新推荐')).toBeVisible();
  }
  await fillPlan(page, 7, 8);
  await press(page, /我的选校方案/);
  // Six from the first advice and two from the later ones.
  await expect(page.getByText('项目已选8个')).toBeVisible();
  for (const gear of ['冲刺', '主申', '保底']) {
    await expect(shown(page, new RegExp(`^${gear}$`)).first()).toBeVisible();
  }

  await page.goto('/');
  await press(page, /英国LIST/);
  await expect(button(page, '计算机，人工智能')).toBeVisible();
  await page.getByPlaceholder('请输入本科学校').fill('苏州');
  await page.getByRole('option', { name: '苏州大学', exact: true }).tap();
  await page.getByPlaceholder('请输入GPA分数').fill('86');
  await press(page, '立即查询');
  const row = button(page, new RegExp(`^${school}.*${name}`));
  // A row with 均分需达到85分 gives 85. Without a match the score is undefined, and the search for it on
  // the programme's page fails.
  const [, score] = /均分需达到(\d+)分/.exec(await row.innerText()) ?? [];
  await row.tap();

  await expect(shown(page, new RegExp(`^苏州大学申请.*要求为 ${score}`))).toBeVisible();
  // The text is read once, here, while the programme's page is on top. The comparison, the feed
  // and the calendar are then held against these values.
  const text = await page.locator('body').innerText();
  // Takes the shortest text up to a 分 that a comma or full stop follows, so 均分要求为85分， gives 85分
  // with its unit.
  const [, average] = /均分要求为(.+?分)[，。]/.exec(text) ?? [];
  const [, deadline = ''] = /截止申请\s+(\d{4}-\d\d-\d\d)/.exec(text) ?? [];
  const [, changedOn] = /(\d{4}-\d\d-\d\d)\s+语言要求有更新/.exec(text) ?? [];
  await press(page, '关注');
  await expect(button(page, '已关注').first()).toBeVisible();
  await press(page, '对比');
  await expect(shown(page, String(average))).toBeVisible();
  await expect(shown(page, deadline)).toBeVisible();

  await page.goto('/');
  await openFeed(page);
  await expect(button(page, new RegExp(`${school}${name} ${changedOn}`))).toBeVisible();
  await expect(shown(page, `${school}${name}更新语言要求`)).toBeVisible();

  await openCalendar(page);
  await expect(shown(page, name)).toBeVisible();
  await press(page, '返回');
  // As numbers the parts lose their leading zeros, 01 becoming 1, which is how the picker and the
  // calendar write them.
  const [year, month, day] = deadline.split('-').map(Number);
  await press(page, /^\d+年\d+月$/);
  await page.getByRole('option', { name: String(year), exact: true }).tap();
  await page.getByRole('option', { name: String(month), exact: true }).tap();
  await confirm(page);
  // From a week to the whole month.
  await drag(page, [190, 200], [190, 330]);
  // The day's name starts with the full date, so a day of the same number in a neighbouring month
  // isn't taken.
  await press(page, new RegExp(`^${year}年${month}月${day}日`));
  await expect(shown(page, name)).toBeVisible();
});

test.describe('a new student', () => {
  test.use(EACH_A_NEW_STUDENT);

  test('finds what they follow on 我的, in the picker, in 动态 and in the calendar', async ({
    page,
  }) => {
    test.slow();
    await page.goto('/');
    const programme = await chooseAndFollow(page);

    await expect(shown(page, HOME_UNIVERSITY)).toBeVisible();
    await expect(shown(page, programme)).toBeVisible();
    await press(page, '项目对比');
    // Once in the history, once in the school list.
    await expect(page.getByRole('checkbox', { name: programme })).toHaveCount(2);
    await press(page, '返回');

    await openFeed(page);
    await expect(button(page, '更多操作').first()).toBeVisible();
    // The name must be followed by a date, which sets the entry in the feed apart from other
    // buttons with the programme's name.
    await expect(button(page, new RegExp(`${programme} \\d{4}-`)).first()).toBeVisible();

    await openCalendar(page);
    await expect(shown(page, programme)).toBeVisible();
    await followInCalendar(page);
    await expect(shown(page, CALENDAR_SCHOOL)).toBeVisible();
  });

  test('gets points for signing in and for a task, each once, and sees them on 我的', async ({
    page,
  }) => {
    test.slow();
    const tasks = webPage(page);
    await page.goto('/');
    await press(page, '签到');
    // Taken for the second visit below, which has to come more than a second later to count as a
    // new tap.
    const openedAt = Date.now();
    await expect(tasks.getByText('今日已签到')).toBeVisible();
    await expect(tasks.getByText('去完成')).toHaveCount(4);

    await tasks.locator('.card', { hasText: '浏览一所院校' }).getByText('去完成').tap();
    await expect(page.getByRole('heading', { name: '专业列表' })).toBeVisible();
    await press(page, '返回');
    await expect(tasks.getByText('已领取')).toHaveCount(1);
    await press(page, '返回');

    await noDoubleTap(openedAt);
    await press(page, '今日已签到');
    // Opening the tasks again must not hand out another reward. The total is read after this
    // visit, so points given twice would show in it.
    await expect(tasks.getByText('已领取')).toHaveCount(1);
    await press(page, '返回');
    await bottomTab(page, '我的').tap();
    await expect(shown(page, '130积分')).toBeVisible();
  });

  test('leaves nothing behind for whoever logs in next', async ({ page, service }) => {
    test.slow();
    await page.goto('/');
    const programme = await chooseAndFollow(page);
    await expect(shown(page, programme)).toBeVisible();
    // Feed and calendar are opened while the first student is logged in, so that they hold
    // something that could be left behind.
    await openFeed(page);
    await expect(button(page, '更多操作').first()).toBeVisible();
    await openCalendar(page);
    await followInCalendar(page);
    await press(page, '返回');
    await expect(tab(page, '公共日历')).toBeVisible();
    await press(page, '返回');

    await bottomTab(page, '我的').tap();
    await press(page, '设置');
    await press(page, '退出登录');
    await press(page, '退出');
    // An answer would take the place of what was left behind.
    await service.change('app/focus/frontend/Index/chooseFollowList', { status: 500 });
    const next = newNumber();
    await signUp(page, next);

    await bottomTab(page, '我的').tap();
    // The default name ends in the last four digits of the number. Waiting for it proves that the
    // next student's page is up before the absence checks, which an unfinished page would pass
    // too.
    await expect(shown(page, `同学${next.slice(-4)}`)).toBeVisible();
    await expect(shown(page, '添加我的申学档案')).toBeVisible();
    await expect(shown(page, HOME_UNIVERSITY)).toHaveCount(0);
    await expect(shown(page, programme)).toHaveCount(0);

    await press(page, '浏览历史');
    await tab(page, '专业').tap();
    await expect(shown(page, '近30天你还没有浏览过任何专业')).toBeVisible();
    await press(page, '返回');

    await openFeed(page);
    await expect(shown(page, '您可能感兴趣的内容')).toBeVisible();
    await expect(button(page, '更多操作')).toHaveCount(0);

    // Counted before the calendar opens, so the poll below waits for a request made for the new
    // student and not for an old one.
    const asked = (await service.requests('calendar/followMajors')).length;
    await openCalendar(page);
    await expect
      .poll(async () => (await service.requests('calendar/followMajors')).length)
      .toBeGreaterThan(asked);
    // While the list loads, the school would be missing anyway. Its absence means something only
    // after the spinner has gone.
    await expect(page.getByTestId('spinner').filter({ visible: true })).toHaveCount(0);
    await expect(button(page, '添加专业')).toBeVisible();
    await expect(shown(page, CALENDAR_SCHOOL)).toHaveCount(0);
  });
});
