import { runInAction } from 'mobx';
import { api } from '#/api/catalogue';
import { http } from '#/api/client/http';
import { createStores } from '#/app/createStores';
import { queryClient } from '#/core/cache/queryClient';
import { copyText } from '#/core/device/copyText';
import { DEVICE_INFO, globals } from '#/core/settings/globals';
import { events } from '#/core/state/events';
import { stores } from '#/core/state/stores';
import { appStorage } from '#/core/storage/appStorage';
import { clock } from '#/core/time/clock';
import { newRouteTo } from '#/navigation/newRouteTo';
import { RootNavigation } from '#/navigation/RootNavigation';
import { copyLoginRecord } from './deviceTools';
import { switchAbTest } from './guideReplays';
import { startMission3PageTest } from './popupTrials';
import { clearAppData, switchHost } from './switchHost';

jest.mock('#/core/device/copyText', () => ({ copyText: jest.fn() }));
jest.mock('#/navigation/newRouteTo', () => ({ newRouteTo: jest.fn() }));

const OLD = 'http://old/';
const NEW = 'http://new/';
const STUDENT = { id_guest: 1, token: 'secret', nicker: '小李' };

let toasts: string[];
let requests: { url: string; token: unknown }[];
events.on('toast', ({ text }) => toasts.push(text));

const wait = (ms = 0) => jest.advanceTimersByTimeAsync(ms);
const stored = async (key: string) => (await appStorage.getItem(key)).value;
const signIn = (info: object | null) =>
  runInAction(() => Object.assign(stores.userStore, { info }));
const switchTo = (base: string) =>
  switchHost({ base, done: 'done', failed: 'failed' }, OLD, () => {});

beforeEach(async () => {
  jest.useFakeTimers();
  jest.restoreAllMocks();
  jest.clearAllMocks();
  toasts = [];
  requests = [];
  jest.spyOn(http, 'post').mockImplementation(async (url, _body, options) => {
    requests.push({ url, token: options?.headers?.Authorization });
    await clock.sleep(100);
    return { status: 200, data: { code: 0, data: url } } as never;
  });
  await appStorage.clearAll();
  globals.API_HOST = OLD;
  createStores();
  await wait(200);
  signIn(STUDENT);
  await appStorage.setItem('user', STUDENT);
});
afterEach(() => {
  queryClient.clear();
  jest.useRealTimers();
});

describe('a host switch', () => {
  test('takes neither the token nor an answer along', async () => {
    void queryClient.prefetchQuery({ queryKey: ['table'], queryFn: () => api.getAcode() });
    await switchTo(NEW);
    await wait(500);

    expect(queryClient.getQueryData(['table'])).toMatchObject({
      data: expect.stringContaining(NEW),
    });
    const tokens = requests.filter(({ url }) => url.startsWith(NEW)).map(({ token }) => token);
    expect(new Set(tokens)).toEqual(new Set(['']));
    expect([await stored('apiHost1'), await stored('user')]).toEqual([NEW, null]);
    expect(toasts).toEqual(['done']);
  });

  test.each([
    ['to the same host', OLD, []],
    ['to a host that is not set', '', ['failed']],
    ['whose clear is rejected', NEW, ['failed']],
  ])('%s leaves host and login', async (_, base, said) => {
    if (base === NEW) jest.spyOn(appStorage, 'clearAll').mockRejectedValue(new Error('full'));
    await switchTo(base);
    expect([globals.API_HOST, stores.userStore.info, await stored('user')]).toEqual([
      OLD,
      STUDENT,
      STUDENT,
    ]);
    expect(toasts).toEqual(said);
  });

  test('that cannot be stored says so, and holds until the next start', async () => {
    jest.spyOn(appStorage, 'setItem').mockResolvedValue({ status: 500, key: '', value: null });
    await switchTo(NEW);
    expect([globals.API_HOST, toasts]).toEqual([NEW, ['failed']]);
  });
});

test("clearing the app's data keeps only the host", async () => {
  await clearAppData(NEW);
  await wait();
  expect([await stored('apiHost1'), await stored('user')]).toEqual([NEW, null]);
});

test.each([
  [STUDENT, true, { uid: 1, nicker: '小李' }, ['复制成功']],
  [null, false, { uid: null }, []],
])('the copied record of %j has no token', async (info, isCopied, fields, said) => {
  signIn(info);
  jest.mocked(copyText).mockResolvedValue(isCopied);
  await copyLoginRecord();
  expect(copyText).toHaveBeenCalledWith(JSON.stringify({ ...fields, ...DEVICE_INFO }));
  expect(toasts).toEqual(said);
});

test.each([
  [undefined, []],
  ['999999', []],
  [
    [7, 999999, '8-a', '999999'],
    [7, '8-a'],
  ],
])('another group forgets the ad before the login in %j', async (before, after) => {
  if (before) await appStorage.setItem('popupAdList', before);
  await switchAbTest('b');
  expect([globals.AB_TEST, await stored('popupAdList')]).toEqual(['b', after]);
});

describe('the phone pop-up on a detail page', () => {
  const showPage = (id: number) =>
    jest
      .spyOn(RootNavigation, 'getRootState')
      .mockReturnValue({ routes: [{ name: 'major', params: { id } }] } as never);
  const isShown = () => stores.pushStore.mission3PageInfo.id === '72114';

  test('comes three seconds after the arrival', async () => {
    startMission3PageTest('major');
    await wait(1300);
    showPage(72114);
    await wait(3099);
    expect(isShown()).toBe(false);
    await wait(1);
    expect([isShown(), toasts]).toEqual([true, []]);
  });

  test('is given up after three seconds on another page', async () => {
    showPage(1);
    startMission3PageTest('major');
    await wait(2999);
    expect(toasts).toEqual([]);
    await wait(1);
    expect(toasts).toEqual(['未进入目标详情页，任务 3 测试已取消']);
  });

  test.each([
    ['message', '客服消息'],
    ['share', '截图分享'],
  ] as const)('after the %s layer does not start under another pop-up', (extra, name) => {
    runInAction(() => Object.assign(stores.appStore, { initialized: 'complete' }));
    stores.popupSchedulerStore.enqueue({
      id: 'ad',
      type: 'ad',
      category: 'activity',
      priority: 1,
      scope: { type: 'global' },
    });
    startMission3PageTest('major', extra);
    expect(toasts).toEqual([`请先关闭当前弹窗后再启动${name}测试`]);
    expect(newRouteTo).not.toHaveBeenCalled();
  });
});
