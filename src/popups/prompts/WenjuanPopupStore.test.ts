/*
 * Checks when the questionnaire pop-up may open, how its exposures are counted, and that one
 * student's state never reaches the next. Each test gets fresh stores, cleared storage and a fixed
 * clock. The mocked `post` logs the form requests in `asked` and replies with whatever `answer`
 * gives at that moment, so a test steers the server by replacing `answer`.
 */
import type { UserInfo } from '#/account/types';
import { postClick } from '#/api/analytics';
import { post } from '#/api/client/post';
import type { Fields } from '#/api/types';
import { createStores } from '#/app/createStores';
import { appStorage } from '#/core/storage/appStorage';
import { formatDate } from '#/core/time/formatDate';
import type { CustomFormState } from './questionnaireRules';
import type { WenjuanPopupStore } from './WenjuanPopupStore';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));
jest.mock('#/api/analytics/postClick', () => ({ postClick: jest.fn() }));

const DAY = 24 * 3_600_000;
const A: UserInfo = { id_guest: 1, token: 'a', creat_at: '2026-02-15 10:00:00' };
const B: UserInfo = { ...A, id_guest: 2 };
const OPEN: CustomFormState = { form_id: 12, is_submitted: false, exposure_count: 0 };

let store: WenjuanPopupStore;
let answer: (fields: Fields) => Promise<object> | object;
/** What the server was asked: for the state of the form, or to count something. */
let asked: unknown[];

const daysAgo = (days: number) => formatDate('yyyy-MM-dd', new Date(Date.now() - days * DAY));
/**
 * The third argument of the last click report carries the reason for a refusal.
 */
const lastRecord = () => jest.mocked(postClick).mock.lastCall?.[2]?.module_name;

beforeEach(async () => {
  // Fourteen days after the students have registered, in Beijing.
  jest.useFakeTimers({ now: Date.UTC(2026, 2, 1, 2) });
  await appStorage.clearAll();
  asked = [];
  answer = () => ({ data: OPEN });
  jest.mocked(post).mockImplementation(async (path, fields = {}) => {
    if (path.startsWith('customForm')) asked.push(fields.action ?? 'state');
    // The answer is spread last, so `{ code: 400 }` overrides the default success.
    return { code: 0, message: '', data: {}, ...(await answer(fields)) } as never;
  });
  store = createStores().wenjuanPopupStore;
  store.setEnabled(true);
  // Only the four views of 13 days ago still count; the one of 14 days ago is too old. One more
  // view makes five, which is enough.
  const detailViews = [daysAgo(14), ...Array(4).fill(daysAgo(13))];
  await appStorage.setItem('wenjuanActivity-1', { detailViews });
});
afterEach(() => jest.useRealTimers());

// Rows come in pairs around a limit: a close exactly seven days ago allows the pop-up, and one
// second later forbids it. An unknown `is_submitted` counts as submitted.
test.each<[string, Partial<UserInfo>, CustomFormState, number, string]>([
  ['at the last limits', {}, { ...OPEN, exposure_count: 1 }, 1, ''],
  ['registered later', { creat_at: '2026-02-15 10:00:01' }, OPEN, 1, '注册没满14天不打开'],
  ['submitted', {}, { ...OPEN, is_submitted: undefined }, 1, '表单已提交过弹窗不打开'],
  ['seen twice', {}, { ...OPEN, exposure_count: 2 }, 1, '弹窗的曝光已大于最大曝光不打开'],
  ['closed a week ago', {}, { ...OPEN, last_close_at: '2026-02-22 10:00:00' }, 1, ''],
  [
    'closed later',
    {},
    { ...OPEN, last_close_at: '2026-02-22 10:00:01' },
    1,
    '弹窗点击关闭后，7天不再触发',
  ],
  ['four pages', {}, OPEN, 0, '学校/专业/案例详情页在近14天浏览总次数≧5次不满足'],
])('%s', async (_case, user, form, views, reason) => {
  answer = () => ({ data: form });
  // Not awaited on purpose of the check: `prepareHome` has to count a view that is still being
  // recorded.
  for (let i = 0; i < views; i++) void store.recordDetailView(A);
  expect(await store.prepareHome({ ...A, ...user }, 'home:1')).toBe(!reason);
  expect(store.showPopup).toBe(!reason);
  if (reason) expect(lastRecord()).toBe(reason);
});

test('each focus of the home tab counts one exposure, unless the server missed it', async () => {
  await Promise.all([store.recordDetailView(A), store.recordDetailView(A)]);
  // Two calls with the same focus key share a single request for the state.
  await Promise.all([store.prepareHome(A, 'home:1'), store.prepareHome(A, 'home:1')]);
  expect(asked).toEqual(['state']);

  answer = () => ({ code: 400 });
  expect(await store.recordPopupExposure(A)).toBe(false);
  answer = () => ({ data: OPEN });
  expect(await store.recordPopupExposure(A)).toBe(true);
  expect(await store.recordPopupExposure(A)).toBe(false);
  await store.prepareHome(A, 'home:2');
  expect(await store.recordPopupExposure(A)).toBe(true);
  // Four calls make three requests: the failed one, its repeat and the one for the new focus. The
  // call after the success asks nothing.
  expect(asked.filter((event) => event === 'exposure')).toHaveLength(3);
});

test('nothing of one student counts for the next', async () => {
  await store.recordDetailView(A);
  await store.prepareHome(A, 'home:1');
  expect(store).toMatchObject({ showPopup: true, showBadge: true });

  // Holds back the first student's answer until the second student has been prepared. The late
  // answer must then make the earlier call return false and leave the store empty.
  const late = Promise.withResolvers<object>();
  answer = ({ uid }) => (uid === '1' ? late.promise : { code: 400 });
  const earlier = store.prepareHome(A, 'home:2');
  await store.prepareHome(B, 'home:3');
  late.resolve({ data: OPEN });
  expect(await earlier).toBe(false);
  expect(store).toMatchObject({ showPopup: false, showBadge: false, formState: null });
});
