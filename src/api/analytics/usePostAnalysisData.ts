import { useCallback, useMemo } from 'react';
import type { AnalyticsEvent } from './AnalyticsEvent';
import { EventTypes } from './ids';
import { sendAnylysisData } from './sendAnylysisData';
import { useMergedRef } from './useMergedRef';

const CONTEXT = {
  module_name: '',
  init_y: 0,
  scroll_top: 0,
  content_height: 0,
  browse_progress: 0,
  browsing_time: 0,
  playback_time: 0,
  playback_progress: 0,
  f_country: '',
  f_university: '',
  f_major: '',
  f_classes: '',
  abtest: '',
  loading_time: 0,
};

type ScreenContext = Required<Pick<AnalyticsEvent, keyof typeof CONTEXT>> & Partial<AnalyticsEvent>;

/**
 * A screen's own records. Each carries the page, its subject and the context, which the screen keeps
 * up to date while the student scrolls. Without a page nothing is sent.
 */
export function usePostAnalysisData(
  page: number | null | undefined,
  f_related_id: AnalyticsEvent['f_related_id'] = '',
) {
  const [analyticsRef, setCurrentRef] = useMergedRef<ScreenContext>(CONTEXT);

  const postAnalyticsData = useCallback(
    ({
      type = EventTypes.ButtonEvent,
      button_id = null,
      ...fields
    }: Partial<AnalyticsEvent> = {}) => {
      if (!page) return;
      const context = { f_related_id, ...analyticsRef.current };
      sendAnylysisData({ ...context, ...fields, page, type, button_id });
    },
    [page, f_related_id, analyticsRef],
  );

  return useMemo(
    () => ({ setCurrentRef, postAnalyticsData, analyticsRef }),
    [setCurrentRef, postAnalyticsData, analyticsRef],
  );
}
