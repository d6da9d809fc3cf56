/*
 * Holds the server queries of the rankings. Each hook describes its request with `envelopeQuery`
 * or `pagedEnvelopeQuery`, giving a cache key, a loader and the text for a refusal, and hands the
 * result to a hook that runs it. The key has to name whatever changes the answer, or two different
 * answers would share one entry.
 */
import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { envelopeQuery, pagedEnvelopeQuery, RETRIES } from '#/api/envelopeQuery';
import { QUERY_CACHE_MAX_AGE, queryClient } from '#/core/cache/queryClient';
import { readPage, type ServerPage } from '#/ui/lists/readPage';
import { usePagedQuery } from '#/ui/lists/usePagedQuery';
import { useCachedAnswer } from '#/ui/page/useCachedAnswer';
import { buildRanksV2ListParams, filterDatas } from './library/rankFilters';
import type {
  NewestRankItem,
  RankAdviser,
  RankClassGroup,
  RankFilterTree,
  RankLibInfo,
  RankLibItem,
} from './records';

const HOUR = 3_600_000;
/**
 * In milliseconds: an answer is fresh for 30 minutes, and an unused one is dropped after 24 hours.
 */
const FOR_A_DAY = { staleTime: HOUR / 2, gcTime: 24 * HOUR };
const FOR_A_MONTH = { staleTime: QUERY_CACHE_MAX_AGE, retry: RETRIES };

type Value = Id | null | undefined;

/**
 * Makes key parts uniform: 5 and '5' give one cache entry, and so do null, undefined and ''.
 */
const text = (value: Value) => String(value ?? '');
const selectList = <Row>({ data }: { data: Row[] | null }) => data ?? [];

/** All categories or none. */
async function loadFilterTrees() {
  // `Promise.all` keeps the order of `filterDatas`, which the pairing by index below relies on.
  // One rejected request rejects the whole load.
  const answers = await Promise.all(
    filterDatas.map(({ id }) => api.getRanFilters<RankFilterTree>({ cate_id: id })),
  );
  // The first code other than 0 speaks for all three answers; if there is none, the defaults
  // report success.
  const { code = 0, message = '' } = answers.find((answer) => answer.code !== 0) ?? {};
  const trees = Object.fromEntries(filterDatas.map(({ id }, at) => [id, answers[at]?.data]));
  // One tree is enough to count as data. A category without its own then gets no options from
  // `getFilterOptions`.
  return { code, message, data: answers.some(({ data }) => data) ? trees : null };
}

export function useRanksV2FiltersQuery() {
  const query = envelopeQuery({
    ...FOR_A_MONTH,
    queryKey: ['ranks-v2', 'filters'],
    load: loadFilterTrees,
    refusal: '获取排名筛选项失败',
  });
  return useCachedAnswer(query);
}

export function useRanksV2ListInfiniteQuery(cate_id: number, year: Value, brand: Value) {
  const query = pagedEnvelopeQuery({
    ...FOR_A_DAY,
    queryKey: ['ranks-v2', 'list', cate_id, text(year), text(brand)],
    // A filter of 0 is '0' in the key, but `buildRanksV2ListParams` sends it as ''.
    load: (page) =>
      api.getRankliblist<ServerPage<RankLibItem>>(
        buildRanksV2ListParams(cate_id, year, brand, page),
      ),
    read: readPage<RankLibItem>,
    refusal: '获取排名列表失败',
    mayBeEmpty: false,
  });
  return usePagedQuery(query, { quiet: true });
}

export function useRanksV2TopQuery() {
  const query = envelopeQuery({
    ...FOR_A_DAY,
    queryKey: ['ranks-v2', 'top'],
    load: () => api.getNewestran<NewestRankItem[]>(),
    refusal: '获取最新排名失败',
    retry: RETRIES,
  });
  return useCachedAnswer(query);
}

export function useRanksV2DetailQuery(id: Value) {
  const query = envelopeQuery({
    ...FOR_A_DAY,
    queryKey: ['ranks-v2', 'detail', text(id)],
    load: () => api.getRankDetailNew<RankLibInfo>(text(id)),
    refusal: '获取排名详情失败',
  });
  // Without an id no request is made. When the id changes, the edition before stays as placeholder
  // until the new one arrives.
  return useQuery(
    {
      ...query,
      enabled: text(id) !== '',
      placeholderData: keepPreviousData,
      select: ({ data }) => data,
    },
    queryClient,
  );
}

export function useRanksV2ClassQuery(
  year: Value,
  cate_id: Value,
  brand_id: Value,
  enabled = false,
) {
  const query = envelopeQuery({
    ...FOR_A_MONTH,
    queryKey: ['ranks-v2', 'classes', text(year), text(cate_id), text(brand_id)],
    load: () => api.getRankClassNew<RankClassGroup[]>({ year, cate_id, brand_id }),
    refusal: '获取排名分类失败',
  });
  // `enabled` is false by default, so the caller has to switch the request on.
  return useQuery({ ...query, enabled, select: selectList }, queryClient);
}

export function useRanksV2AdviserQuery(id_guest: Value) {
  // The guest's id stands only in the key, not in the request: it keeps one user's advisers from
  // being shown to another.
  const query = envelopeQuery({
    ...FOR_A_DAY,
    queryKey: ['user', text(id_guest) || 'anonymous', 'ranks-v2', 'adviser'],
    load: () => api.getRankLibInfoAdviser<RankAdviser[]>(),
    refusal: '获取排名顾问失败',
    retry: RETRIES,
    mayBeEmpty: true,
  });
  return useQuery({ ...query, select: selectList }, queryClient);
}
