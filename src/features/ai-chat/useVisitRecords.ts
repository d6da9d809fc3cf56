import { useEffect } from 'react';
import { ClickTypes, EventTypes, usePostAnalysisData } from '#/api/analytics';
import type { Id } from './records';

/** A screen's records, of which the first and the last are sent here. */
export function useVisitRecords(page: number, dialogId: Id = '', { leaving = true } = {}) {
  const records = usePostAnalysisData(page, dialogId);
  const { postAnalyticsData } = records;
  useEffect(() => {
    postAnalyticsData({ type: EventTypes.PageEvent });
    return leaving ? () => postAnalyticsData({ button_id: ClickTypes.BackBtn }) : undefined;
  }, [postAnalyticsData, leaving]);
  return records;
}

export type VisitRecords = ReturnType<typeof useVisitRecords>;
