import AsyncStorage from '@react-native-async-storage/async-storage';
import { clock } from '#/core/time/clock';

type CacheEntry<T> = { data?: T; timestamp: number; version: string };
type Query = { key: string; ttl?: number; version?: string };

const CACHE_PREFIX = '@cache:';
const DEFAULT_TTL = 7 * 24 * 3_600_000;
const DEFAULT_VERSION = '1.0.0';

const storedKeys = async () =>
  (await AsyncStorage.getAllKeys()).filter((key) => key.startsWith(CACHE_PREFIX));

/** Older versions of the app put "_" into their keys. Nobody asks for those records any more. */
async function removeLegacyRecords() {
  const keys = await storedKeys();
  await AsyncStorage.multiRemove(keys.filter((key) => key.includes('_')));
}

let cleanUp: Promise<void> | null = null;

async function afterCleanUp<T>(run: () => Promise<T>, otherwise: T): Promise<T> {
  cleanUp ??= removeLegacyRecords().catch(() => {});
  await cleanUp;
  return run().catch(() => otherwise);
}

/**
 * Server answers that are shown at once on the next start. Nothing here throws: a record that can't be
 * read is not there. Keys hold no "_".
 */
export const CacheManager = {
  /** `ttl` is in milliseconds, 7 days unless given. Without `version` any version will do. */
  get<T>({ key, ttl, version }: Query): Promise<T | null> {
    return afterCleanUp<T | null>(async () => {
      const text = await AsyncStorage.getItem(CACHE_PREFIX + key);
      if (text === null) return null;
      const entry: CacheEntry<T> = JSON.parse(text);
      const isExpired = clock.now() - entry.timestamp > (ttl || DEFAULT_TTL);
      if (!isExpired && (!version || version === entry.version)) return entry.data ?? null;
      await AsyncStorage.removeItem(CACHE_PREFIX + key);
      return null;
    }, null);
  },

  set<T>({ key, version = DEFAULT_VERSION }: Omit<Query, 'ttl'>, data: T): Promise<void> {
    return afterCleanUp(async () => {
      const entry: CacheEntry<T> = { data, timestamp: clock.now(), version };
      await AsyncStorage.setItem(CACHE_PREFIX + key, JSON.stringify(entry));
    }, undefined);
  },

  remove: (key: string): Promise<void> =>
    afterCleanUp(() => AsyncStorage.removeItem(CACHE_PREFIX + key), undefined),

  async clear(): Promise<void> {
    try {
      await AsyncStorage.multiRemove(await storedKeys());
    } catch {}
  },

  getCacheInfo: () =>
    afterCleanUp(
      async () => {
        const keys = (await storedKeys()).map((key) => key.slice(CACHE_PREFIX.length));
        return { count: keys.length, keys };
      },
      { count: 0, keys: [] },
    ),
};
