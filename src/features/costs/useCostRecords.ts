import { useEffect } from 'react';
import { ClickTypes, EventTypes, usePostAnalysisData } from '#/api/analytics';

/** Records that the screen was opened and left, and nothing about its reading. Answers the way to record a tap. */
export function useCostRecords(pageId?: number) {
  const { postAnalyticsData } = usePostAnalysisData(pageId);
  useEffect(() => {
    postAnalyticsData({ type: EventTypes.PageEvent });
    return () => postAnalyticsData({ button_id: ClickTypes.BackBtn });
  }, [postAnalyticsData]);
  return postAnalyticsData;
}
