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

test('a failing device store answers 500 and tells itself apart from a missing record', async () => {
  const storage = start();
  const full = new Error('disk full');
  jest.spyOn(AsyncStorage, 'setItem').mockRejectedValueOnce(full);
  jest.spyOn(AsyncStorage, 'getItem').mockRejectedValueOnce(full);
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

  await storage.clearAll();
  await storage.setItem('user', { id_guest: 8 });
  expect(await storage.getItem('user')).toMatchObject({ value: { id_guest: 8 } });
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
