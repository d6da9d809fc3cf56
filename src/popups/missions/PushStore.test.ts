/*
 * Plays launches, visits and follows on the store, against a server that answers from `answers`
 * and notes what it was asked in `requests`. A launch makes new stores over the same storage, so a
 * second one in a test is a restart. The clock is faked: days pass through `wait`, and nothing
 * happens between two steps unless a test lets time go on. What a student would see is read from
 * the scheduler, as no component is rendered.
 */
import { post } from '#/api/client/post';
import type { Fields } from '#/api/types';
import { createStores } from '#/app/createStores';
import { UtilModule } from '#/core/native/modules';
import { systemApp } from '#/core/native/systemApp';
import { events } from '#/core/state/events';
import {
  clearGlobalModalLocks,
  getGlobalModalLockNames,
  setGlobalModalLock,
} from '#/core/state/modalLocks';
import { stores } from '#/core/state/stores';
import { appStorage } from '#/core/storage/appStorage';
import type { Loose } from '#/core/values/Loose';
import { setRootNavigation } from '#/navigation/RootNavigation';
import { asTexts } from '#test/asTexts';
import type { MissionRecord } from './MissionRecord';
import type { PushStore } from './PushStore';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));

const SETTINGS = 'v1/setting/baseSetting';
const RULES = 'app/front/adviser/ruleJudge';
const CALL = 'app/front/adviser/agreeAppointment';
const HOUR = 3_600_000;
const DAY = 24 * HOUR;
const UNIV = { type: 'univ', id: 5 } as const;

/**
 * What is left out here is filled in by the mock, with code 0 and empty data.
 */
type Answer = { code?: number; message?: string; data?: unknown };

let store: PushStore;
/**
 * A promise as an answer lets a test hold a request open and act in the meantime.
 */
let answers: Record<string, Answer | Promise<Answer>>;
let requests: { path: string; fields: Fields }[];

/**
 * Also lets pending promises go on, so `wait()` without a time is enough after an answer from the
 * server.
 */
const wait = (ms = 0) => jest.advanceTimersByTimeAsync(ms);
const countOf = (path: string) => requests.filter((request) => request.path === path).length;
const shown = () => stores.popupSchedulerStore.activePopup?.type;

/** The student goes to a screen. */
function open(name: string, id: number) {
  // Here the id is text, as in a route, while UNIV has it as a number.
  const route = { key: `${name}-${id}`, name, params: { id: String(id) } };
  // The navigation and the scheduler are told of the same route, so that both agree on the page
  // that is open.
  setRootNavigation({
    current: {
      getRootState: () => ({ routes: [route] }),
      navigate() {},
      goBack() {},
      resetRoot() {},
      dispatch() {},
    },
  });
  stores.popupSchedulerStore.syncRoute(route);
}

/** A launch, with the missions as the server sets them, who writes numbers as text. */
async function launch(...market: Loose<MissionRecord>[]) {
  answers[SETTINGS] = { data: { market: asTexts(market) } };
  store = createStores().pushStore;
  // With a mobile number, as nobody is offered a call without one.
  stores.userStore.info = { id_guest: 1, token: 'token', mobile: '13800000001' };
  for (const type of ['phone', 'notification']) {
    // The scheduler has to know both types before the store can show them. They render nothing.
    const definition = { category: 'function', priority: 1, render: () => null } as const;
    stores.popupSchedulerStore.register(type, definition);
  }
  open('newuniv', 5);
  await store.init();
}

async function visit(times: number) {
  for (let i = 0; i < times; i++) {
    // Not awaited, since the store may be waiting for timers that move on with the next line.
    void store.startMission3('某大学 学校详情页', UNIV);
    await wait(500);
  }
}

beforeEach(async () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 1, 10) });
  await appStorage.clearAll();
  // Admits to both rules. The keys are the values of `work_object` that leave the choice to the
  // server.
  answers = { [RULES]: { data: { 4: 1, 5: 1 } } };
  requests = [];
  jest.mocked(post).mockImplementation(async (path, fields = {}) => {
    // Noted before the answer is awaited, so a request that is still open counts too.
    requests.push({ path, fields });
    return { code: 0, message: '', data: {}, ...(await answers[path]) } as never;
  });
});
afterEach(() => {
  clearGlobalModalLocks('test');
  // Also gives back the properties that tests have replaced, such as `hasNotifications`.
  jest.restoreAllMocks();
  jest.useRealTimers();
});

describe('visits of guests', () => {
  // The rest comes from the defaults: three hits within twelve hours, then seven days of rest.
  const GUESTS = { id: 2, status: 1 };
  const tips = jest.fn();
  let stop: () => void;

  beforeEach(() => {
    tips.mockClear();
    // The emitter outlives the stores, so the listener is taken off after each test, or tips would
    // be counted twice.
    stop = events.on('eventEmitter', ({ type }) => tips(type));
  });
  afterEach(() => stop());

  // The pauses come before each visit. With 0, 6 and 6 hours the third hit is exactly twelve hours
  // after the first and still counts; one millisecond more and the first has dropped out. Fields
  // that are null keep their defaults.
  test.each<[string, Loose<MissionRecord>, number[], number]>([
    ['the third in twelve hours', {}, [0, 6 * HOUR, 6 * HOUR], 1],
    ['the third too late', {}, [0, 6 * HOUR, 6 * HOUR + 1], 0],
    ['with fields left empty', { test_uid: null, timeLine: null, num: null }, [0, 0, 0], 1],
    ['more within the week', {}, [0, 0, 0, 2 * DAY, 0, 0, 0], 1],
    ['more after it', {}, [0, 0, 0, 7 * DAY, 0, 0], 2],
    ['switched off', { status: 0 }, [0, 0, 0], 0],
    ['meant for others', { work_object: 1, test_uid: [7] }, [0, 0, 0], 0],
  ])('%s', async (_case, settings, pauses, times) => {
    await launch({ ...GUESTS, ...settings });
    for (const pause of pauses) {
      await wait(pause);
      store.startMission2();
    }
    expect(tips.mock.calls).toEqual(Array(times).fill(['showTips']));
    // A tip that shows is also reported to the server, once each time.
    expect(countOf('market/app/addRecord')).toBe(times);
  });

  test('the tip holds other pop-ups back for five seconds, and counts survive a restart', async () => {
    await launch(GUESTS);
    store.startMission2();
    store.startMission2();
    // Two hits come from before the restart, so a single one after it is enough for the tip.
    await launch(GUESTS);
    store.startMission2();
    expect(getGlobalModalLockNames()).toEqual(['collection-mission-modal']);
    await wait(5000);
    expect(getGlobalModalLockNames()).toEqual([]);

    // Its own pause is over, the one of all such missions isn't.
    await launch({ ...GUESTS, rate: 0 });
    store.startMission2();
    // A visit during the rest isn't even noted, so the list stays empty and hits can't pile up for
    // the moment the rest ends.
    expect(store.collectionMission.timeLine).toEqual([]);
  });
});

describe('visits of detail pages', () => {
  const LIGHT = { id: 32, status: 1, work_object: 4 };
  // With three hits instead of its usual eight it falls due on the same visit as the light one,
  // which makes the order visible.
  const HEAVY = { id: 33, status: 1, work_object: 5, num: 3 };

  test('the light mission comes before the heavy one, which keeps its hits', async () => {
    await launch(LIGHT, HEAVY);
    await visit(2);
    expect(shown()).toBeUndefined();
    await visit(1);
    expect(shown()).toBe('phone');
    expect(store).toMatchObject({ mission3ActiveId: 32, mission3: { id: 32, show: true } });
    // It was due as well but not shown, so its hits aren't used up.
    expect(store.mission3Heavy.timeLine).toHaveLength(3);

    // The server turns the call down, and its message must reach the student as a toast.
    answers[CALL] = { code: 1, message: '请稍后再试' };
    const toast = jest.fn();
    const stop = events.on('toast', ({ text }) => toast(text));
    store.closeMission3(true);
    // The prompt would do this once it is hidden, but none is rendered here.
    stores.popupSchedulerStore.close();
    await wait(100);
    stop();
    expect(requests.at(-1)).toEqual({
      path: CALL,
      fields: { rule_id: 32, from_page: '某大学 学校详情页' },
    });
    expect(toast).toHaveBeenCalledWith('请稍后再试');

    // After a restart the light one still rests.
    await launch(LIGHT, HEAVY);
    // One visit is enough, because the three hits of the heavy mission were stored, while the
    // light one rests for a day.
    await visit(1);
    expect(store.mission3ActiveId).toBe(33);
  });

  // An error counts as not admitted where the server's rules decide. A mission for everybody shows
  // even then.
  test.each<[string, Partial<MissionRecord>, Answer, boolean]>([
    ['admitted', {}, { data: { 4: 1 } }, true],
    ['not admitted', {}, { data: { newer_user: false } }, false],
    ['not answered', {}, { code: 400 }, false],
    ['not answered, for everybody', { work_object: 3 }, { code: 400 }, true],
  ])('%s', async (_case, settings, answer, isShown) => {
    answers[RULES] = answer;
    await launch({ ...LIGHT, ...settings });
    await visit(3);
    expect(shown()).toBe(isShown ? 'phone' : undefined);
  });

  // Below an hour the number is taken as seconds: 600 becomes 600,000. An hour in milliseconds is
  // already at the limit and stays, and null leaves the default of a day.
  test.each([
    [600, 600_000],
    [HOUR, HOUR],
    [null, DAY],
  ])('a range of %s from the server is %i ms, also after a restart', async (range, expected) => {
    await launch({ ...LIGHT, range });
    // This launch brings no settings for the light mission, so its range can only come from
    // storage.
    await launch(HEAVY);
    expect(store.mission3Light.range).toBe(expected);
  });

  test('a student without a number is offered no call, but their visits count', async () => {
    await launch(LIGHT);
    stores.userStore.info = { id_guest: 1, token: 'token' };
    await visit(3);
    // The number is checked first, so the server isn't even asked about the rule.
    expect([shown(), countOf(RULES)]).toEqual([undefined, 0]);
    expect(store.mission3Light.timeLine).toHaveLength(3);
  });

  test('it waits for a quiet moment, and only on its page', async () => {
    await launch(LIGHT);
    setGlobalModalLock('sheet', true);
    await visit(3);
    await wait(5000);
    expect(shown()).toBeUndefined();
    setGlobalModalLock('sheet', false);
    // The store keeps trying while something is in the way, and half a second after the lock is
    // gone the offer is up.
    await wait(500);
    expect(shown()).toBe('phone');
    open('newuniv', 6);
    // Leaving for another page of the same kind is enough to take it down.
    expect(store.mission3.show).toBe(false);
  });

  test.each(['the rule check', 'the wait'])(
    'who leaves during %s is left alone',
    async (moment) => {
      await launch(LIGHT);
      await visit(2);
      // Holds the rule check open, so that the student can leave before or after its answer.
      const judged = Promise.withResolvers<Answer>();
      answers[RULES] = judged.promise;
      void store.startMission3('', UNIV);
      if (moment === 'the rule check') open('newuniv', 6);
      judged.resolve({ data: { 4: 1 } });
      await wait();
      // In the second case the answer is in and the store waits for its moment, which this step
      // interrupts.
      open('newuniv', 6);
      await wait(2000);
      // Coming back to the same page must not revive the offer that was dropped, and no timer may
      // be left from it.
      open('newuniv', 5);
      await wait(2000);
      expect(shown()).toBeUndefined();
      expect(store.mission3RetryTimer).toBeNull();
    },
  );
});

describe('after a follow', () => {
  // Looks the store up at each call, since a launch replaces it.
  const ask = () => store.showFollowNotificationPrompt();
  beforeEach(() => {
    jest.replaceProperty(systemApp, 'hasNotifications', true);
  });

  test('students without notifications are asked until they answer', async () => {
    await launch();
    expect(await ask()).toBe(true);
    // Starting the store once more must not take down a prompt that is up.
    await store.init();
    expect(shown()).toBe('notification');

    // It made room for the rating prompt.
    stores.popupSchedulerStore.close();
    // Being closed by the scheduler isn't an answer: the flag goes down, but no rest begins, so
    // the next follow asks again. Asking while the prompt is up also gives true.
    expect(store.notificationMission.show).toBe(false);
    expect(await ask()).toBe(true);
    expect(await ask()).toBe(true);
    expect(shown()).toBe('notification');

    store.closeNotification('snooze');
    expect(await ask()).toBe(false);
    // The rest of seven days is tested to the millisecond and across a restart: one before its end
    // the answer is still no.
    await wait(7 * DAY - 1);
    await launch();
    expect(await ask()).toBe(false);
    await wait(1);
    expect(await ask()).toBe(true);
    // In contrast to a snooze, this answer lasts until the next launch.
    store.closeNotification('open');
    expect(await ask()).toBe(false);
    await launch();
    expect(await ask()).toBe(true);
  });

  test('in a browser, which has none, nobody is asked', async () => {
    jest.replaceProperty(systemApp, 'hasNotifications', false);
    await launch();
    expect(await ask()).toBe(false);
  });

  // Each row gives the reading of the phone's switch. A failed reading counts as a reason not to
  // ask. In the last row the switch is off, but the page changes while it is read, so the prompt
  // would come up on the wrong one.
  test.each<[string, () => Promise<boolean>]>([
    ['with notifications', async () => true],
    ['with a switch that cannot be read', () => Promise.reject(new Error('no module'))],
    [
      'who have moved on',
      async () => {
        open('newuniv', 6);
        return false;
      },
    ],
  ])('students %s are not asked', async (_case, isOpen) => {
    await launch();
    // Set after the launch, so it governs the reading that the follow causes.
    jest.spyOn(UtilModule, 'isPatharPushOpen').mockImplementation(isOpen);
    expect(await ask()).toBe(false);
    expect(shown()).toBeUndefined();
  });
});
