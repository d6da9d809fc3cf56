/*
 * Reads a country's home data through the cache hook and turns its callbacks into one status for
 * the page. A cache hit sets a flag that the later answer consults, so a refused request is
 * reported only when there was no copy to show.
 */
import { useRef, useState } from 'react';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { useCachedData } from '#/core/cache/useCachedData';
import { toast } from '#/core/toast/toast';
import type { CountryHomeData } from './CountryHomeData';

const HALF_AN_HOUR = 1_800_000;

/** A country's page: the copy of a recent visit at once, then the server's. With a copy a failure stays silent. */
export function useCountryHome(country_id: Id) {
  const hasCopy = useRef(false);
  const [hasFailed, setFailed] = useState(false);
  const { state, loadingStatus, refresh } = useCachedData<CountryHomeData | null>({
    cacheKey: `areaHomepage-${country_id}`,
    version: '1.0.0',
    ttl: HALF_AN_HOUR,
    fetchData: () => api.getRegionalHomepage<CountryHomeData>({ country_id }),
    onCacheHit() {
      hasCopy.current = true;
    },
    onDataFetched({ code, message }) {
      if (code === 0 || hasCopy.current) return;
      setFailed(true);
      toast.text(message);
    },
  });
  // hasFailed is never set back, so it counts only while loadingStatus is still 'loading'; any
  // other status passes through.
  const status = hasFailed && loadingStatus === 'loading' ? 'error' : loadingStatus;
  return { country: state ?? {}, status, refresh: () => void refresh() };
}
