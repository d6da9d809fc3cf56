import AsyncStorage from '@react-native-async-storage/async-storage';
import { createAsyncStoragePersister } from '@tanstack/query-async-storage-persister';
import { defaultShouldDehydrateQuery, QueryClient, timeoutManager } from '@tanstack/react-query';
import type { PersistRetryer } from '@tanstack/react-query-persist-client';
import { jsonStorage } from '#/core/storage/jsonStorage';
import { clock } from '#/core/time/clock';

export const QUERY_PERSISTENCE_KEY = 'patharapp-query-cache';
export const QUERY_CACHE_MAX_AGE = 30 * 24 * 3_600_000;

/** Android reads no entry above 2 MB, and browsers keep about 5 MB in all. */
const LONGEST_TEXT = 600_000;

/** A longer wait, such as 30 days, doesn't fit into a timer: it would fire at once. */
const LONGEST_WAIT = 2 ** 31 - 1;

timeoutManager.setTimeoutProvider<ReturnType<typeof setTimeout>>({
  setTimeout: (run, delay) => setTimeout(run, Math.min(delay, LONGEST_WAIT)),
  clearTimeout: (timer) => clearTimeout(timer),
  setInterval: (run, delay) => setInterval(run, delay),
  clearInterval: (timer) => clearInterval(timer),
});

/** Students read programmes by the dozen: they must not push the option tables out of the stored copy. */
const PROGRAMME_MAX_AGE = 24 * 3_600_000;
const isProgramme = ({ queryKey }: { queryKey: readonly unknown[] }) => queryKey[0] === 'major';

/** Nor must a selection report, of which every filter makes a list of its own. */
export const REPORT_MAX_AGE = 7 * 24 * 3_600_000;
export const REPORT_KEY = 'ai-pick-school-v2';

function maxAgeOf(query: { queryKey: readonly unknown[] }): number {
  if (isProgramme(query)) return PROGRAMME_MAX_AGE;
  return query.queryKey[2] === REPORT_KEY ? REPORT_MAX_AGE : QUERY_CACHE_MAX_AGE;
}

/** Each try writes the whole copy anew, so its oldest parts go by the quarter and not one by one. */
const shorten: PersistRetryer = ({ persistedClient }) => {
  const { clientState } = persistedClient;
  const shortLived = clientState.queries.filter((query) => maxAgeOf(query) < QUERY_CACHE_MAX_AGE);
  const candidates = shortLived.length > 0 ? shortLived : [...clientState.queries];
  if (candidates.length === 0) return;
  candidates.sort((one, other) => one.state.dataUpdatedAt - other.state.dataUpdatedAt);
  const oldest = new Set(candidates.slice(0, Math.ceil(candidates.length / 4)));
  const queries = clientState.queries.filter((query) => !oldest.has(query));
  return { ...persistedClient, clientState: { ...clientState, queries } };
};

/**
 * What the server said and several screens share. Keys of a student's own data begin with "user" and the
 * id, so that they can be dropped when somebody else logs in.
 */
export const queryClient = new QueryClient({
  defaultOptions: {
    // Offline a query would wait for the network, and its screen would spin.
    queries: { gcTime: Number.POSITIVE_INFINITY, networkMode: 'always', refetchOnReconnect: true },
    mutations: { networkMode: 'always' },
    dehydrate: {
      // Each write renews the date of the whole stored copy, so its parts are dated here.
      shouldDehydrateQuery: (query) =>
        defaultShouldDehydrateQuery(query) &&
        clock.now() - query.state.dataUpdatedAt <= maxAgeOf(query),
    },
  },
});

export const queryPersister = createAsyncStoragePersister({
  key: QUERY_PERSISTENCE_KEY,
  storage: {
    getItem: (key) => AsyncStorage.getItem(key),
    removeItem: (key) => AsyncStorage.removeItem(key),
    async setItem(key, text) {
      if (text.length > LONGEST_TEXT) throw new Error('The copy is too long for the device store');
      await AsyncStorage.setItem(key, text);
    },
  },
  retry: shorten,
});

/**
 * Empties the cache and its stored copy. What a screen shows stays there until the screen is next opened.
 * Somebody waits for what else is on its way, and would wait for ever: it is asked for anew.
 */
export async function clearPersistedQueryCache(): Promise<void> {
  const cache = queryClient.getQueryCache();
  for (const query of cache.getAll()) {
    if (query.getObserversCount() > 0 && query.state.data !== undefined) {
      query.invalidate();
    } else if (query.state.fetchStatus === 'idle') {
      cache.remove(query);
    } else {
      query.reset();
      query.fetch().catch(() => {});
    }
  }
  await jsonStorage.remove(QUERY_PERSISTENCE_KEY);
}
