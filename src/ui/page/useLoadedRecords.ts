import { useRef, useState } from 'react';
import { EventTypes, type usePostAnalysisData } from '#/api/analytics';
import { clock } from '#/core/time/clock';
import { useScreenRecords } from './useScreenRecords';

/**
 * The records of a screen that counts as opened only when its content is there. The answer is that content's
 * `onLayout`.
 */
export function useLoadedRecords(analytics: ReturnType<typeof usePostAnalysisData>) {
  useScreenRecords(analytics, { opening: false });
  const [openedAt] = useState(clock.now);
  const isRecorded = useRef(false);

  return () => {
    if (isRecorded.current) return;
    isRecorded.current = true;
    analytics.setCurrentRef({ loading_time: clock.now() - openedAt });
    analytics.postAnalyticsData({ type: EventTypes.PageEvent });
  };
}
