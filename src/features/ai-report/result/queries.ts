import { aiPickApi } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { envelopeQuery, pagedEnvelopeQuery, RETRIES } from '#/api/envelopeQuery';
import type { Fields } from '#/api/types';
import { REPORT_KEY, REPORT_MAX_AGE } from '#/core/cache/queryClient';
import { readPage, type ServerPage } from '#/ui/lists/readPage';
import { usePagedQuery } from '#/ui/lists/usePagedQuery';
import { useCachedAnswer } from '#/ui/page/useCachedAnswer';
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

export const useAiPickSchoolResultDetailQuery = (userId: MaybeId, eval_id: MaybeId) =>
  useCachedAnswer(
    envelopeQuery({
      ...KEPT,
      queryKey: aiPickSchoolResultQueryKeys.detail(userId, eval_id),
      load: () => aiPickApi.getDetail<BachelorEvalReport>({ eval_id }),
      refusal: '获取选校结果失败',
      retry: RETRIES,
    }),
    Boolean(userId && eval_id),
  );

export function useAiPickSchoolResultSummaryQuery(
  userId: MaybeId,
  eval_id: MaybeId,
  grouping: Grouping,
) {
  const { data, ...query } = useCachedAnswer(
    envelopeQuery({
      ...KEPT,
      queryKey: aiPickSchoolResultQueryKeys.summary(userId, eval_id, grouping),
      // The server numbers the groupings the other way round.
      load: () => aiPickApi.summary<SummaryRow[]>({ eval_id, group_type: grouping === 1 ? 2 : 1 }),
      refusal: '获取选校统计失败',
      retry: RETRIES,
      mayBeEmpty: true,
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
    load: (page) => ask<ServerPage<Row>>(buildAiPickSchoolResultListParams(eval_id, filters, page)),
    read: readPage<Row>,
    refusal: '获取选校列表失败',
    // A report's lists are kept for days.
    mayBeEmpty: false,
  });
  return usePagedQuery(query, { enabled: Boolean(userId && eval_id), quiet: true });
}
