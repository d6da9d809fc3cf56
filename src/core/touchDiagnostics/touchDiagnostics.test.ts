import { createStores } from '#/app/createStores';
import { type CrashMessage, crashReporter } from '#/core/crashes/crashReporter';
import { config } from '#/core/settings/config';
import { globals } from '#/core/settings/globals';
import { clearGlobalModalLocks, setGlobalModalLock } from '#/core/state/modalLocks';
import { stores } from '#/core/state/stores';
import {
  getTouchDiagnosticsSnapshot,
  recordAppRootTouch,
  recordRootTouch,
  recordTouchDiagnosticsAppState,
  recordTouchDiagnosticsModal,
  recordTouchDiagnosticsNavigationState,
  reportTouchDiagnostics,
  startTouchDiagnosticsRuntime,
} from '.';

/**
 * The active route is `me`, two levels deep and without params; the page id is on its root, `tab`.
 */
const HOME = {
  routes: [
    {
      name: 'tab',
      key: 'tab-1',
      params: { pageId: 1 },
      state: { index: 1, routes: [{ name: 'home' }, { name: 'me', key: 'me-1' }] },
    },
  ],
};

let now = Date.now();
let stop: () => void;
let reports: (CrashMessage & { text: string })[];

const pass = (seconds: number) => jest.advanceTimersByTime(seconds * 1000);
const snapshots = () => reports.map(({ contexts }) => contexts?.touch_probe);

/** A touch on a page is heard by the outermost view first. */
const touchPage = () => {
  recordAppRootTouch();
  recordRootTouch();
};
const loseTouches = (count: number, secondsBetween = 2) => {
  for (let i = 0; i < count; i++) {
    if (i > 0) pass(secondsBetween);
    recordAppRootTouch();
  }
};
/**
 * Starts at 0 with new stores and goes up by one with each recovery.
 */
const recoveries = () => stores.appStore.globalModalHostKey;

beforeEach(() => {
  // The diagnostics live as long as the process: each test begins an hour after the last.
  now += 3_600_000;
  // An hour outlasts both the minute between recoveries and the five minutes between lag reports,
  // so one test can't silence the next.
  jest.useFakeTimers({ now });
  // The runtime reads the stores as soon as it starts, so they come first.
  createStores();
  reports = [];
  crashReporter.attach({ captureMessage: (text, message) => reports.push({ text, ...message }) });
  stop = startTouchDiagnosticsRuntime();
  // An earlier test may have left the app in the background, where no touch counts as lost.
  recordTouchDiagnosticsAppState('active');
});
afterEach(() => {
  clearGlobalModalLocks('test');
  stop();
  crashReporter.attach(null);
  jest.useRealTimers();
});

// Has to run before the others: the route log is never emptied, and a single entry would make
// these touches count.
test('until the navigator tells a route no touch is lost', () => {
  loseTouches(5);
  expect(recoveries()).toBe(0);
});

describe('while the navigator stands', () => {
  beforeEach(() => recordTouchDiagnosticsNavigationState(HOME));

  const TRACKED = 'tracked-popup-state';
  const UNTRACKED = 'untracked-touch-blocker';

  // Each case opens something and names the trigger that the report should give; null means that
  // no recovery may come.
  test.each<[string, () => void, string | null]>([
    ['nothing', () => {}, UNTRACKED],
    ['a known lock', () => setGlobalModalLock('rating-modal', true), TRACKED],
    ['a lock of a screen', () => setGlobalModalLock('tips-modal', true), null],
    ['a flag without a lock', () => Object.assign(globals, { SHOW_MODAL: true }), TRACKED],
    [
      'a pop-up that never showed',
      () => {
        const { popupSchedulerStore } = stores;
        popupSchedulerStore.register('ad', {
          category: 'activity',
          priority: 1,
          render: () => null,
        });
        // Nothing draws it here. The scheduler counts it as active, but `scheduled_popup` is no
        // visible overlay, so its age alone makes it an orphan.
        popupSchedulerStore.show('ad', { id: 'ad', scope: { type: 'global' } });
      },
      TRACKED,
    ],
    ['an open sheet', () => stores.appStore.openClueForm(true), null],
  ])('three lost touches with %s up', (_case, open, trigger) => {
    open();
    // Longer than the 5 s after which a lock, flag or pop-up without a visible layer counts as
    // orphaned.
    pass(6);
    loseTouches(2);
    expect(recoveries()).toBe(0);
    // The first of these is the third in the series and recovers; the second begins a new series.
    loseTouches(2);
    expect(recoveries()).toBe(trigger ? 1 : 0);
    expect(snapshots()).toMatchObject(trigger ? [{ recoveryTrigger: trigger }] : []);
    // After a recovery the flag is down; the two cases without one still hold it.
    expect(globals.SHOW_MODAL).toBe(trigger === null);
  });

  test('a layer that says it is visible may keep its touches', () => {
    setGlobalModalLock('rating-modal', true);
    recordTouchDiagnosticsModal('rating_modal_view', true);
    pass(6);
    loseTouches(4);
    expect(recoveries()).toBe(0);
    // The lock is still held and by now older than 5 s, so with the view gone three touches are
    // enough.
    recordTouchDiagnosticsModal('rating_modal_view', false);
    loseTouches(3);
    expect(recoveries()).toBe(1);
  });

  test('a series ends with a pause, a touch on a page, and outside the app', () => {
    // Gaps of 6 s exceed the 5 s allowed, so each touch starts again at one.
    loseTouches(4, 6);
    pass(6);
    loseTouches(1);
    touchPage();
    pass(2);
    // The page touch has cleared the count, so these make two, one short of a recovery.
    loseTouches(2);
    recordTouchDiagnosticsAppState('background');
    loseTouches(3);
    expect(recoveries()).toBe(0);
  });

  test('touches soon after one on a page are not lost', () => {
    touchPage();
    pass(0.3);
    // They come 300, 600, 900 and 1200 ms after the page touch. Only the last reaches the 1200 ms
    // of quiet, and one lost touch is not enough.
    loseTouches(4, 0.3);
    expect(recoveries()).toBe(0);
  });

  test('a page touch does not excuse what is orphaned', () => {
    setGlobalModalLock('rating-modal', true);
    pass(6);
    // While something is orphaned, a page touch leaves the count of lost touches alone, so the
    // third touch recovers.
    for (let i = 0; i < 3; i++) touchPage();
    expect(recoveries()).toBe(1);
  });

  test('one recovery a minute', () => {
    loseTouches(3);
    // These end 38 s after the recovery, so none brings another, however high the count rises.
    loseTouches(20);
    expect(recoveries()).toBe(1);
    // The pause also ends the old series, so three new touches are needed.
    pass(60);
    loseTouches(3);
    expect(recoveries()).toBe(2);
  });

  /** Other work holds the thread, so that the clock goes on and no timer runs. */
  const stall = (seconds: number) => jest.setSystemTime(Date.now() + seconds * 1000);

  test.each([
    ['8 s after a touch', recordRootTouch, () => stall(8), 1],
    ['4 s after a touch', recordRootTouch, () => stall(4), 0],
    ['90 s, as of a phone that slept', recordRootTouch, () => stall(90), 0],
    ['8 s that nobody felt', () => {}, () => stall(8), 0],
    [
      '8 s in the background',
      recordRootTouch,
      () => {
        recordTouchDiagnosticsAppState('background');
        stall(8);
        recordTouchDiagnosticsAppState('active');
      },
      0,
    ],
  ])('a stall of %s', (_case, before, hold, longTasks) => {
    const counted = () => getTouchDiagnosticsSnapshot('').jsLoop.longTaskCount;
    // The counter runs on from test to test, so only the difference tells something.
    const earlier = counted();
    const holdOnce = () => {
      before();
      hold();
      // Lets the late beat run. After a stall of 8 s it comes 9 s after the last one instead of 1
      // s, a lag of 8000.
      pass(1);
    };
    // Gets past the 5 s after activation in which lag is not counted.
    pass(10);
    holdOnce();
    expect(counted() - earlier).toBe(longTasks);
    // Reported once in five minutes.
    holdOnce();
    expect(counted() - earlier).toBe(2 * longTasks);
    expect(snapshots()).toMatchObject(
      longTasks ? [{ reason: 'js_event_loop_lag', lag: 8000 }] : [],
    );
  });

  test('a report tells what was up, and who left the flag behind', () => {
    const { appStore } = stores;
    recordTouchDiagnosticsModal('never_seen', false);
    appStore.openHiddenWebview('');
    appStore.openHiddenWebview(config.pointsHost);
    // Written without a lock, so the lock table can only list it as untracked.
    globals.SHOW_MODAL = true;
    reportTouchDiagnostics('debug_button_press', { source: 'initial_debug_button' });
    // The hidden webview is an active signal but covers nothing, so `known_overlay` stays false.
    expect(reports).toMatchObject([
      {
        text: 'touch_probe:debug_button_press',
        level: 'warning',
        tags: {
          'touch_probe.reason': 'debug_button_press',
          'touch_probe.route': 'me',
          'touch_probe.global_show_modal': 'true',
          'touch_probe.known_overlay': 'false',
        },
        fingerprint: ['touch_probe', 'debug_button_press'],
      },
    ]);
    const [snapshot] = snapshots();
    expect(snapshot).toMatchObject({
      source: 'initial_debug_button',
      routeKey: 'me-1',
      activeModalSignals: ['hidden_webview'],
      modalLock: { named: { active: [{ name: 'legacy-untracked-lock' }] } },
    });
    const { modalHistory, modalLock, routeHistory } = getTouchDiagnosticsSnapshot('');
    expect(modalHistory.at(-1)).toMatchObject({ name: 'hidden_webview', routeName: 'me' });
    expect(modalLock.history.at(-1)).toMatchObject({
      value: true,
      source: expect.stringContaining('touchDiagnostics.test'),
    });
    // `me` has no params, so the page id comes from the root route.
    expect(routeHistory.at(-1)).toMatchObject({ rootRouteName: 'tab', pageId: 1 });
  });
});
