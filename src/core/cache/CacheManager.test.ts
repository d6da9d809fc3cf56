import AsyncStorage from '@react-native-async-storage/async-storage';
import { CacheManager } from './CacheManager';

const TTL = 1000;
const STORED_AT = 1_800_000_000_000;

const at = (time: number) => jest.spyOn(Date, 'now').mockReturnValue(time);

afterEach(() => jest.restoreAllMocks());

test('the first call of a process removes records under old names, and no others', async () => {
  await AsyncStorage.multiSet([
    ['@cache:home_index', '{}'],
    ['@cache:homeIndexData', '{"data":1,"timestamp":1,"version":"1.0.0"}'],
    ['wenjuan_seen', '1'],
  ]);
  expect(await CacheManager.getCacheInfo()).toEqual({ count: 1, keys: ['homeIndexData'] });
  await CacheManager.clear();
  expect(await AsyncStorage.getAllKeys()).toEqual(['wenjuan_seen']);
});

test.each([
  ['as old as may be', {}, { ttl: TTL, version: '1.0.0' }, TTL, true],
  ['too old', {}, { ttl: TTL }, TTL + 1, false],
  ['a week old, without limit', {}, {}, 7 * 24 * 3_600_000, true],
  ['older than a week, without limit', {}, {}, 7 * 24 * 3_600_000 + 1, false],
  ['of another version', { version: '2' }, { version: '1.0.0' }, 0, false],
  ['of any version', { version: '2' }, {}, 0, true],
])('a record %s', async (_case, written, read, age, isThere) => {
  at(STORED_AT);
  await CacheManager.set({ key: 'menu', ...written }, ['data']);
  at(STORED_AT + age);
  expect(await CacheManager.get({ key: 'menu', ...read })).toEqual(isThere ? ['data'] : null);
  expect((await CacheManager.getCacheInfo()).count).toBe(isThere ? 1 : 0);
});

test('a store that fails, or holds nonsense, is an empty one', async () => {
  await AsyncStorage.setItem('@cache:menu', '{');
  expect(await CacheManager.get({ key: 'menu' })).toBeNull();
  jest.spyOn(AsyncStorage, 'setItem').mockRejectedValueOnce(new Error('full'));
  await CacheManager.set({ key: 'menu' }, 1);
  jest.spyOn(AsyncStorage, 'getAllKeys').mockRejectedValueOnce(new Error('locked'));
  expect(await CacheManager.getCacheInfo()).toEqual({ count: 0, keys: [] });
});
