/*
 * Keeps a scroll state for each page of the picker and adds the right one to the events about
 * reading. Scroll positions come in through `noteScroll`, and `turnTo` changes which page is
 * described. Other events are posted as they are.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import type { NativeScrollEvent } from 'react-native';
import { EventTypes, PageNames, usePostAnalysisData } from '#/api/analytics';
import { clock } from '#/core/time/clock';
import { useScreenRecords } from '#/ui/page/useScreenRecords';
import { readingProgress } from '#/ui/scroll/readingProgress';

/** The picker's records. Those of reading describe one of its pages, each with a scroll state of its own. */
export function usePickerRecords(ids: string, names: readonly string[], firstPage: number) {
  const kit = usePostAnalysisData(PageNames.MajorSelect, ids);
  // Made once and then changed in place, so noting a scroll draws nothing anew.
  const [pages] = useState(() =>
    names.map((module_name) => ({
      module_name,
      scroll_top: 0,
      content_height: 0,
      init_y: 0,
      browse_progress: 0,
    })),
  );
  const described = useRef(firstPage);
  const focusedAt = useRef(0);

  useFocusEffect(
    useCallback(() => {
      focusedAt.current = clock.now();
      // Each visit starts its reading from where the page stands now.
      for (const page of pages) page.init_y = page.scroll_top;
    }, [pages]),
  );

  const post: typeof kit.postAnalyticsData = (event) => {
    if (event?.type === EventTypes.ScrollEvent || event?.type === EventTypes.ScreenshotEvent) {
      const browsing_time = clock.secondsSince(focusedAt.current);
      kit.setCurrentRef({ ...pages[described.current], browsing_time });
    }
    kit.postAnalyticsData(event);
  };
  // The screen's own events go through `post` too, so that they carry the current page's state.
  useScreenRecords({ ...kit, postAnalyticsData: post });

  return {
    postAnalyticsData: kit.postAnalyticsData,
    turnTo(index: number) {
      // Posted before the index changes, so the event describes the page being left.
      post({ type: EventTypes.ScrollEvent });
      described.current = index;
    },
    noteScroll(
      index: number,
      { contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent,
    ) {
      const page = pages[index];
      if (!page) return;
      page.scroll_top = contentOffset.y;
      page.content_height = contentSize.height;
      page.browse_progress = readingProgress(
        contentOffset.y,
        contentSize.height,
        layoutMeasurement.height,
      );
    },
  };
}
