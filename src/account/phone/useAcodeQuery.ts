import { queryOptions, useQuery } from '@tanstack/react-query';
import { api } from '#/api/catalogue';
import { accepted } from '#/api/envelopeQuery';
import { QUERY_CACHE_MAX_AGE, queryClient } from '#/core/cache/queryClient';

export type Area = { name: string; code: string };

/** Countries and regions under one letter, or those used most under "0". */
export type AreaSection = { title: string; data: Area[] };

const areas = queryOptions({
  queryKey: ['acode'],
  async queryFn(): Promise<AreaSection[]> {
    const answer = await api.getAcode<Record<string, Area[]>>();
    const { data } = accepted(answer, '获取国家和地区失败', false);
    // Objects keep whole numbers in front, so the most used ones lead.
    return Object.entries(data ?? {}).map(([title, places]) => ({
      title,
      data: Array.isArray(places) ? places : [],
    }));
  },
  staleTime: QUERY_CACHE_MAX_AGE,
  // The student waits for it, and can try again by hand.
  retry: false,
});

/** Dialling codes hardly ever change: they are asked for once in 30 days. */
export const useAcodeQuery = () => useQuery(areas, queryClient);
