/*
 * Turns the time on the home tab into analytics events. Focus opens a reading of the page
 * selected, and blur, a change of page or another student closes it, which sends the seconds
 * spent. Both pages share startReading, which also reports screenshots in between. The
 * recommendations add their scroll place, kept from one reading to the next, while the updates
 * also start the wait for the notification offer, whose state is the hook's result.
 */
import { useFocusEffect } from '@react-navigation/native';
import { type RefObject, useCallback, useEffect, useRef, useState } from 'react';
import {
  EventTypes,
  PageNames,
  postClick,
  postInstallCode,
  postPushSet,
  type usePostAnalysisData,
} from '#/api/analytics';
import { IS_ANDROID } from '#/core/device/platform';
import { DEVICE_INFO } from '#/core/settings/globals';
import { events } from '#/core/state/events';
import { stores } from '#/core/state/stores';
import { useAppStore, useHomeStore, useUserStore } from '#/core/state/useStores';
import { clock } from '#/core/time/clock';
import { offerNotifications } from './offerNotifications';

const UNKNOWN = 'unknown';
const PUSH_DELAY = 4000;
const PROMPT_TIME = 4000;

type Options = {
  /** Where the recommendations are scrolled to. */
  scroll: RefObject<{ offset: number; contentHeight: number }>;
  /** The records of the page with the updates. */
  follow: Pick<ReturnType<typeof usePostAnalysisData>, 'postAnalyticsData'>;
};

/**
 * Records how long and how far the home tab's two pages are read. Answers whether the updates should offer
 * notifications now. For observers only.
 */
export function useHomeRecords({ scroll, follow: { postAnalyticsData } }: Options): boolean {
  const { deviceId } = useAppStore();
  const isFollow = useHomeStore().selectId === 1;
  const token = useUserStore().info?.token;
  const [showPushOpen, setShowPushOpen] = useState(false);
  // A ref, because the place must outlast a reading and its changes needn't draw anything.
  const read = useRef({
    module_name: '',
    init_y: 0,
    scroll_top: 0,
    content_height: 0,
    browse_progress: 0,
    playback_time: 0,
    playback_progress: 0,
  });

  useEffect(() => {
    // The effect runs again once the id is known, so the records of the start wait for it.
    if (deviceId === UNKNOWN) return;
    const { appStore } = stores;
    void postClick(EventTypes.PageEvent, PageNames.Home);
    appStore.markHomeAnalyticsReady();
    if (IS_ANDROID) clock.after(PUSH_DELAY, appStore.showPushModal);
    void postInstallCode();
  }, [deviceId]);

  useEffect(() => {
    // The timer's own stop function serves as cleanup, so a prompt closed early leaves no timer
    // behind.
    if (showPushOpen) return clock.after(PROMPT_TIME, () => setShowPushOpen(false));
  }, [showPushOpen]);

  /** Both open a reading and answer what closes it. */
  const readHome = useCallback(() => {
    // A reading begins where the last one ended: left at 640, the next has init_y 640.
    read.current.init_y = read.current.scroll_top;
    if (DEVICE_INFO.deviceId !== UNKNOWN) {
      void postClick(EventTypes.PageEvent, PageNames.Home);
      void postPushSet();
    }
    const record = startReading((type, browsing_time) =>
      postClick(type, PageNames.Home, { ...read.current, browsing_time }),
    );
    // The place is copied before record runs, because the event spreads read.current when it is
    // sent. The other way round it would carry the place of the reading before.
    return () => {
      read.current.scroll_top = scroll.current.offset;
      read.current.content_height = scroll.current.contentHeight;
      record();
    };
  }, [scroll]);

  const readFollow = useCallback(() => {
    void postClick(EventTypes.PageEvent, PageNames.Follow);
    const record = startReading((type, browsing_time) =>
      postAnalyticsData({ type, browsing_time }),
    );
    // The reading time starts over with each opening, as stopOffer ends the wait on leaving.
    const stopOffer = offerNotifications(() => setShowPushOpen(true));
    return () => {
      record();
      setShowPushOpen(false);
      stopOffer();
    };
  }, [postAnalyticsData]);

  // The token isn't used inside, but as a dependency it makes a new callback, so a login or logout
  // closes the open reading and begins another.
  useFocusEffect(
    // biome-ignore lint/correctness/useExhaustiveDependencies: another student reads anew
    useCallback(
      () => (isFollow ? readFollow() : readHome()),
      [isFollow, readFollow, readHome, token],
    ),
  );

  return showPushOpen;
}

/** Records screenshots until the reading ends, which the answer does. */
function startReading(record: (type: number, browsing_time: number) => void): () => void {
  const start = clock.now();
  // Counted at each sending from the same start, so a screenshot tells the time so far and the
  // closing event the whole.
  const send = (type: number) => record(type, clock.secondsSince(start));
  const stopHearing = events.on('screenshot', () => send(EventTypes.ScreenshotEvent));
  return () => {
    // Unsubscribed first, so that no screenshot is recorded for a closed reading.
    stopHearing();
    send(EventTypes.ScrollEvent);
  };
}
