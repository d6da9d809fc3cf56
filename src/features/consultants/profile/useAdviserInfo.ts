import { api } from '#/api/catalogue';
import type { AdviserProfile } from '#/cards/records';
import { useCachedData } from '#/core/cache/useCachedData';

const WEEK = 604_800_000;

/** A consultant's profile: the one of the last visit at once, then the server's. Key its screen by `id`. */
export const useAdviserInfo = (id: string) =>
  useCachedData<AdviserProfile | null>({
    cacheKey: `adviserInfo-${id}`,
    ttl: WEEK,
    fetchData: async () =>
      id ? await api.getAdviserInfo<AdviserProfile>(id) : { code: 1, message: '', data: null },
  });
