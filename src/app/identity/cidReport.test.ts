/*
 * Runs the reporting of the push id on fake timers, with the phone and the server replaced by
 * spies, and checks when and how often each is asked. The tests go through the store's own
 * methods, so polling, retries and the lock against parallel reports act together. Each test
 * begins with a new store, a phone that answers at once and a server that accepts.
 */
import { api } from '#/api/catalogue';
import type { AppStore } from '#/app/AppStore';
import { createStores } from '#/app/createStores';
import { GetuiModule } from '#/core/native/modules';
import { stores } from '#/core/state/stores';

const ACCEPTED = { code: 0, message: '', data: {} };
const REFUSED = { code: 500, message: '', data: {} };

const sent = jest.spyOn(api, 'updateCid');
const askPhone = jest.spyOn(GetuiModule, 'clientId');
let store: AppStore;

beforeEach(() => {
  jest.useFakeTimers();
  store = createStores().appStore;
  sent.mockReset().mockResolvedValue(ACCEPTED);
  askPhone.mockReset().mockImplementation((tell) => tell(' client '));
});
afterEach(() => jest.useRealTimers());

test('a student is reported once, and anew when somebody logs in or out', async () => {
  store.startCidReportPolling();
  await jest.advanceTimersByTimeAsync(399);
  expect(sent).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(10_000);
  expect(sent.mock.calls).toEqual([[{ cid: 'client', open_push: 0, open_mark: -1 }]]);
  expect(await store.updataCid()).toMatchObject({ code: 0, message: 'CID 已上报' });
  // The poll at 2400 ms found its key already reported and stopped the polling.
  expect(jest.getTimerCount()).toBe(0);

  stores.userStore.info = { id_guest: 5, token: 'token' };
  store.startCidReportPolling(true);
  await jest.advanceTimersByTimeAsync(0);
  // Student, id, push switch and badge mark; the mark is -1, hence the two dashes.
  expect(store.lastReported).toBe('5:client-0--1');
});

// The calls share one follow-up. Unforced, it asks the phone but finds its key reported and sends
// nothing; one forced call among them makes it send.
test.each([
  [[false, false, false], 1],
  [[false, true, false], 2],
])('calls %j during a report get one further report, forced if any was', async (calls, count) => {
  const first = store.updataCid();
  for (const force of calls) {
    expect(await store.updataCid(force)).toMatchObject({ code: 409 });
  }
  await first;
  await jest.runAllTimersAsync();
  expect(askPhone).toHaveBeenCalledTimes(2);
  expect(sent).toHaveBeenCalledTimes(count);
});

test('refused reports are repeated eight times, each after a longer wait', async () => {
  const started = Date.now();
  const times: number[] = [];
  sent.mockImplementation(async () => {
    times.push((Date.now() - started) / 1000);
    return REFUSED;
  });
  expect(await store.updataCid()).toBe(REFUSED);
  await jest.runAllTimersAsync();
  // The waits are 4, 6, 8 seconds and so on up to 18, and each time is the sum of the waits so
  // far.
  expect(times).toEqual([0, 4, 10, 18, 28, 40, 54, 70, 88]);
});

test('the phone is asked 90 times for an id that never comes', async () => {
  askPhone.mockImplementation((tell) => tell(''));
  store.startCidReportPolling();
  await jest.runAllTimersAsync();
  expect(askPhone).toHaveBeenCalledTimes(90);
  expect(sent).not.toHaveBeenCalled();
});

test.each([
  ['silent', () => {}],
  [
    'broken',
    () => {
      throw new Error('push service');
    },
  ],
])('a push service that is %s at first holds nothing up', async (_, answer) => {
  askPhone.mockImplementationOnce(answer);
  store.startCidReportPolling();
  // The silent service is asked at 400 ms, given up at 3400 and asked again at 5400, just inside
  // the 6000.
  await jest.advanceTimersByTimeAsync(6000);
  expect(sent).toHaveBeenCalledTimes(1);
});
