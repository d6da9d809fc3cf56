import AsyncStorage from '@react-native-async-storage/async-storage';
import { moveLegacyKeys } from './legacyKeys';
import { forgetAllSecrets, forgetSecret, hideSecret, revealSecret } from './secretField';
import { isExpired, readStored, type StoredRecord } from './storedRecord';

export type StorageResult<T = unknown> =
  | { status: 200; key: string; value: T }
  | {
      status: 500;
      key: string;
      value: null;
      message?: 'NotFoundError' | 'ExpiredError';
      /** Set when the device store failed; without it the record is simply not there. */
      cause?: unknown;
    };

const legacyMove = moveLegacyKeys();

/** The last call on each key. A record may lie in two stores, so its reads and writes run one by one. */
const lastCalls = new Map<string, Promise<unknown>>();

async function inTurn<T>(key: string, run: () => Promise<T>): Promise<T> {
  const before = lastCalls.get(key) ?? legacyMove;
  const call = before.then(run, run);
  lastCalls.set(key, call);
  try {
    return await call;
  } finally {
    if (lastCalls.get(key) === call) lastCalls.delete(key);
  }
}

async function readRecord(key: string): Promise<StorageResult> {
  // Short of memory an Android may fail one read, and the launch would go on without the login.
  const text = await AsyncStorage.getItem(key).catch(() => AsyncStorage.getItem(key));
  if (text === null) return { status: 500, key, value: null, message: 'NotFoundError' };
  const record = readStored(text);
  if (isExpired(record)) return { status: 500, key, value: null, message: 'ExpiredError' };
  return { status: 200, key, value: await revealSecret(key, record.value) };
}

/** What the app keeps between launches. Reads and writes never throw: test `status`. */
export const appStorage = {
  /** @param expires milliseconds from now; without it the record stays for good */
  setItem<T>(key: string, data: T, expires?: number | null): Promise<StorageResult<T>> {
    return inTurn<StorageResult<T>>(key, async () => {
      try {
        const record: StoredRecord = { value: await hideSecret(key, data) };
        if (typeof expires === 'number') record.expires = Date.now() + expires;
        await AsyncStorage.setItem(key, JSON.stringify(record));
        return { status: 200, key, value: data };
      } catch (cause) {
        return { status: 500, key, value: null, cause };
      }
    });
  },

  getItem(key: string): Promise<StorageResult> {
    return inTurn<StorageResult>(key, async () => {
      try {
        return await readRecord(key);
      } catch (cause) {
        return { status: 500, key, value: null, message: 'NotFoundError', cause };
      }
    });
  },

  removeItem(key: string): Promise<void> {
    return inTurn(key, async () => {
      try {
        await AsyncStorage.removeItem(key);
      } finally {
        // On a full device the record may stay. Without its token it signs nobody in.
        await forgetSecret(key);
      }
    });
  },

  /** Empties the whole device store, also what others keep there directly. */
  async clearAll(): Promise<void> {
    await legacyMove;
    await Promise.all([...lastCalls.values()].map((call) => call.catch(() => {})));
    await AsyncStorage.clear();
    await forgetAllSecrets();
  },
};
