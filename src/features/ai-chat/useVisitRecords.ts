import { usePostAnalysisData } from '#/api/analytics';
import { useVisit } from '#/ui/page/useVisit';
import type { Id } from './records';

/** A screen's records, of which the first and the last are sent here. */
export function useVisitRecords(page: number, dialogId: Id = '', { leaving = true } = {}) {
  const records = usePostAnalysisData(page, dialogId);
  useVisit(records.postAnalyticsData, { ending: leaving ? 'back' : 'none' });
  return records;
}

export type VisitRecords = ReturnType<typeof useVisitRecords>;
