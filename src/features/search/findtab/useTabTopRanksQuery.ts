import { useQuery } from '@tanstack/react-query';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { envelopeQuery, RETRIES } from '#/api/envelopeQuery';
import { QUERY_CACHE_MAX_AGE, queryClient } from '#/core/cache/queryClient';

export type TopRankItem = {
  id: Id;
  img?: string | null;
  /** 1: it has just come out. */
  newest?: number | null;
  name?: string | null;
  year?: Id | null;
  type?: string | null;
  rank_type?: string | null;
};

const topRanks = envelopeQuery({
  queryKey: ['tab', 'top-ranks'],
  load: () => api.getNewestrankV2<TopRankItem[]>(),
  staleTime: 3_600_000,
  gcTime: QUERY_CACHE_MAX_AGE,
  refusal: '获取最新排名失败',
  retry: RETRIES,
});

/** The newest rankings: none until they are there, and none after a failure. */
export function useTabTopRanksQuery(): readonly TopRankItem[] {
  const ranks = useQuery(topRanks, queryClient).data?.data;
  return Array.isArray(ranks) ? ranks : [];
}
