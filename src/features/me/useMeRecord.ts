import { useCallback, useEffect } from 'react';
import {
  type AnalyticsEvent,
  ClickTypes,
  EventTypes,
  PageNames,
  usePostAnalysisData,
} from '#/api/analytics';

/** Records a tap on the page, or on one of its cards. */
export type MeRecord = (button_id: number, fields?: Partial<AnalyticsEvent>) => void;

/** The page's records. Its opening and its end go by themselves. */
export function useMeRecord(): MeRecord {
  const { postAnalyticsData } = usePostAnalysisData(PageNames.Me);
  useEffect(() => {
    postAnalyticsData({ type: EventTypes.PageEvent });
    return () => postAnalyticsData({ button_id: ClickTypes.BackBtn });
  }, [postAnalyticsData]);
  return useCallback(
    (button_id, fields) => postAnalyticsData({ ...fields, button_id }),
    [postAnalyticsData],
  );
}
