import { runInAction } from 'mobx';
import { api } from '#/api/catalogue';
import { _getUserInfo } from '#/api/client/getUserInfo';
import { post } from '#/api/client/post';
import type { Fields } from '#/api/types';
import { createStores } from '#/app/createStores';
import { GetuiModule } from '#/core/native/modules';
import { watchSession } from '#/core/state/inThisSession';
import { stores } from '#/core/state/stores';
import { appStorage } from '#/core/storage/appStorage';
import { onOtherTab } from '#/core/storage/onOtherTab';
import { clock } from '#/core/time/clock';
import { handleDva } from '#/features/web/bridge/handleDva';
import { asTexts } from '#test/asTexts';
import { saveProfile } from '../profile/saveProfile';
import type { UserStore } from './UserStore';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));
jest.mock('#/core/storage/onOtherTab', () => ({ onOtherTab: jest.fn() }));

const PROFILE = 'v1/user/profile/show';
const SUMMARY = 'focus/frontend/home/followedMajorCollege';
const FOLLOWED = 'focus/frontend/home/followedFeeds';
const RECOMMENDED = 'focus/frontend/home/recommendFeeds';
const RATING = 'v1/user/feedBackTrigger';
const GUIDE = 'app/v2/newerPop/check';

const A = { id_guest: 1, token: 'a', nicker: '小李' };
const A_ANEW = { ...A, token: 'c' };
const B = { id_guest: 2, token: 'b' };

type Answer = { code?: number; data?: unknown; message?: string };

let userStore: UserStore;
/** By path. Without an answer the server has nothing to say. */
let answers: Record<string, Answer | Promise<Answer>>;
let requests: { path: string; fields: Fields; token?: string }[];
let openLogin: jest.Mock;

const wait = (ms = 0) => jest.advanceTimersByTimeAsync(ms);
const stored = async (key: string) => (await appStorage.getItem(key)).value;
const countOf = (path: string) => requests.filter((request) => request.path === path).length;

/** Lets requests to a path wait for the answer that the test gives later. */
function hold(path: string): (answer: Answer) => Promise<void> {
  const held = Promise.withResolvers<Answer>();
  answers[path] = held.promise;
  return async (answer) => {
    held.resolve(answer);
    await wait();
  };
}

async function start() {
  userStore = createStores().userStore;
  openLogin = jest.fn(async () => {});
  stores.onePassStore.login = openLogin;
  await wait();
  expect(countOf(PROFILE)).toBe(0);
  runInAction(() => {
    stores.appStore.initialized = 'complete';
  });
  await wait();
}

beforeEach(async () => {
  jest.useFakeTimers();
  await appStorage.clearAll();
  answers = {};
  requests = [];
  jest.mocked(post).mockImplementation(async (path, fields = {}) => {
    requests.push({ path, fields, token: (await _getUserInfo()).token });
    return { code: 0, message: '', data: {}, ...(await answers[path]) } as never;
  });
  await start();
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

describe('a start', () => {
  const NEWER = { ...A, nicker: '老李' };

  test.each([
    ['nobody stored', null, { code: 401 }, null, 0],
    ['a silent network', A, { code: 400 }, A, 0],
    ['a newer record', A, { data: NEWER }, NEWER, 0],
    ['an answer without a record', A, { data: null }, A, 0],
    ['a record without a token', A, { data: { id_guest: 1 } }, A, 0],
    ['numbers as text', A, { data: asTexts(NEWER) }, NEWER, 0],
    ['an id of letters', A, { data: { ...A, id_guest: 'u1' } }, { ...A, id_guest: 'u1' }, 0],
    ['an answer that is not of the server', A, { code: undefined }, A, 0],
    ['a token that ended', A, { code: 401 }, null, 1],
  ])('with %s', async (_case, before, answer, after, logins) => {
    if (before) await appStorage.setItem('user', before);
    answers[PROFILE] = answer;
    await start();
    await wait(1000);
    expect(userStore.info).toEqual(after);
    expect(await stored('user')).toEqual(after);
    expect(countOf(PROFILE)).toBe((before ? 1 : 0) + logins);
    await wait(1000);
    expect(openLogin.mock.calls).toEqual(Array(logins).fill(['', null, { module_tag: 28 }, false]));
  });
});

test('a server that was busy for a moment signs nobody out', async () => {
  await userStore.updateUser(A);
  answers[PROFILE] = { code: 500 };
  void userStore.init();
  await wait();
  answers[PROFILE] = { data: { ...A, nicker: '老李' } };
  await wait(1000);
  expect(userStore.info).toEqual({ ...A, nicker: '老李' });
});

test.each([
  ['signed out', () => appStorage.removeItem('user'), null],
  ['somebody else in', () => appStorage.setItem('user', B), B],
  ['nobody new in', () => appStorage.setItem('user', A), A],
  ['the same student in anew', () => appStorage.setItem('user', A_ANEW), A_ANEW],
])('another tab of the browser has %s, and it stays so', async (_case, change, after) => {
  await userStore.updateUser(A);
  const isSameSession = watchSession();
  await change();
  jest.mocked(onOtherTab).mock.lastCall?.[1]();
  userStore.updateUserBirth('2001-02-03');
  answers[PROFILE] = { data: A };
  void userStore.init();
  await wait();
  expect(userStore.info).toEqual(after);
  expect(await stored('user')).toEqual(after);
  expect(isSameSession()).toBe(after?.id_guest === A.id_guest);
});

test('no login ends a recording', async () => {
  const record = (isRecording: boolean) =>
    runInAction(() => {
      Object.assign(stores.audioStore, { recordInfo: { isRecording } });
    });
  await userStore.updateUser(A);
  answers[PROFILE] = { code: 401 };
  record(true);
  void userStore.init();
  await wait(60_000);
  expect(userStore.info).toEqual(A);
  record(false);
  await wait(1000);
  expect(userStore.info).toBeNull();
});

test.each([0, 500])('answers with code %d and no data leave all lists empty', async (code) => {
  jest.mocked(post).mockResolvedValue({ code, message: '', data: null });
  await userStore.updateUser(A);
  await Promise.all([
    userStore.afterLoginAction(),
    userStore.getFollowRedDotByHomeSetting(),
    userStore.getFourFollowList(),
    userStore.getUnreadMessage(),
    userStore.getMarkList(),
    userStore.loadAddressList(),
    userStore.getMydashboard(),
    userStore.getCaseFilterData(),
  ]);
  expect(userStore).toMatchObject({
    info: A,
    showUpdateView: true,
    new_badge: 0,
    unReadMessage: 0,
    marklist: [],
    address: [],
    caseInfo: { subfilter: [] },
  });
});

test.each([
  ['kt1', true],
  ['K7', false],
  [0, false],
])('whether the code %j is of a campaign: %s', async (promotion_code, isNew) => {
  const creat_at = new Date(clock.now()).toISOString();
  void userStore.updateUser({ ...A, creat_at, promotion_code } as never);
  expect(userStore.isNewPromotion).toBe(isNew);
});

test('the balance of the next student is unknown until the server tells it', async () => {
  answers['sign/detail'] = { data: { user: { value: 50 } } };
  await userStore.updateUser(A);
  expect(userStore).toMatchObject({ integral: 50, isIntegralKnown: true });
  hold('sign/detail');
  void userStore.updateUser(B);
  expect(userStore).toMatchObject({ integral: 0, isIntegralKnown: false });
});

test('a balance from before an order never replaces the one from after it', async () => {
  await userStore.updateUser(A);
  const beforeOrder = hold('sign/detail');
  void userStore.updateUserIntegral();
  await wait();
  answers['sign/detail'] = { data: { user: { value: 20 } } };
  await userStore.updateUserIntegral();
  await beforeOrder({ data: { user: { value: 120 } } });
  expect(userStore.integral).toBe(20);
});

test('a saved profile that comes back without its record signs nobody out', async () => {
  await userStore.updateUser(A);
  const data = { code: 0, message: '', data: null };
  jest.spyOn(api, 'updateUserInfo').mockResolvedValue({ data } as never);
  answers[PROFILE] = { data: { ...A, nicker: '老李' } };
  await saveProfile({ nicker: '老李' });
  await wait();
  expect(userStore.info).toEqual({ ...A, nicker: '老李' });
});

test('of two names saved in a row the second stays, whichever answer comes last', async () => {
  await userStore.updateUser(A);
  const [first, second] = ['一', '二'].map((nicker) => ({ data: { ...A, nicker } }));
  const late = Promise.withResolvers<void>();
  const send = jest.spyOn(api, 'updateUserInfo');
  send.mockImplementationOnce(async () => {
    await late.promise;
    return { data: { code: 0, ...first } } as never;
  });
  send.mockResolvedValueOnce({ data: { code: 0, ...second } } as never);
  answers[PROFILE] = second ?? {};
  const save = saveProfile({ nicker: '一' });
  await saveProfile({ nicker: '二' });
  late.resolve();
  await save;
  await wait();
  expect(userStore.info?.nicker).toBe('二');
});

test('a late answer turns back neither a save nor a newer answer', async () => {
  await userStore.updateUser({ ...A, nicker: '1' });
  const ask = async () => {
    const answer = hold(PROFILE);
    void userStore.init();
    await wait();
    return (nicker: string) => answer({ data: { ...A, nicker } });
  };
  const shown = () => userStore.info?.nicker;

  const beforeSave = await ask();
  await userStore.updateUser({ ...A, nicker: '2' }, false);
  await beforeSave('1');
  expect(shown()).toBe('2');

  const [first, second, third] = [await ask(), await ask(), await ask()];
  await first('3');
  expect(shown()).toBe('3');
  await third('5');
  await second('4');
  expect(shown()).toBe('5');

  const beforeBirth = await ask();
  userStore.updateUserBirth('2001-02-03');
  await beforeBirth('5');
  // Until the next answer comes, the record on the device shows.
  await ask();
  expect(userStore.info?.birth).toBe('2001-02-03');
});

describe('an answer for somebody who is gone', () => {
  const change = { logout: () => userStore.logout(), login: () => void userStore.updateUser(B) };

  test.each([
    ['logout', { data: A }, null],
    ['login', { data: A }, B],
    ['login', { code: 401 }, B],
  ] as const)('changes nothing: %s, then %j', async (event, late, after) => {
    await appStorage.setItem('user', A);
    const answer = hold(PROFILE);
    await start();
    change[event]();
    await answer(late);
    expect(userStore.info).toEqual(after);
    expect(await stored('user')).toEqual(after);
  });

  test('nor does the login that follows a logout open over a new one', async () => {
    void userStore.updateUser(A);
    userStore.logout();
    await wait(999);
    void userStore.updateUser(B);
    await wait(1000);
    expect(openLogin).not.toHaveBeenCalled();
  });
});

test('after a logout no request carries the old token', async () => {
  jest.spyOn(GetuiModule, 'clientId').mockImplementation((tell) => tell('client'));
  void userStore.updateUser(A);
  await wait(3000);
  const { removeItem } = appStorage;
  jest.spyOn(appStorage, 'removeItem').mockImplementation(async (key) => {
    await clock.sleep(500);
    await removeItem(key);
  });
  requests = [];
  userStore.logout();
  await wait(3000);
  expect(requests).toMatchObject([{ path: 'v1/app/cid/update', token: undefined }]);
});

test('what a guest looked at is kept until the server has it', async () => {
  await appStorage.setItem('majorhistory', [3, 5]);
  answers['majorcompair/history'] = { code: 400 };
  await userStore.updateUser(A);
  await wait();
  expect(await stored('majorhistory')).toEqual([3, 5]);
  answers = {};
  await userStore.updateUser(A);
  await wait();
  expect(await stored('majorhistory')).toBeNull();
  expect(requests.findLast(({ path }) => path === 'majorcompair/history')?.fields).toEqual({
    ids: '3,5',
    channel: 1,
  });
});

test.each([
  [{}, 10],
  [{ is_clue: 1 }, 5],
  [{ isign: 1 }, 3],
  [{ isign: '0' as never }, 10],
])('%j is asked for a rating once, at screen %i of the day', async (marks, due) => {
  await userStore.updateUser({ ...A, ...marks });
  const answer = hold(RATING);
  for (let screen = 1; screen < due; screen++) userStore.updateVisitCount();
  expect(countOf(RATING)).toBe(0);
  for (let screen = 0; screen < 10; screen++) userStore.updateVisitCount();
  await answer({ data: { pop: 1 } });
  expect(countOf(RATING)).toBe(1);
  expect(userStore.RatingModalVisible).toBe(true);

  await start();
  userStore.updateVisitCount();
  expect(userStore.visitCount).toBe(100);
});

test.each([
  [10, 10],
  [11, '10+'],
  [undefined, 0],
])('%s new messages show as %s', async (new_msg_num, badge) => {
  answers['app/msg/newMsgNumAfterLastEnter'] = { data: { new_msg_num } };
  await userStore.updateNewBadge();
  expect(userStore.new_badge).toBe(badge);
});

test('messages that were opened meanwhile stay read', async () => {
  const answer = hold('app/msg/newMsgNumAfterLastEnter');
  void userStore.updateNewBadge();
  userStore.setNewBadge(0);
  await answer({ data: { new_msg_num: 3 } });
  expect(userStore.new_badge).toBe(0);
});

test('unread scores and the home university go with the student', () => {
  const preference = { college_id: 3, college_name: '南京大学' };
  void userStore.updateUser({ ...A, is_clue: 1, preference });
  runInAction(() => Object.assign(userStore, { unReadMessage: 2, mockExamUnreadCount: 1 }));
  userStore.logout();
  expect(userStore).toMatchObject({
    unReadMessage: 0,
    mockExamUnreadCount: 0,
    is_clue: 0,
    preference: null,
  });
});

test('hosted pages call the operations of both classes', async () => {
  await handleDva('store/userStore/setPermission', true);
  await handleDva('store/userStore/setNewBadge', 3);
  expect(userStore).toMatchObject({ isPermission: true, new_badge: 3 });
});

describe('updates', () => {
  const ids = () => userStore.dynamicDatas.list.map((entry) => ('id' in entry ? entry.id : entry));
  const page = (...list: number[]) => ({ data: { list: list.map((id) => ({ id })) } });

  beforeEach(() => {
    answers[SUMMARY] = { data: { list: [{ cid: 1 }] } };
    answers[FOLLOWED] = page(1, 2);
    answers[RECOMMENDED] = page(8, 9);
  });

  test("a login overtakes the guest's page", async () => {
    const answer = hold(RECOMMENDED);
    const done = jest.fn();
    void userStore.getFourFollowList(false, done);
    await wait();
    void userStore.updateUser(A);
    await wait(1000);
    expect(ids()).toEqual([1, 2]);
    await answer(page(8, 9));
    expect(ids()).toEqual([1, 2]);
    expect(done).toHaveBeenCalledTimes(1);
    expect(userStore).toMatchObject({ isPermission: true, loadingStatus: 'success' });
  });

  test('the first follow overtakes recommendations; two reloads at once ask for one page', async () => {
    userStore.info = A;
    answers[SUMMARY] = { data: { list: [] } };
    const answer = hold(RECOMMENDED);
    void userStore.getFourFollowList();
    void userStore.getFourFollowList();
    await wait();
    expect(countOf(RECOMMENDED)).toBe(1);
    answers[SUMMARY] = { data: { list: [{ cid: 1 }] } };
    void userStore.getFourFollowList(true);
    await wait();
    await answer(page(8, 9));
    expect(ids()).toEqual([1, 2]);
  });

  test('a reload overtakes a next page; refusals leave the rows of the same feed', async () => {
    const FULL = page(1, 2, 3, 4, 5, 6, 7, 8, 9, 10);
    userStore.info = A;
    answers[FOLLOWED] = FULL;
    await userStore.getFourFollowList();
    const answer = hold(FOLLOWED);
    void userStore.getDynamicList(true, false);
    await wait();
    answers[FOLLOWED] = FULL;
    await userStore.getFourFollowList(true);
    await answer(page(11));
    expect(userStore.dynamicDatas.refreshVersion).toBe(1);
    expect(ids()).toHaveLength(10);

    answers[FOLLOWED] = answers[RECOMMENDED] = answers['v2/collect/getremarklist'] = { code: 500 };
    await userStore.getFourFollowList(true);
    await userStore.getMarkList();
    await userStore.getDynamicList(true, false);
    expect(userStore).toMatchObject({
      loadingStatus: 'success',
      dynamicDatas: { hasFailed: true },
    });
    answers[SUMMARY] = { data: { list: [] } };
    await userStore.getFourFollowList(true);
    expect(userStore.loadingStatus).toBe('error');
  });

  test('a refused pull ends', async () => {
    answers[SUMMARY] = { code: 500 };
    const done = jest.fn();
    userStore.setShowLoading(true);
    await userStore.getFourFollowList(true, done);
    expect(userStore.dynamicDatas.showLoading).toBe(false);
    expect(userStore.loadingStatus).toBe('error');
    expect(done).not.toHaveBeenCalled();
  });

  test('nothing is left for the next student', async () => {
    await userStore.updateUser(A);
    await wait(1000);
    userStore.setIsRefresh({ refresh: true, datas: [{ type: 'survey-card' }] });
    userStore.addAddress({ id: 1, is_default: 1 });
    userStore.updateMark([{ id: 1 }]);
    const left = () => [
      ids().length,
      userStore.topFollowList?.list.length,
      userStore.isRefresh.refresh,
      userStore.address.length + userStore.marklist.length,
    ];
    void userStore.updateUser({ ...A, nicker: '老李' }, false);
    expect(left()).toEqual([2, 1, true, 2]);
    void userStore.updateUser(B);
    expect(left()).toEqual([0, undefined, false, 0]);
  });

  test.each([
    [{ code: 400, data: {} }, true],
    [{ data: 0 }, true],
    [{ data: 1 }, false],
  ])('the survey stands on the second page unless it is filled in: %j', async (answer, isAsked) => {
    answers['focus/frontend/satisfaction/isComplete'] = answer;
    answers[FOLLOWED] = page(1, 2, 3, 4, 5, 6, 7, 8, 9, 10);
    await userStore.updateUser(A);
    await wait(1000);
    await userStore.getDynamicList(true, false);
    expect(ids()).toHaveLength(isAsked ? 21 : 20);
    expect(ids()[10]).toEqual(isAsked ? { type: 'survey-card' } : 1);
  });
});

describe('the guide', () => {
  const HOME = { key: 'home-1', name: 'home' };

  const registerViews = () => {
    for (const type of ['guide-modal', 'home-guide']) {
      const definition = { category: 'function', priority: 1, render: () => null } as const;
      stores.popupSchedulerStore.register(type, definition);
    }
    runInAction(() => {
      stores.appStore.initialized = 'complete';
    });
  };
  const statuses = async () => [
    await stored('showGuideModalStatus'),
    await stored('showHomeGuideEntryStatus'),
  ];

  beforeEach(() => {
    answers[GUIDE] = { data: { show_pop: 1, guide_type: 'case' } };
  });

  test.each([
    ['opens after a login', true, A, false, true],
    ['waits for the home tab when the login leads to a detail page', true, A, true, false],
    ['waits for the home tab while it has no view', false, A, false, false],
  ])('%s', async (_case, hasViews, record, toDetail, isOpen) => {
    if (hasViews) registerViews();
    await userStore.updateUser(record, true, toDetail);
    await wait(600);
    expect(userStore).toMatchObject({ showGuideModal: isOpen, guideType: 'case' });
    expect(stores.popupSchedulerStore.activeId).toBe(isOpen ? 'guide-modal:global' : null);
    expect(await statuses()).toEqual([1, 1]);
    expect(countOf('app/newerPop/wake')).toBe(1);
  });

  test('comes after the registration form', async () => {
    await userStore.updateUser({ ...A, regform_show: 1 });
    expect(countOf(GUIDE)).toBe(0);
    await userStore.updateUser({ ...A, regform_show: 1 }, false);
    expect(countOf(GUIDE)).toBe(1);
  });

  test.each([
    ['closed', 'home', HOME, true],
    ['closed', 'other', HOME, true],
    ['confirmed', 'home', HOME, false],
    ['closed', 'other', { key: 'case-1', name: 'newcase' }, false],
  ] as const)('%s, opened from %s, on %j: entry %s', async (way, from, route, hasEntry) => {
    registerViews();
    const { popupSchedulerStore } = stores;
    popupSchedulerStore.syncRoute(route);
    userStore.openGuideModal(true, from);
    userStore.closeGuideModal(way === 'confirmed');
    popupSchedulerStore.close(); // as the view does when it is told to hide
    expect(userStore.showHomeGuideEntry).toBe(hasEntry);
    expect(popupSchedulerStore.activeId).toBe(hasEntry ? 'guide-entry:home-1' : null);
    expect(await statuses()).toEqual([2, 1]);
  });
});
