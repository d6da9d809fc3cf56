/*
 * Runs the real client and its persister together: records are put into memory under chosen dates,
 * saved through the persister and read back. The expected lists follow from two limits in
 * `queryClient`: the age that a key may reach and the length of the stored text. The tests share
 * one `queryClient`, so each one ends by emptying it.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { QueryObserver } from '@tanstack/react-query';
import {
  persistQueryClientRestore,
  persistQueryClientSave,
} from '@tanstack/react-query-persist-client';
import {
  clearPersistedQueryCache,
  QUERY_CACHE_MAX_AGE,
  QUERY_PERSISTENCE_KEY,
  queryClient,
  queryPersister,
} from './queryClient';

const HOUR = 3_600_000;
/**
 * One such text fits into the 600,000 characters that the persister accepts, two don't. So two of
 * them in a copy force it to be shortened.
 */
const LONG = 'x'.repeat(400_000);

/**
 * Dates the record back, so that a test can have old data without waiting or moving the clock.
 */
const remember = (name: string, data: string, age: number) =>
  queryClient.setQueryData([name], data, { updatedAt: Date.now() - age });
const keptKeys = () =>
  queryClient
    .getQueryCache()
    .getAll()
    .map(({ queryKey: [name] }) => name);

test('programmes are stored for a day, and make room for the tables', async () => {
  // Keys that begin with "major" have an age limit of 24 hours, against 30 days for `tables`.
  const read = (id: string, data: string, age: number) =>
    queryClient.setQueryData(['major', id], data, { updatedAt: Date.now() - age });
  remember('tables', LONG, 48 * HOUR);
  read('yesterday', 'short', 25 * HOUR);
  const persisted = { queryClient, persister: queryPersister, maxAge: QUERY_CACHE_MAX_AGE };
  // Reports what a save really left on the device, not what is in memory. The last part of a key
  // is its id, or the whole name where the key has one part.
  const stored = async () => {
    await persistQueryClientSave(persisted);
    const copy = await queryPersister.restoreClient();
    return copy?.clientState.queries.map(({ queryKey }) => queryKey.at(-1));
  };
  // At 25 hours `yesterday` is over its limit and isn't written, while `tables` may be 48 hours
  // old.
  expect(await stored()).toEqual(['tables']);

  read('long', LONG, 2 * HOUR);
  read('latest', 'short', HOUR);
  // Both long texts make 800,000 characters, so the first write is turned down. Only programmes
  // are candidates then, and a quarter of two, rounded up, is one: `long` goes as the older.
  // `tables` stays although it is the oldest of all.
  expect(await stored()).toEqual(['tables', 'latest']);
  queryClient.clear();
});

test('a hundred programmes are made to fit in a few tries', async () => {
  for (let id = 0; id < 100; id += 1) {
    // The rising dates make 99 the newest, whatever the speed of the loop.
    queryClient.setQueryData(['major', id], LONG.slice(0, 40_000), { updatedAt: Date.now() + id });
  }
  const write = jest.spyOn(JSON, 'stringify');
  await persistQueryClientSave({ queryClient, persister: queryPersister });
  // The count of records falls 100, 75, 56, 42, 31, 23, 17, 12, and 12 of 40,000 characters fit:
  // eight writes. Dropping one at a time would take more than eighty.
  expect(write.mock.calls.length).toBeLessThan(15);
  write.mockRestore();
  const copy = await queryPersister.restoreClient();
  expect(copy?.clientState.queries.at(-1)?.queryKey).toEqual(['major', 99]);
  queryClient.clear();
});

test('what a screen shows outlives an emptied cache, and is asked for again when next needed', async () => {
  remember('shown', 'short', HOUR);
  remember('hidden', 'short', HOUR);
  // With `enabled: false` the observer counts as a screen but fetches nothing by itself, so the
  // query is idle and has no need of a `queryFn`.
  const screen = new QueryObserver(queryClient, { queryKey: ['shown'], enabled: false });
  const close = screen.subscribe(() => {});
  await clearPersistedQueryCache();
  expect(keptKeys()).toEqual(['shown']);
  expect(queryClient.getQueryState(['shown'])?.isInvalidated).toBe(true);
  close();
  queryClient.clear();
});

test('a restart finds the latest answers, as many as the device store can read', async () => {
  // One hour over the limit keeps this record out of the copy from the start. The other two are
  // too long together, and with no short-lived ones among them the older goes.
  remember('month-old', 'short', QUERY_CACHE_MAX_AGE + HOUR);
  remember('older', LONG, 2 * HOUR);
  remember('newer', LONG, HOUR);
  const persisted = { queryClient, persister: queryPersister, maxAge: QUERY_CACHE_MAX_AGE };
  await persistQueryClientSave(persisted);

  // Empties the memory alone, as a restart does; the copy on the device stays for the restore.
  queryClient.clear();
  await persistQueryClientRestore(persisted);
  expect(keptKeys()).toEqual(['newer']);

  await clearPersistedQueryCache();
  expect(keptKeys()).toEqual([]);
  expect(await AsyncStorage.getItem(QUERY_PERSISTENCE_KEY)).toBeNull();
});
