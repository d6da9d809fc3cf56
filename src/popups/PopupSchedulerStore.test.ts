/*
 * Runs the pop-up queue through its public calls, on fake timers and with one pop-up type
 * registered for each category. A helper files requests whose callbacks write into one shared
 * list, so a test can check both which id is active and what each request was told, in order.
 * Store and list are made new before each test, so queue, blockers and route do not carry over.
 */
import { crashReporter } from '#/core/crashes/crashReporter';
import type { NewPopup, PopupCategory } from './PopupRequest';
import { PopupSchedulerStore } from './PopupSchedulerStore';

/**
 * Key and name differ, so that a scope by key and a scope by name can give different answers for
 * one route.
 */
const HOME = { key: 'home-1', name: 'home' };
const CASE = { key: 'case-1', name: 'newcase' };

let scheduler: PopupSchedulerStore;
let told: string[];

/** Types are named after their category, so that a request says at once how urgent it is. */
function show(category: PopupCategory, id: string, more: Partial<NewPopup> = {}) {
  return scheduler.show(category, {
    id,
    scope: { type: 'global' },
    onDismiss: (reason) => told.push(`${id} ${reason}`),
    onClose: () => told.push(`${id} closed`),
    ...more,
  });
}

beforeEach(() => {
  jest.useFakeTimers();
  told = [];
  scheduler = new PopupSchedulerStore();
  for (const category of ['system', 'serviceInterrupt', 'function', 'activity'] as const) {
    // Equal priorities leave the category to decide, unless a test gives a priority of its own.
    scheduler.register(category, { category, priority: 100, render: () => null });
  }
});
afterEach(() => jest.useRealTimers());

test('one shows at a time: by category, priority and age', () => {
  // Without the blocker the first request filed would go on screen at once and stay there, and the
  // order would be that of filing.
  scheduler.setBlocked('share', true);
  show('activity', 'ad', { priority: 999 });
  show('function', 'late', { priority: 95 });
  show('function', 'young', { createdAt: 2 });
  show('function', 'old', { createdAt: 1 });
  show('serviceInterrupt', 'message');
  scheduler.setBlocked('share', false);
  // It is filed while 'message' is up, so it has to wait, but then comes before all the others.
  show('system', 'update');

  const shown: (string | null)[] = [];
  while (scheduler.activeId) {
    shown.push(scheduler.activeId);
    scheduler.close();
  }
  // 'old' and 'young' both have priority 100, so age 1 goes before age 2; 'late' has 95. The 999
  // of 'ad' counts only within its own category.
  expect(shown).toEqual(['message', 'update', 'old', 'young', 'late', 'ad']);
});

test('a request with the same id or key takes the place of a waiting one, not of the one on screen', () => {
  show('function', 'shown', { dedupeKey: 'guide' });
  expect(show('function', 'again', { dedupeKey: 'guide' })).toBe('shown');

  show('function', 'a', { dedupeKey: 'ad' });
  show('function', 'b');
  // This one has the id of the waiting 'b' and the key of 'a', so both give way to it.
  expect(show('function', 'b', { dedupeKey: 'ad' })).toBe('b');
  expect(scheduler.requests.map(({ id }) => id)).toEqual(['shown', 'b']);
  expect(told).toEqual(['a replaced', 'b replaced']);
});

test('blockers take away what is on screen, except system pop-ups', () => {
  show('function', 'prompt');
  scheduler.setBlocked('share', true);
  // Blockers are names, not a count: setting one twice still needs only one release.
  scheduler.setBlocked('share', true);
  scheduler.setBlocked('modal:rating', true);
  // The blocked pop-up is dismissed for good, and told so once; it does not come back after the
  // release.
  expect(told).toEqual(['prompt blocked']);
  show('function', 'waiting');
  show('system', 'update');
  expect(scheduler.activeId).toBe('update');
  scheduler.close();

  scheduler.setBlocked('share', false);
  expect(scheduler.activeId).toBeNull();
  scheduler.setBlocked('modal:rating', false);
  expect(scheduler.activeId).toBe('waiting');
});

test('requests follow their route', () => {
  show('function', 'key', { scope: { type: 'routeKey', routeKey: HOME.key } });
  expect(scheduler.activeId).toBeNull();
  scheduler.syncRoute(HOME);
  expect(scheduler.activeId).toBe('key');
  show('function', 'name', { scope: { type: 'routeName', routeName: 'home' } });
  // Same name, new key: the request bound to the key is dropped, the one bound to the name lives
  // on.
  scheduler.syncRoute({ ...HOME, key: 'home-2' });
  expect(scheduler.activeId).toBe('name');
  expect(told).toEqual(['key route-change']);

  scheduler.clear();
  show('function', 'guide', { canShowOnRoute: (route) => route?.name !== 'newcase' });
  // A refusal by canShowOnRoute only hides the request. It stays in the queue and returns with the
  // next route that suits it.
  scheduler.syncRoute(CASE);
  expect(scheduler.activeId).toBeNull();
  scheduler.syncRoute(HOME);
  expect(scheduler.activeId).toBe('guide');
});

test('requests expire, waiting or shown, also behind a pop-up that stays', () => {
  const soon = () => Date.now() + 1000;
  show('function', 'past', { expiresAt: Date.now() });
  show('function', 'shown', { expiresAt: soon() });
  show('function', 'waiting', { expiresAt: soon() });
  // Sixty days are 5,184,000,000 ms, more than the 2,147,483,647 a timer can hold, so the wait has
  // to be cut short and taken up again.
  show('function', 'next', { expiresAt: Date.now() + 60 * 24 * 3_600_000 });
  jest.advanceTimersByTime(1000);
  expect(told).toEqual(['past expired', 'shown expired', 'waiting expired']);
  expect(scheduler.activeId).toBe('next');
});

test('callbacks may file requests: never two pop-ups, never none while one may show', () => {
  show('function', 'guide', { onClose: () => show('function', 'entry', { priority: 101 }) });
  show('function', 'waiting');
  scheduler.close();
  // 'entry' is filed from within close() and shows at once, as 101 beats 100. The scheduling that
  // ends close() must then leave it alone.
  expect(scheduler.activeId).toBe('entry');

  scheduler.clear();
  const report = jest.spyOn(crashReporter, 'captureException');
  const failure = new Error('callback');
  show('function', 'failing', {
    onDismiss: () => {
      throw failure;
    },
  });
  show('function', 'after');
  scheduler.dismiss('failing');
  expect(scheduler.activeId).toBe('after');
  expect(report).toHaveBeenCalledWith(failure);
});

test('a hosted page can neither file nonsense nor stop others with it', () => {
  expect(scheduler.show('unknown', { id: 'x', scope: { type: 'global' } })).toBeNull();
  // JSON carries no functions, so the callbacks arrive as a string and a number. The missing scope
  // alone gets the request refused.
  const fromPage = JSON.parse('{"id": "page", "onClose": "text", "canShow": 1}');
  expect(scheduler.show('function', fromPage)).toBeNull();
  scheduler.show('function', { ...fromPage, scope: { type: 'global' } });
  scheduler.close();
  // An empty queue proves that the request did get on screen, since close() without an id ends
  // only the active one.
  expect(scheduler.requests).toEqual([]);
});
