import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { QUERY_CACHE_MAX_AGE, queryClient } from '#/core/cache/queryClient';
import { errorText } from '#/core/text/errorText';
import { api } from './catalogue';
import { envelopeQuery, RETRIES } from './envelopeQuery';
import type { ApiResponse } from './types';

type Option = { key: number | string; name: string };

/** An entry of each table. */
export type AreaOption = Option & {
  /** Its sub-areas and its rankings, for the older search. A cached table may lack them. */
  area?: { id: number | string; name: string }[] | null;
  rank?: (Option & { child: Option[] })[] | null;
};
type CaseFilterGroup = Option & { child?: Option[] | null };
type ArticleType = { type: number; name: string };
export type PositionGroup = {
  id: number;
  name_cate: string;
  children: { id: number; name_subtype: string; desc_subtype?: string }[];
};
export type MajorClassGroup = {
  id: number;
  name: string;
  children: { id: number; name: string }[];
};

const optionTable = <Row>(
  name: string,
  load: () => Promise<ApiResponse<Row[]>>,
  refusal: string,
) => ({
  ...envelopeQuery({
    queryKey: ['app-config', 'v2', name],
    load,
    refusal,
    retry: RETRIES,
    mayBeEmpty: true,
  }),
  // Lists wait for the tables, so an empty one is taken as it is, but not for as long.
  staleTime: ({ state }: { state: { data?: ApiResponse<Row[]> } }) =>
    state.data?.data ? QUERY_CACHE_MAX_AGE : 0,
});

export const tables = {
  options: optionTable('options', () => api.getOption<AreaOption[]>(), '获取地区筛选项失败'),
  caseFilter: optionTable(
    'case-filter',
    () => api.getCaseFilter<CaseFilterGroup[]>(),
    '获取案例筛选项失败',
  ),
  articleTypes: optionTable(
    'article-type',
    () => api.getArticleType<ArticleType[]>(),
    '获取资讯类型失败',
  ),
  positionPubtypes: optionTable(
    'position-pubtypes',
    () => api.getPositionPubtypes<PositionGroup[]>(),
    '获取就业方向失败',
  ),
  categoryClass: optionTable(
    'category-class',
    () => api.getCategoryClass<MajorClassGroup[]>(),
    '获取专业分类失败',
  ),
};

async function read<Row>(table: ReturnType<typeof optionTable<Row>>): Promise<ApiResponse<Row[]>> {
  try {
    return await queryClient.fetchQuery(table);
  } catch (error) {
    return { code: 1, message: errorText(error), data: [] };
  }
}

/** The tables behind the filters. They hardly ever change, so each is asked for once in 30 days. */
export const appConfig = {
  options: () => read(tables.options),
  caseFilter: () => read(tables.caseFilter),
  articleTypes: () => read(tables.articleTypes),
  positionPubtypes: () => read(tables.positionPubtypes),
  categoryClass: () => read(tables.categoryClass),
};

/** @param isOpen for a sheet that is always there: each opening asks again for classes that couldn't be had */
export function useAppConfigCategoryClassQuery(isOpen = false) {
  const query = useQuery(tables.categoryClass, queryClient);
  const askAgain = useEffectEvent(() => void (query.isError && query.refetch()));
  useEffect(() => {
    if (isOpen) askAgain();
  }, [isOpen]);
  return query;
}
