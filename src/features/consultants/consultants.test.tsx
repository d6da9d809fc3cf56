/*
 * Draws whole screens against a post that never answers by itself: requests pile up in calls, and
 * a test settles them by the last part of their path, in the order it wants to try. Timers are
 * fake, so loading, animation and debounce move on only through wait. The contact modal, the way
 * back and the scrolling are replaced by spies, and the tests judge a screen by its text, by what
 * reached those spies and by the fields it sent.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { ClickTypes, PageNames, sendAnylysisData } from '#/api/analytics';
import { post } from '#/api/client/post';
import type { ApiResponse } from '#/api/types';
import { createStores } from '#/app/createStores';
import { CacheManager } from '#/core/cache/CacheManager';
import { navigateReplace } from '#/navigation/newRouteTo';
import { Pager } from '#/ui/lists/Pager';
import { drawScreens } from '#test/drawScreens';
import { Clue } from './booking/Clue';
import { AdviserList } from './library/AdviserList';
import { ConsultantMarketing } from './marketing/ConsultantMarketing';
import { Adviser } from './profile/Adviser';
import { Honor } from './profile/Honor';

/**
 * Jest lifts the jest.mock calls above the imports and lets their factories name outer variables
 * only when these begin with "mock". The factories below read them inside inner functions, that
 * is, after they have been assigned.
 */
const mockShow = jest.fn();
const mockGoBack = jest.fn();
const mockScrollTo = jest.fn();
jest.mock('#/api/client/post', () => ({ post: jest.fn() }));
jest.mock('#/api/analytics/sendAnylysisData', () => ({ sendAnylysisData: jest.fn() }));
jest.mock('#/navigation/newRouteTo', () => ({ newRouteTo: jest.fn(), navigateReplace: jest.fn() }));
jest.mock('#/ui/page/useGoBack', () => ({ useGoBack: () => mockGoBack }));
jest.mock('#/ui/pictures/usePictureSize', () => ({ usePictureSize: () => undefined }));
jest.mock('#/ui/scroll/useScrollPhases', () => ({
  useScrollPhases: () => ({ phases: {}, scrollTo: mockScrollTo }),
}));
// Runs the callback at once, so a press acts without waiting for the screen to be on top.
jest.mock('#/ui/page/useWhenOnTop', () => ({ useWhenOnTop: () => (run: () => void) => run() }));
// Fills the ref during render, as the real handle would be filled on mounting, and draws nothing;
// show then records the arguments it was given.
jest.mock('#/ui/contact/CallModal', () => ({
  CallModal: ({ ref }: { ref: { current: unknown } }) => {
    ref.current = { show: mockShow };
    return null;
  },
}));
// The button comes at an offset that only the display thread sees.
jest.mock('./marketing/Pitch', () => ({
  ...jest.requireActual('./marketing/Pitch'),
  LOWER_TOP: -1_000,
}));

type Call = { path: string; fields: unknown; resolve: (answer: ApiResponse<unknown>) => void };
let calls: Call[];

/**
 * The two shapes differ on purpose of the checks: a profile has level and position, a row has
 * level_text and position_text. Their positions also differ in value, so an expectation shows
 * which of the two a contact was opened with.
 */
const PROFILE = { id: 7, name: '许知夏', level: '首席', position: '咨询顾问老师' };
const ROW = { id: 7, name: '许知夏', level_text: '首席', position_text: '文书导师' };
const ANSWERS: Record<string, unknown> = {
  bannerBoothAdviserList: { booth_adviser: [{ ...ROW, booth_record_id: 3, exclusive_id: 4 }] },
  show: PROFILE,
  showmt: PROFILE,
  cases: { data: [{ id_news: 1, title_news: '一个案例', auniv_news: '牛津大学' }], last_page: 1 },
};

/**
 * The async advance also lets promises settle between timers, and act applies the state changes
 * that follow.
 */
const wait = (ms = 300) => act(() => jest.advanceTimersByTimeAsync(ms));
const sent = (name: string) => calls.filter(({ path }) => path.endsWith(`/${name}`));
const press = (name: string | RegExp, role = 'button') =>
  fireEvent.press(screen.getByRole(role, { name }));

/**
 * Settles the latest request of that name, so after a retry it is the new one that gets the
 * answer. With no such request it does nothing, which lets a test run through all of ANSWERS
 * whatever the screen asked for. Only undefined brings in the default data, so null stays null and
 * becomes code 1, a refusal.
 */
async function answer(name: string, data = ANSWERS[name]) {
  const call = sent(name).at(-1);
  await act(async () => call?.resolve({ code: data ? 0 : 1, message: '', data }));
  await wait(0);
}
const refuse = (name: string) => answer(name, null);

async function open(Screen: ComponentType<never>, params: object = { id: '7', t: '5' }) {
  drawScreens(
    { tested: Screen },
    { name: 'tested', params: { pageId: PageNames.ConsultantMarketing, ...params } },
  );
  await wait();
}

// The kept profile outlives a test, so it is removed here; otherwise one test's cache could fill
// the next one's page. New stores and an empty calls array do the same for state in memory.
beforeEach(async () => {
  await CacheManager.remove('adviserInfo-7');
  jest.useFakeTimers();
  jest.clearAllMocks();
  createStores();
  calls = [];
  jest
    .mocked(post)
    .mockImplementation(
      (path, fields) => new Promise((resolve) => calls.push({ path, fields, resolve } as Call)),
    );
});

/**
 * The arguments expected by show, in order. The page passes its route's id as the string '7',
 * while a card passes the row's number 7 and its booth ids 3 and 4.
 */
const FROM_PAGE = ['7', '5', '1079200', '', '', 'adviser', '7', PROFILE];
const FROM_CARD = [7, '1002', '1079200', 3, 4, 'adviser_list', 7];
const FROM_MARKETING = ['7', '5', '1079200'];
const KNOWN = expect.objectContaining({ level: '首席', position: '文书导师' });

// One row holds the button's accessible name, the screen, the arguments for show and the
// module_name recorded with the click.
test.each([
  ['咨询许知夏', AdviserList, [...FROM_CARD, KNOWN], undefined],
  [/^许知夏/, Adviser, FROM_PAGE, '顾问详情页底部打开获客助手:点击顾问头像打开'],
  [/添加微信立即咨询/, Adviser, FROM_PAGE, '顾问详情页底部打开获客助手'],
  ['立即咨询', Honor, ['7', '5'], undefined],
  ['获取选校方案', ConsultantMarketing, FROM_MARKETING, '顾问营销页面选校方案中获取获客链接'],
  [/牛津大学/, ConsultantMarketing, FROM_MARKETING, '顾问营销页面成功案例中获取获客链接'],
  ['添加老师微信', ConsultantMarketing, FROM_MARKETING, '顾问营销页面底部获取获客链接'],
])('%p opens the contact', async (name, Screen, expected, module_name) => {
  await open(Screen);
  for (const name of Object.keys(ANSWERS)) await answer(name);
  press(name);
  // The second press must add nothing: the next check allows exactly one call of show.
  if (Screen === ConsultantMarketing) press(name);

  expect(mockShow.mock.calls).toEqual([expected]);
  const click = jest.mocked(sendAnylysisData).mock.lastCall?.[0];
  expect(click).toMatchObject({ button_id: ClickTypes.GotoClue, related_id: expected[0] });
  expect(click?.module_name).toBe(module_name);
});

describe('a consultant’s page', () => {
  test('shows the kept profile while the server is down, and stays at its top', async () => {
    await CacheManager.set({ key: 'adviserInfo-7' }, PROFILE);
    await open(Adviser);
    await refuse('show');
    await wait();
    expect(screen.getByText('添加微信立即咨询')).toBeTruthy();
    // Scrolls without a y are let through; one with a y would have moved the page away from its
    // top.
    expect(mockScrollTo.mock.calls.filter(([target]) => 'y' in target)).toEqual([]);
  });

  test('fills a tab that is chosen while another loads, and leaves by a pull', async () => {
    await open(Adviser);
    await answer('show');
    // The cases are still pending here. Their answer comes after that of the articles, and both
    // texts must be on the page at the end, so a late answer has to fill its own tab.
    press('观点文章', 'tab');
    await answer('articles', { data: [{ id: 1, title: '一篇文章' }], last_page: 1 });
    await answer('cases');
    await wait();
    expect(screen.getAllByText(/一篇文章|一个案例/)).toHaveLength(2);
    expect(mockScrollTo.mock.lastCall[0]).toHaveProperty('y');

    // Two pulls that end one point apart must lead back just once.
    for (const offset of [-60, -61]) screen.UNSAFE_getByType(Pager).props.onDragEnd(offset);
    expect(mockGoBack).toHaveBeenCalledTimes(1);
  });
});

test.each([
  ['showmt', ['showmt', 'cases']],
  ['showmt', ['cases', 'showmt']],
  ['cases', ['showmt', 'cases']],
  ['cases', ['cases', 'showmt']],
])('the marketing page with %s refused, answered %j', async (refused, order) => {
  await open(ConsultantMarketing);
  for (const name of order) await (name === refused ? refuse(name) : answer(name));
  // Compares two booleans: the name has to be missing when showmt was refused and present when
  // only the cases were.
  expect(screen.queryAllByText('许知夏').length === 0).toBe(refused === 'showmt');

  press('刷新');
  // Only the refused request is answered anew. The name of the university comes from the cases, so
  // in the showmt rows their first answer has to survive the refresh.
  await answer(refused);
  expect(screen.getByText('牛津大学')).toBeTruthy();
});

test('a booking keeps what was typed, is sent once, and again after a refusal', async () => {
  await open(Clue);
  // Typed before the server's answer arrives with 138; the 139 sent later proves that entered
  // values win over known ones.
  fireEvent.changeText(screen.getByLabelText('手机号码'), '139');
  const area_list = [
    { id: 12, name: '美国' },
    { id: 7, name: '英国' },
  ];
  // Area 14 is chosen but not in the list, and the list has 12 before 7. Both matter for the ids
  // expected at the end.
  await answer('cluefirst', { phone: '138', study: '高中', areas: '12,14', area_list });

  press('美国');
  await wait();
  press('英国', 'checkbox');
  // Closing doesn't apply the tick: the first booking still carries '12,14'. The tick itself is
  // kept, since confirming later without another press gives both areas.
  press('关闭');
  await wait(1_000);
  // Two presses while the first request is pending; the count of bookings below allows one for
  // them.
  press('提交');
  press('提交');
  await refuse('cluesecond');
  expect(navigateReplace).not.toHaveBeenCalled();

  press('美国');
  await wait();
  press('确定');
  await wait(1_000);
  expect(screen.getByText('英国,美国')).toBeTruthy();
  press('提交');
  await answer('cluesecond', {});
  // The array's length is compared too, so there are exactly two bookings. Confirming turned
  // '12,14' into '7,12': the ids now follow the offered order, and 14, which isn't on offer, is
  // gone.
  expect(sent('cluesecond').map(({ fields }) => fields)).toMatchObject([
    { adviser_id: '7', phone: '139', study: '高中', areas: '12,14', willing: 1 },
    { areas: '7,12' },
  ]);
  expect(navigateReplace).toHaveBeenCalledWith('cluesuccess');
});
