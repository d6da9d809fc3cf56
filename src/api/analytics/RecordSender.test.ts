/*
 * Runs `RecordSender` against a mocked `post`, a mocked network and fake timers, so that minutes
 * of waiting pass at once. The variables below steer the mocks: `code` is what the server answers,
 * `isConnected` what the network says, and `arrived` collects each post with its time and headers.
 * Most tests fill the queue through `queue` first, then change the conditions and see what goes
 * out.
 */
import { post } from '#/api/client/post';
import type { Fields } from '#/api/types';
import { createStores } from '#/app/createStores';
import { type NetInfoState, network } from '#/core/device/network';
import { stores } from '#/core/state/stores';
import { RecordSender } from './RecordSender';

jest.mock('#/api/client/post', () => ({ post: jest.fn() }));

/**
 * Must be a code that the sender doesn't count as a refusal, or the record that never got through
 * would be dropped after five flushes.
 */
const OFFLINE = 400;
const REFUSED = 500;
const DELAY = 25_000;
/**
 * The four waits between five tries: 2000 + 4000 + 8000 + 16 000.
 */
const ALL_TRIES = 30_000;

let code: number;
let isConnected: boolean;
/**
 * Is set only when the sender starts to listen, which it does with its first record.
 */
let tellNetwork: () => void;
let arrived: { at: number; record: Fields; headers: Fields }[];
let start: number;

const signIn = (id_guest: number) => {
  stores.userStore.info = { id_guest, token: `token ${id_guest}` };
};
const wait = (ms: number) => jest.advanceTimersByTimeAsync(ms);
const names = () => arrived.map(({ record }) => record.name);

/** Sends records that the server doesn't take, and waits until they are queued. */
async function queue(sender: RecordSender, ...records: string[]) {
  const before = code;
  code = OFFLINE;
  for (const name of records) void sender.postAnalyticsWithRetry({ name });
  // The records retry side by side, so one such span is enough for any number of them. It ends as
  // the sender schedules its flush, so the next one is due a full DELAY later.
  await wait(ALL_TRIES);
  code = before;
  arrived = [];
}

beforeEach(() => {
  jest.useFakeTimers();
  createStores();
  Object.assign(stores.appStore, { isAgreement: true, androidid: 'a1' });
  start = Date.now();
  code = 0;
  isConnected = true;
  arrived = [];
  jest.mocked(post).mockImplementation(async (_path, record = {}, headers = {}) => {
    arrived.push({ at: Date.now() - start, record, headers });
    return { code, message: '', data: {} as never };
  });
  const state = () => ({ isConnected }) as NetInfoState;
  jest.spyOn(network, 'current').mockImplementation(async () => state());
  jest.spyOn(network, 'onChange').mockImplementation((listener) => {
    tellNetwork = () => listener(state());
    return () => {};
  });
});

test('a record is tried five times, then again after a while', async () => {
  code = OFFLINE;
  void new RecordSender().postAnalyticsWithRetry({ name: 'a', unset: undefined });
  await wait(ALL_TRIES);
  code = 0;
  await wait(10 * DELAY);
  // The waits add up to 30 000, and the flush follows 25 000 later. Nothing comes after it, as
  // that try succeeded and left the queue empty.
  expect(arrived.map(({ at }) => at)).toEqual([0, 2000, 6000, 14_000, 30_000, 55_000]);
  // The strict comparison shows that the key without a value is gone: the queued copy went through
  // JSON.
  expect(arrived.at(-1)?.record).toStrictEqual({ name: 'a' });
});

test('what waits goes out after the next success, or once when the network is back', async () => {
  const sender = new RecordSender();
  await queue(sender, 'a', 'b');
  await sender.postAnalyticsWithRetry({ name: 'c' });
  // The flush isn't awaited by the call above, so its pending promises need a turn to finish.
  await wait(0);
  expect(names()).toEqual(['c', 'a', 'b']);

  await queue(sender, 'd', 'e');
  isConnected = false;
  tellNetwork();
  // The flush that falls due here finds the network down, sends nothing and schedules itself
  // again.
  await wait(DELAY);
  expect(names()).toEqual([]);

  isConnected = true;
  // Both calls start a flush before either has emptied the queue. The first takes all records at
  // once, so the second finds none and nothing goes out twice.
  tellNetwork();
  tellNetwork();
  await wait(10 * DELAY);
  expect(names()).toEqual(['d', 'e']);
});

test('the queue keeps the latest 80', async () => {
  const sender = new RecordSender();
  await queue(sender, ...Array.from({ length: 81 }, (_, index) => `${index}`));
  await wait(DELAY);
  expect(arrived).toHaveLength(80);
  // Of the records '0' to '80' the oldest gave way to the last.
  expect(names()[0]).toBe('1');
});

// Ten flushes fall due in each case. The tries before queueing don't count as refusals, so the
// fifth flush is the last for a refused record, while the other goes out in all ten.
test.each([
  ['refused five times is given up', REFUSED, 5],
  ['that never got through is kept', OFFLINE, 10],
])('a record %s', async (_, answer, flushes) => {
  const sender = new RecordSender();
  await queue(sender, 'a');
  code = answer;
  await wait(10 * DELAY);
  expect(arrived).toHaveLength(flushes);
});

test.each([
  ['a student', () => signIn(1), { uid: 1, Authorization: 'token 1' }],
  ['a guest', () => {}, { uid: '', Authorization: '' }],
])('a record of %s stays theirs when somebody else signs in', async (_, begin, owner) => {
  begin();
  code = OFFLINE;
  void new RecordSender().postAnalyticsWithRetry({ name: 'a' });
  // Lets the sender read the owner's headers before the next student signs in.
  await wait(0);
  signIn(2);
  await wait(ALL_TRIES + DELAY);
  // Five tries and one flush, all with the headers from the start.
  expect(arrived).toHaveLength(6);
  for (const { headers } of arrived) expect(headers).toMatchObject(owner);
});
