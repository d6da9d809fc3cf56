/*
 * Keeps the page on show and posts records as pages are entered and left. Gaining focus enters the
 * page, losing it posts the time spent, and a change of page does both in turn. The page being
 * read lives in a ref beside the state, so the records are right before the next render.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useRef, useState } from 'react';
import { EventTypes, PageNames, usePostAnalysisData } from '#/api/analytics';
import { events } from '#/core/state/events';
import { stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';
import { FIND_PAGES } from '../store/IndexV2Store';

export type PageIndex = 0 | 1 | 2;

/** Which of the three pages is on show, and the records of how long each is read. */
export function usePageRecords(first: PageIndex) {
  // The order must match `PageIndex`, since `reading.page` picks the handle.
  const handles = [
    usePostAnalysisData(PageNames.UnivList),
    usePostAnalysisData(PageNames.MajorList),
    usePostAnalysisData(PageNames.CaseList),
  ] as const;
  const [current, setCurrent] = useState(first);
  // A mutable object shared by the functions below; `since` is set by `enter`.
  const reading = useRef({ page: first, since: 0 }).current;

  const post = (type: number, since: number) =>
    handles[reading.page].postAnalyticsData({ type, browsing_time: clock.secondsSince(since) });
  function enter() {
    const { postAnalyticsData, analyticsRef } = handles[reading.page];
    reading.since = clock.now();
    postAnalyticsData({ type: EventTypes.PageEvent, init_y: analyticsRef.current.scroll_top });
  }

  const read = useEffectEvent(() => {
    enter();
    // Fixed for the whole focus: a screenshot's time counts from here even after a change of page,
    // while the reading time restarts with each page.
    const focusedAt = reading.since;
    const stop = events.on('screenshot', () => post(EventTypes.ScreenshotEvent, focusedAt));
    return () => {
      post(EventTypes.ScrollEvent, reading.since);
      stop();
    };
  });
  useFocusEffect(useCallback(() => read(), []));

  function changeTabPost(page: PageIndex) {
    if (page === reading.page) return;
    stores.appStore.setBottomBar(FIND_PAGES[page].page);
    // Must come before `reading.page` changes, or the time would be booked on the new page.
    // `enter` then restarts the clock.
    post(EventTypes.ScrollEvent, reading.since);
    reading.page = page;
    enter();
    setCurrent(page);
  }

  return { handles, current, changeTabPost };
}
