import { usePostAnalysisData } from '#/api/analytics';
import { useVisit } from '#/ui/page/useVisit';

/** Records that the screen was opened and left, and nothing about its reading. Answers the way to record a tap. */
export function useCostRecords(pageId?: number) {
  const { postAnalyticsData } = usePostAnalysisData(pageId);
  useVisit(postAnalyticsData);
  return postAnalyticsData;
}
