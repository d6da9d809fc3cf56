import { queryOptions, useQuery } from '@tanstack/react-query';
import { api } from '#/api/catalogue';
import { QUERY_CACHE_MAX_AGE, queryClient } from '#/core/cache/queryClient';

export type Area = { name: string; code: string };

/** Countries and regions under one letter, or those used most under "0". */
export type AreaSection = { title: string; data: Area[] };

const areas = queryOptions({
  queryKey: ['acode'],
  async queryFn(): Promise<AreaSection[]> {
    const { code, message, data } = await api.getAcode<Record<string, Area[]> | null>();
    if (code !== 0) throw new Error(message || '获取国家和地区失败');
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
