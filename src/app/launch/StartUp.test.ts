/*
 * Plays whole launches and compares the order of what happened. The start function prepares the
 * device store, the server and the network for one situation, runs a StartUp on fake timers and
 * returns after five seconds; mocks and a reaction on the phase write words into log as they go. A
 * test may then give the consent or bring the network back, let more time pass and compare the
 * words, so that a missing step fails it as much as one too many.
 */
import { configure, reaction, runInAction } from 'mobx';
import { post } from '#/api/client/post';
import { createStores } from '#/app/createStores';
import { navigatorAllowed } from '#/app/outside/navigatorAllowed';
import { CacheManager } from '#/core/cache/CacheManager';
import { type NetInfoState, network } from '#/core/device/network';
import * as platform from '#/core/device/platform';
import { OAIDPackageModule } from '#/core/native/modules';
import { stores } from '#/core/state/stores';
import { appStorage } from '#/core/storage/appStorage';
import { clock } from '#/core/time/clock';
import { initSentryAfterPrivacyAgreement } from './initSentryAfterPrivacyAgreement';
import { StartUp } from './StartUp';
import { splashScreen } from './splashScreen';

jest.mock('#/api/client/post');
// A plain object stands in for the module, so that start can switch the two properties for each
// situation.
jest.mock('#/core/device/platform', () => ({ __esModule: true, IS_ANDROID: true, IS_IOS: false }));
jest.mock('./initSentryAfterPrivacyAgreement');

type Start = {
  system?: 'ios';
  hasAgreed?: boolean;
  hasStudent?: boolean;
  isCached?: boolean;
  /** The configuration requests that the server refuses. */
  refusals?: number;
  isOffline?: boolean;
  throws?: boolean;
  /** Of the configuration and the creative, in milliseconds. */
  latency?: number;
};

let log: string[];
let networkListeners: ((state: NetInfoState) => void)[];

async function start({
  system,
  hasAgreed,
  hasStudent,
  isCached,
  refusals = 0,
  isOffline,
  throws,
  latency = 0,
}: Start) {
  jest.replaceProperty(platform, 'IS_IOS', system === 'ios');
  jest.replaceProperty(platform, 'IS_ANDROID', system !== 'ios');
  // What is stored on the device has to be there before the stores are created and the launch
  // reads it.
  if (hasAgreed) await appStorage.setItem('isAgreeAgreement', true);
  if (hasStudent) await appStorage.setItem('user', { id_guest: 1, token: 'a' });
  if (isCached) await CacheManager.set({ key: 'appBaseConfig' }, { abtest: { index: 'b' } });

  let refused = 0;
  jest.mocked(post).mockImplementation(async (path) => {
    // These words are in no expected order, so a request before the consent fails the test.
    if (!stores.appStore.isAgreement) log.push(`${path} before the consent`);
    // Every path with config in it is delayed, and the word is written after the delay: it marks
    // when the answer comes, not when it was asked for.
    if (/config/i.test(path)) await clock.sleep(latency);
    if (path !== 'v1/app/config') return { code: 0, message: '', data: [] };
    refused += 1;
    // With refusals at 1, the first request makes refused 1, which is not above it, and gets 400;
    // the second makes it 2 and gets 0.
    const code = refused > refusals ? 0 : 400;
    log.push(code === 0 ? 'configuration' : 'refusal');
    return { code, message: '', data: {} };
  });
  jest.spyOn(network, 'onChange').mockImplementation((listener) => {
    // The word is written for the first listener alone, while each listener hears the present
    // state at once.
    if (networkListeners.length === 0) log.push('network');
    networkListeners.push(listener);
    listener({ isConnected: !isOffline } as NetInfoState);
    return () => {};
  });
  jest
    .mocked(initSentryAfterPrivacyAgreement)
    .mockImplementation(async () => void log.push('crash-reports'));

  configure({ safeDescriptors: false }); // so that a test can replace an operation
  createStores();
  jest.spyOn(stores.homeStore, 'init').mockImplementation(async () => void log.push('home'));
  if (throws) jest.spyOn(stores.appStore, 'init').mockRejectedValue(new Error('broken'));
  const startUp = new StartUp();
  // A reaction runs its effect on changes only, so the phase before the start is not in the log.
  reaction(
    () => startUp.phase,
    (phase) => log.push(phase),
  );
  startUp.start();
  await jest.advanceTimersByTimeAsync(5000);
  return startUp;
}

beforeEach(async () => {
  await appStorage.clearAll();
  jest.useFakeTimers();
  // This value lives outside the stores, so creating new ones would not reset it between tests.
  runInAction(() => navigatorAllowed.set(false));
  log = [];
  networkListeners = [];
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const agree = () => stores.appStore.setDeviceId('device', true);
const comeOnline = () => {
  for (const listener of networkListeners) listener({ isConnected: true } as NetInfoState);
};

type Row = Start & { name: string; later?: () => unknown; expected: string };

// A second home in a row's order means a second run. After a refusal the iPhone has one when the
// network comes back, and no more than one; Android has none.
test.each<Row>([
  { name: 'Android, first start', expected: 'consent' },
  {
    name: 'Android, a student is stored but no consent',
    hasStudent: true,
    later: () => stores.appStore.hideBootSplashAfterLaunchReady('privacy_guide_visible'),
    expected: 'consent',
  },
  {
    name: 'Android, first start, then the consent',
    later: agree,
    expected: 'consent network crash-reports running home configuration',
  },
  {
    name: 'Android, consent stored',
    hasAgreed: true,
    expected: 'network crash-reports configuration home running',
  },
  {
    name: 'Android, consent stored, server refuses',
    hasAgreed: true,
    refusals: 9,
    isCached: true,
    later: comeOnline,
    expected: 'network crash-reports refusal home running',
  },
  {
    name: 'iPhone',
    system: 'ios',
    later: comeOnline,
    expected: 'network crash-reports configuration home running',
  },
  {
    name: 'iPhone, server refuses once',
    system: 'ios',
    refusals: 1,
    later: comeOnline,
    expected: 'network crash-reports refusal home running home configuration',
  },
  {
    name: 'iPhone, server refuses for good: no third run',
    system: 'ios',
    refusals: 9,
    isCached: true,
    later: comeOnline,
    expected: 'network crash-reports refusal home running home refusal',
  },
  {
    name: 'iPhone, offline',
    system: 'ios',
    refusals: 1,
    isOffline: true,
    expected: 'network crash-reports refusal home running',
  },
  {
    name: 'iPhone, offline, then the network comes back',
    system: 'ios',
    refusals: 1,
    isOffline: true,
    later: comeOnline,
    expected: 'network crash-reports refusal home running home configuration',
  },
  {
    name: 'iPhone, the configuration comes when the app has opened: no second run',
    system: 'ios',
    latency: 6000,
    isCached: true,
    expected: 'network crash-reports home running configuration',
  },
])('$name', async ({ later, expected, ...situation }) => {
  await start(situation);
  await later?.();
  await jest.advanceTimersByTimeAsync(20_000);
  expect(log.join(' ')).toBe(expected);
  // Only the rows that stop at the consent leave this null.
  expect(stores.appStore.initialized).toBe(expected === 'consent' ? null : 'complete');
  expect(stores.appStore.abtest.index).toBe(situation.isCached ? 'b' : 'a');
});

test('a launch that throws still shows the app, without the splash', async () => {
  await start({ hasAgreed: true, throws: true });
  // Since init rejects, neither home nor configuration is logged, yet the phase still becomes
  // running.
  expect(log).toEqual(['network', 'crash-reports', 'running']);
  expect(stores.appStore.bootSplashHidden).toBe(true);
});

test('the launch picture stays until there is a page below it', async () => {
  jest.spyOn(splashScreen, 'isVisible').mockReturnValueOnce(true);
  jest.spyOn(splashScreen, 'hide').mockImplementation(async () => void log.push('picture gone'));
  await start({ hasAgreed: true });
  expect(log.slice(-2)).toEqual(['running', 'picture gone']);
});

test.each([
  { isCached: true, after: 5000 },
  { isCached: false, after: 11_000 },
])('the launch ends although neither answers, cached: $isCached', async ({ isCached, after }) => {
  // The advertising id is there at once, so waiting for it adds nothing to the measured time.
  const ids = { oaid: 'oaid', vaid: '', aaid: '' };
  jest.spyOn(OAIDPackageModule, 'getIdsValid').mockResolvedValue(ids);
  const startUp = await start({ hasAgreed: true, isCached, latency: 30_000 });
  // start has already let 5000 ms pass, so nothing is left to wait with a cached configuration and
  // 6000 ms without one.
  await jest.advanceTimersByTimeAsync(after - 5000);
  expect(startUp.phase).toBe('running');
  await jest.advanceTimersByTimeAsync(30_000);
  // The launch went on without the request but did not drop it: the answer after 30 seconds is
  // still taken in.
  expect(stores.appStore.configLoadedFromNetwork).toBe(true);
});
