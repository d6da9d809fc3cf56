import { useEffect, useEffectEvent, useRef } from 'react';
import { ClickTypes, EventTypes, usePostAnalysisData } from '#/api/analytics';
import { clock } from '#/core/clock';
import { events } from '#/core/events';

declare module '#/core/events' {
  interface AppEvents {
    /** The student took a picture of the screen. */
    screenshot: undefined;
  }
}

/** The records of a web page's screen. Answers what it needs to add to them. */
export function usePageRecords(pageId: number | undefined, module_name: string) {
  const records = usePostAnalysisData(pageId);
  const { postAnalyticsData, setCurrentRef, analyticsRef } = records;
  const shownAt = useRef(0);

  const enter = useEffectEvent(() => {
    setCurrentRef({ module_name });
    postAnalyticsData({ type: EventTypes.PageEvent });
  });
  const leave = useEffectEvent(() => postAnalyticsData({ button_id: ClickTypes.BackBtn }));
  useEffect(() => {
    enter();
    return () => leave();
  }, []);

  const recordReading = (type: number) => {
    const browsing_time = Math.trunc((clock.now() - shownAt.current) / 1000);
    postAnalyticsData({ type, browsing_time });
  };

  /** Counts the time from now on; the answer ends and records it. */
  const startReading = () => {
    shownAt.current = clock.now();
    setCurrentRef({ init_y: analyticsRef.current.scroll_top });
    const stop = events.on('screenshot', () => recordReading(EventTypes.ScreenshotEvent));
    return () => {
      stop();
      recordReading(EventTypes.ScrollEvent);
    };
  };

  return { records, startReading };
}
