import { useQuery } from '@tanstack/react-query';
import { aiPickApi } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { envelopeQuery, pagedEnvelopeQuery } from '#/api/envelopeQuery';
import type { ApiResponse, Fields } from '#/api/types';
import { queryClient, REPORT_KEY, REPORT_MAX_AGE } from '#/core/cache/queryClient';
import { readPage, type ServerPage } from '#/ui/lists/readPage';
import { usePagedQuery } from '#/ui/lists/usePagedQuery';
import { toAiPickSchoolResultSummary } from '../gears';
import type { BachelorEvalReport, ProgrammeRow, SchoolRow, SummaryRow } from '../records';
import type { AiPickSchoolResultListFilters, Grouping } from './IndexStore';

type MaybeId = Id | undefined;
type Row = SchoolRow & ProgrammeRow;

const all = (userId: MaybeId) => ['user', String(userId ?? 'anonymous'), REPORT_KEY, 'result'];

const aiPickSchoolResultQueryKeys = {
  detail: (userId: MaybeId, evalId: MaybeId) => [...all(userId), 'detail', String(evalId)],
  summary: (userId: MaybeId, evalId: MaybeId, grouping: Grouping) => [
    ...all(userId),
    'summary',
    String(evalId),
    grouping,
  ],
  list: (userId: MaybeId, evalId: MaybeId, filters: AiPickSchoolResultListFilters) => [
    ...all(userId),
    'list',
    String(evalId),
    filters,
  ],
};

/** A report never changes. */
const KEPT = { staleTime: Number.POSITIVE_INFINITY, gcTime: REPORT_MAX_AGE };

/** What is kept for days must not be an answer without its content. */
const withData = <Data>(answer: ApiResponse<Data>) =>
  answer.code === 0 && !answer.data ? { ...answer, code: 1 } : answer;

const inYuan = (bound: string | number) => (bound === '' ? '' : Number(bound) * 10_000);

/** In the order that the request's sign covers. */
export function buildAiPickSchoolResultListParams(
  eval_id: MaybeId,
  filters: AiPickSchoolResultListFilters,
  page: number,
): Fields {
  const fields = {
    eval_id,
    page,
    per_page: 10,
    level: filters.activeCate || '',
    area_id: filters.area_id,
    univ_col_ids: filters.univ_col_ids,
    major_cate_ids: filters.major_cate_ids,
    major_first_cate: filters.major_first_cate,
    sort: filters.sort,
    edu_years: filters.edu_years,
    edu_fee: filters.edu_fee,
    edu_fee_max: inYuan(filters.edu_fee_max),
    edu_fee_min: inYuan(filters.edu_fee_min),
    lang: filters.lang,
    lang_score: filters.lang_score,
    special_list: filters.special_list,
    is_interview: filters.is_interview,
  };
  return Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== ''));
}

/** `failure` is that of this visit, and `retry` asks only where there is one. */
function useReportQuery<Data>(options: ReturnType<typeof envelopeQuery<Data>>, enabled: boolean) {
  const query = useQuery({ ...options, enabled }, queryClient);
  const failure = query.isFetchedAfterMount && !query.isFetching ? query.error : null;
  return { data: query.data?.data, failure, retry: () => void (failure && query.refetch()) };
}

export const useAiPickSchoolResultDetailQuery = (userId: MaybeId, eval_id: MaybeId) =>
  useReportQuery(
    envelopeQuery({
      ...KEPT,
      queryKey: aiPickSchoolResultQueryKeys.detail(userId, eval_id),
      load: async () => withData(await aiPickApi.getDetail<BachelorEvalReport>({ eval_id })),
      refusal: '获取选校结果失败',
    }),
    Boolean(userId && eval_id),
  );

export function useAiPickSchoolResultSummaryQuery(
  userId: MaybeId,
  eval_id: MaybeId,
  grouping: Grouping,
) {
  const { data, ...query } = useReportQuery(
    envelopeQuery({
      ...KEPT,
      queryKey: aiPickSchoolResultQueryKeys.summary(userId, eval_id, grouping),
      // The server numbers the groupings the other way round.
      load: () => aiPickApi.summary<SummaryRow[]>({ eval_id, group_type: grouping === 1 ? 2 : 1 }),
      refusal: '获取选校统计失败',
    }),
    Boolean(userId && eval_id),
  );
  return { ...query, counts: toAiPickSchoolResultSummary(data) };
}

export function useAiPickSchoolResultListQuery(
  userId: MaybeId,
  eval_id: MaybeId,
  filters: AiPickSchoolResultListFilters,
) {
  const ask = filters.activeTab === 1 ? aiPickApi.colleges : aiPickApi.majors;
  const query = pagedEnvelopeQuery({
    ...KEPT,
    queryKey: aiPickSchoolResultQueryKeys.list(userId, eval_id, filters),
    load: async (page) =>
      withData(
        await ask<ServerPage<Row>>(buildAiPickSchoolResultListParams(eval_id, filters, page)),
      ),
    read: readPage<Row>,
    refusal: '获取选校列表失败',
  });
  return usePagedQuery(query, { enabled: Boolean(userId && eval_id), quiet: true });
}
