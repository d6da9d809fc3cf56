/*
 * Loads a value in two steps: the stored record is shown first, then the server is asked and its
 * answer is stored and shown. Mounting and `refresh` share one `load`, but a refresh leaves out
 * the record. Each load takes a number, and one that is no longer the latest stops before it
 * changes the state or calls back.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { withData } from '../values/withData';
import { CacheManager } from './CacheManager';

/**
 * Code 0 is a success, any other a refusal.
 */
type Answer<T> = { code: number; message: string; data: T };

type CachedDataOptions<T> = {
  cacheKey: string;
  fetchData: () => Promise<Answer<T>>;
  /**
   * In milliseconds. It is applied when a record is read and isn't stored with it; 0 counts as not
   * given.
   */
  ttl?: number;
  version?: string;
  onCacheHit?: (data: T) => void;
  /** Hears refusals too, and a success without data as one. */
  onDataFetched?: (answer: Answer<T>) => void;
};

type CachedData<T> = {
  /**
   * Null until the first data arrive. A later failure leaves them in place.
   */
  state: T | null;
  loadingStatus: 'loading' | 'success' | 'error';
  isFromCache: boolean;
};

/** Shows what the device kept of the last visit, then the server's answer in its place. */
export function useCachedData<T>(options: CachedDataOptions<T>) {
  const [shown, setShown] = useState<CachedData<T>>({
    state: null,
    loadingStatus: 'loading',
    isFromCache: false,
  });
  // Renewed on each render, so `load` can stay the same function and still use the latest
  // callbacks. Callers may pass them inline without starting a new load.
  const latestOptions = useRef(options);
  latestOptions.current = options;
  const lastLoad = useRef(0);

  const load = useCallback(async (skipCache: boolean) => {
    const { cacheKey, fetchData, ttl, version, onCacheHit, onDataFetched } = latestOptions.current;
    const number = ++lastLoad.current;
    const isOutdated = () => number !== lastLoad.current;
    // Fields that aren't named keep their value, so old data stay on show while a refresh runs.
    const show = (change: Partial<CachedData<T>>) =>
      setShown((before) => ({ ...before, ...change }));

    show({ loadingStatus: 'loading' });
    try {
      const cached = skipCache ? null : await CacheManager.get<T>({ key: cacheKey, ttl, version });
      if (isOutdated()) return;
      // An empty text, 0 or false counts as no record here.
      if (cached) {
        show({ state: cached, isFromCache: true, loadingStatus: 'success' });
        onCacheHit?.(cached);
      }
      const answer = withData(await fetchData());
      // Stored ahead of the check below, so an answer that arrives after the screen has closed
      // still serves the next visit.
      if (answer.code === 0) await CacheManager.set({ key: cacheKey, version }, answer.data);
      if (isOutdated()) return;
      if (answer.code === 0) {
        show({ state: answer.data, isFromCache: false, loadingStatus: 'success' });
      } else if (!cached) {
        // With a record on show a refusal changes nothing. On a refresh `cached` is null, so there
        // a refusal is shown.
        show({ loadingStatus: 'error' });
      }
      onDataFetched?.(answer);
    } catch {
      // Errors thrown by the callbacks end up here too.
      if (!isOutdated()) show({ loadingStatus: 'error' });
    }
  }, []);

  // `load` never changes, so this runs on mounting; a new `cacheKey` alone starts no load.
  useEffect(() => {
    load(false);
    return () => {
      // Makes a running load outdated, so nothing is set or called back after the screen has gone.
      lastLoad.current++;
    };
  }, [load]);

  const refresh = useCallback(() => load(true), [load]);
  // Removes the stored record only; what is on show stays.
  const clearCache = useCallback(() => CacheManager.remove(latestOptions.current.cacheKey), []);

  return { ...shown, refresh, clearCache };
}
