import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';
import type { appStorage as AppStorage } from './appStorage';
import { jsonStorage } from './jsonStorage';

/** A launch: the module moves old keys when it loads, while both device stores stay as they are. */
function start(): typeof AppStorage {
  let storage: typeof AppStorage | undefined;
  jest.isolateModules(() => {
    jest.doMock('@react-native-async-storage/async-storage', () => AsyncStorage);
    jest.doMock('expo-secure-store', () => SecureStore);
    storage = require('./appStorage').appStorage;
  });
  if (!storage) throw new Error('appStorage did not load');
  return storage;
}

beforeEach(() => AsyncStorage.clear());
afterEach(() => jest.useRealTimers());

test('a record reads as it was written until it expires, also in the next launch', async () => {
  jest.useFakeTimers();
  const first = start();
  expect(await first.getItem('k')).toEqual({
    status: 500,
    key: 'k',
    value: null,
    message: 'NotFoundError',
  });
  expect(await first.setItem('flag', false)).toEqual({ status: 200, key: 'flag', value: false });
  await first.setItem('k', { a: 1 }, 1000);

  const next = start();
  expect(await next.getItem('flag')).toMatchObject({ status: 200, value: false });
  expect(await next.getItem('k')).toMatchObject({ status: 200, value: { a: 1 } });
  jest.setSystemTime(Date.now() + 1000);
  expect(await next.getItem('k')).toMatchObject({ status: 500, message: 'ExpiredError' });
});

const LATER = Date.now() + 3_600_000;
const user = { id_guest: 7, nicker: '小林' };

// An update that misreads what the version before it has stored signs students out, and writes over it.
test.each([
  ['{"value":"3.5.6"}', '3.5.6'],
  ['{"value":{"value":1}}', { value: 1 }],
  ['{"value":{"a":1},"expires":null}', { a: 1 }],
  ['{"value":null}', null],
  ['{"data":{"id_guest":7,"nicker":"小林"},"expires":null}', user],
  ['{"expires":null,"data":{"id_guest":7,"nicker":"小林"}}', user],
  ['{"data":"[{\\"keyword\\":\\"港大\\"}]"}', '[{"keyword":"港大"}]'],
  ['{"data":false,"expires":0}', false],
  [`{"data":1,"expires":${LATER}}`, 1],
  [`{"data":1,"expires":"${new Date(LATER).toISOString()}"}`, 1],
  ['{"data":1,"expires":"never"}', 1],
  ['{"id_guest":7,"nicker":"小林"}', user],
  ['[32,33]', [32, 33]],
  ['true', true],
  ['3F2504E0-4F89', '3F2504E0-4F89'],
])('%s holds its value, and stays as it is until the next write', async (text, value) => {
  await AsyncStorage.setItem('k', text);
  const storage = start();
  expect(await storage.getItem('k')).toEqual({ status: 200, key: 'k', value });
  expect(await AsyncStorage.getItem('k')).toBe(text);
  await storage.setItem('k', value);
  expect(await AsyncStorage.getItem('k')).toBe(JSON.stringify({ value }));
});

test.each([
  ['{"data":1,"expires":1700000000000}', 'ExpiredError'],
  ['{"data":1,"expires":"2023-11-14T22:13:20.000Z"}', 'ExpiredError'],
  ['{"value":{"id_guest":7', 'NotFoundError'],
])('%j holds nothing any more', async (text, message) => {
  await AsyncStorage.setItem('k', text);
  expect(await start().getItem('k')).toMatchObject({ status: 500, value: null, message });
});

test('a failing device store answers 500 and tells itself apart from a missing record', async () => {
  const storage = start();
  const full = new Error('disk full');
  jest.spyOn(AsyncStorage, 'setItem').mockRejectedValueOnce(full);
  jest.spyOn(AsyncStorage, 'getItem').mockRejectedValueOnce(full).mockRejectedValueOnce(full);
  expect(await storage.setItem('k', 1)).toMatchObject({ status: 500, value: null, cause: full });
  expect(await storage.getItem('k')).toMatchObject({
    status: 500,
    message: 'NotFoundError',
    cause: full,
  });
});

test('the login token lies in the secure store only, and follows the last call on "user"', async () => {
  const storage = start();
  await storage.setItem('user', { id_guest: 7, token: 'secret' });
  expect(await AsyncStorage.getItem('user')).not.toContain('secret');
  expect(await start().getItem('user')).toMatchObject({ value: { id_guest: 7, token: 'secret' } });

  const calls = [storage.removeItem('user'), storage.setItem('user', { token: 'new' })];
  await Promise.all(calls);
  expect(await storage.getItem('user')).toMatchObject({ value: { token: 'new' } });

  // The version before this one ran again, and keeps the token in the open.
  await AsyncStorage.setItem('user', '{"data":{"id_guest":9,"token":"newest"},"expires":null}');
  expect(await storage.getItem('user')).toMatchObject({ value: { id_guest: 9, token: 'newest' } });
  await storage.setItem('user', { id_guest: 9, token: 'newest' });
  expect(await AsyncStorage.getItem('user')).not.toContain('newest');

  await storage.clearAll();
  await storage.setItem('user', { id_guest: 8 });
  expect(await storage.getItem('user')).toMatchObject({ value: { id_guest: 8 } });
});

describe('a secure store that', () => {
  const A = { id_guest: 7, token: 'secret' };
  const B = { id_guest: 8, token: 'other' };
  const read = async (storage: typeof AppStorage) => (await storage.getItem('user')).value;
  const CALLS = ['getItemAsync', 'setItemAsync', 'deleteItemAsync'] as const;
  const fail = () => Promise.reject(new Error('no key'));
  const hang = () => new Promise<never>(() => {});

  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.restoreAllMocks());

  test.each([
    ['fails', CALLS, fail],
    ['never answers', CALLS, hang],
    ["can't give back what it has", CALLS.slice(0, 1), fail],
  ])('%s keeps no student out, and brings no old token back', async (_, calls, answer) => {
    await start().setItem('user', A);
    for (const call of calls) jest.spyOn(SecureStore, call).mockImplementation(answer);
    const storage = start();
    const reading = storage.getItem('user');
    await jest.advanceTimersByTimeAsync(5000);
    expect(await reading).toMatchObject({ status: 500, cause: expect.anything() });
    // Only the first call waits.
    expect(await read(storage)).toBeNull();
    await storage.removeItem('user');
    expect(await storage.setItem('user', B)).toMatchObject({ status: 200 });
    expect(await read(start())).toEqual(B);

    // It works again, and still has the first token.
    jest.restoreAllMocks();
    const next = start();
    expect(await read(next)).toEqual(B);
    await next.setItem('user', B);
    expect(await AsyncStorage.getItem('user')).not.toContain(B.token);
    expect(await read(next)).toEqual(B);
  });

  test('fails once, is only slow, or was asked before an iPhone slept, loses no login', async () => {
    await start().setItem('user', A);
    jest.spyOn(SecureStore, 'getItemAsync').mockImplementationOnce(fail);
    expect(await read(start())).toEqual(A);
    const late = Promise.withResolvers<string>();
    jest.spyOn(SecureStore, 'getItemAsync').mockReturnValueOnce(late.promise);
    const reading = read(start());
    await jest.advanceTimersByTimeAsync(4000);
    late.resolve(A.token);
    expect(await reading).toEqual(A);
  });
});

test('after a logout no token is left, even if the device is too full to forget the record', async () => {
  const storage = start();
  await storage.setItem('user', { id_guest: 7, token: 'secret' });
  jest.spyOn(AsyncStorage, 'removeItem').mockRejectedValueOnce(new Error('disk full'));
  await expect(storage.removeItem('user')).rejects.toThrow('disk full');
  expect(await start().getItem('user')).toMatchObject({ value: { id_guest: 7 } });
  expect((await start().getItem('user')).value).not.toHaveProperty('token');
});

test('old keys move once, and never over a current value', async () => {
  await AsyncStorage.multiSet([
    ['topic_ad_idx', '{"value":3}'],
    ['wenjuan_activity_42', '{"value":"old"}'],
    ['wenjuanActivity-42', '{"value":"new"}'],
    ['signin_bubble_last_shown_date7', '{"value":"d"}'],
  ]);
  const storage = start();
  expect(await storage.getItem('topicAdIdx')).toMatchObject({ value: 3 });
  expect([...(await AsyncStorage.getAllKeys())].sort()).toEqual([
    'signinBubbleLastShownDate7',
    'topicAdIdx',
    'wenjuanActivity-42',
  ]);
  expect(await storage.getItem('wenjuanActivity-42')).toMatchObject({ value: 'new' });
});

test('plain JSON reads as null when it is missing or broken', async () => {
  await jsonStorage.saveString('broken', '{');
  await jsonStorage.save('list', [1]);
  expect(await Promise.all(['none', 'broken', 'list'].map(jsonStorage.load))).toEqual([
    null,
    null,
    [1],
  ]);
});
