import { useCallback, useEffect, useRef, useState } from 'react';
import type Animated from 'react-native-reanimated';
import { useAnimatedRef, useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { clock } from '#/core/clock';
import { HEIGHT_NAVBAR, HEIGHT_STATUSBAR } from '#/core/layout';
import { fitToEnd, sectionAt, sectionBands } from './sectionBands';
import { useSectionPlaces } from './useSectionPlaces';

/** Header and section tabs cover this much of the page, and leave ten points free. */
const COVERED = 50 + HEIGHT_NAVBAR + HEIGHT_STATUSBAR;
const LAYOUT_RESTS = 50;

/** How far a student has read, for the page's records. */
export type Reading<Id> = {
  section: Id | undefined;
  offset: number;
  contentHeight: number;
  /** The farthest so far, in percent. */
  progress: number;
};

type Options<Section extends { id: unknown }> = {
  /** All that the page may show, in its order. */
  sections: readonly Section[];
  /** The title shows beyond `on` and goes again from `off` upwards. */
  title?: { on: number; off: number };
  /** How long the page must rest before it is looked at, in milliseconds. */
  pause?: number;
  /** For pages that end with short sections: each then becomes the current one at some offset. */
  endBands?: boolean;
  onRead?: (reading: Reading<Section['id']>) => void;
};

/**
 * A long page in sections with a bar of tabs: which section is in view, and the way to each. Scrolling draws
 * nothing anew but the bar. `<Animated.ScrollView {...page}>` holds the sections, each with `{...place(id)}`.
 */
export function useSections<Section extends { id: unknown }>({
  sections,
  title = { on: 80, off: 80 },
  pause = 100,
  endBands = false,
  onRead,
}: Options<Section>) {
  type Id = Section['id'];
  const ref = useAnimatedRef<Animated.ScrollView>();
  const scrollY = useSharedValue(0);
  const isTitleOn = useSharedValue(false);
  const [showTitle, setShowTitle] = useState(false);
  const [current, setCurrent] = useState<Id>();
  const [laidOut, setLaidOut] = useState<ReadonlySet<Id>>(new Set());
  const contentHeight = useRef(0);
  const progress = useRef(0);
  const cancelReading = useRef(() => {});
  const cancelCount = useRef(() => {});

  const { places, place, measureAgain } = useSectionPlaces<Id>(() => {
    if (places.size === laidOut.size) return;
    cancelCount.current();
    cancelCount.current = clock.after(LAYOUT_RESTS, () => setLaidOut(new Set(places.keys())));
  });

  const bands = () => {
    const all = sectionBands(
      sections.map(({ id }) => id),
      places,
    );
    return endBands ? fitToEnd(all, contentHeight.current) : all;
  };
  const read = (offset: number, content: number, view: number) => {
    const reached = content < view ? 100 : (offset * 100) / (content - view);
    progress.current = Math.max(progress.current, reached);
    // One point below where a jump ends, so that the chosen section stays the current one.
    const section = sectionAt(bands(), offset + COVERED + 1);
    if (section !== undefined) setCurrent(section);
    onRead?.({ section, offset, contentHeight: content, progress: progress.current });
  };
  const latest = useRef(read);
  useEffect(() => {
    latest.current = read;
  });
  const readLater = useCallback(
    (...page: Parameters<typeof read>) => {
      cancelReading.current();
      cancelReading.current = clock.after(pause, () => latest.current(...page));
    },
    [pause],
  );
  useEffect(
    () => () => {
      cancelReading.current();
      cancelCount.current();
    },
    [],
  );

  const onScroll = useAnimatedScrollHandler(({ contentOffset, contentSize, layoutMeasurement }) => {
    const { y } = contentOffset;
    scrollY.set(y);
    const isOn = y > (isTitleOn.get() ? title.off : title.on);
    if (isOn !== isTitleOn.get()) {
      isTitleOn.set(isOn);
      scheduleOnRN(setShowTitle, isOn);
    }
    scheduleOnRN(readLater, y, contentSize.height, layoutMeasurement.height);
  });

  /** The tabs. A section that isn't on the page has none. */
  const tabs = sections.filter(({ id }) => laidOut.has(id));
  const jump = (index: number) => {
    const band = bands().find(({ id }) => id === tabs[index]?.id);
    if (!band) return;
    ref.current?.scrollTo({ y: band.top - COVERED, animated: true });
    setCurrent(band.id);
  };

  return {
    page: {
      ref,
      onScroll,
      scrollEventThrottle: 16,
      onContentSizeChange(_width: number, height: number) {
        contentHeight.current = height;
        measureAgain();
      },
    },
    place,
    scrollY,
    showTitle,
    tabs,
    currentIndex: Math.max(
      0,
      tabs.findIndex(({ id }) => id === current),
    ),
    jump,
  };
}
