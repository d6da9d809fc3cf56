import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent } from 'react';
import { ClickTypes, EventTypes, type usePostAnalysisData } from '#/api/analytics';
import { events } from '#/core/state/events';
import { clock } from '#/core/time/clock';

declare module '#/core/state/events' {
  interface AppEvents {
    /** The student took a picture of the screen. */
    screenshot: undefined;
  }
}

type Options = {
  /** False where the screen records its opening or its end by itself. */
  opening?: boolean;
  leaving?: boolean;
  /** When it changes, the reading ends and begins anew, as if the screen had been left. */
  again?: string;
  screenshots?: boolean;
  /** Where the student came from, for the records of opening and reading. */
  source?: { module_name: string };
};

/** A screen's usual records: opened, read for so many seconds, photographed, left. */
export function useScreenRecords(
  { postAnalyticsData, setCurrentRef, analyticsRef }: ReturnType<typeof usePostAnalysisData>,
  { opening = true, leaving = true, again, screenshots = true, source }: Options = {},
) {
  // Effects end in the order in which they stand: what was read is told before the end.
  const read = useEffectEvent(() => {
    const shownAt = clock.now();
    setCurrentRef({ init_y: analyticsRef.current.scroll_top });
    const record = (type: number) =>
      postAnalyticsData({
        ...source,
        type,
        browsing_time: clock.secondsSince(shownAt),
      });
    const stop = events.on('screenshot', () => screenshots && record(EventTypes.ScreenshotEvent));
    return () => {
      stop();
      record(EventTypes.ScrollEvent);
    };
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: its change is all that counts
  useFocusEffect(useCallback(() => read(), [again]));

  const open = useEffectEvent(() => {
    if (opening) postAnalyticsData({ ...source, type: EventTypes.PageEvent });
  });
  const leave = useEffectEvent(() => {
    if (leaving) postAnalyticsData({ button_id: ClickTypes.BackBtn });
  });
  useEffect(() => {
    open();
    return () => leave();
  }, []);
}
