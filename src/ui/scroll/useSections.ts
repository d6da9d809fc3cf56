import { useCallback, useEffect, useRef, useState } from 'react';
import type { FlatList } from 'react-native';
import type Animated from 'react-native-reanimated';
import { useAnimatedRef, useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { HEIGHT_HEADER } from '#/core/device/layout';
import { clock } from '#/core/time/clock';
import { readingProgress } from './readingProgress';
import type { Scroller } from './ScrollPhases';
import { fitToEnd, sectionAt, sectionBands } from './sectionBands';
import { useSectionPlaces } from './useSectionPlaces';

/** Header and section tabs cover this much of the page, and leave ten points free. */
const COVERED = 50 + HEIGHT_HEADER;
const LAYOUT_RESTS = 50;
/** A jump that the page makes by itself waits until the layout has been still for so long. */
const JUMP_WAITS = 400;
/** And for so long afterwards it follows a section that late texts and pictures push down. */
const JUMP_FOLLOWS = 2000;

/** How far a student has read, for the page's records. */
export type Reading<Id> = {
  section: Id | undefined;
  offset: number;
  contentHeight: number;
  viewHeight: number;
  /** The farthest so far, in percent. */
  progress: number;
};

type ScrollingPage = Animated.ScrollView | FlatList;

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
 * nothing anew but the bar. `<Animated.ScrollView {...page}>` holds the sections, each with `{...place(id)}`;
 * so does the header of a list.
 */
export function useSections<
  Section extends { id: unknown },
  Page extends ScrollingPage = Animated.ScrollView,
>({
  sections,
  title = { on: 80, off: 80 },
  pause = 100,
  endBands = false,
  onRead,
}: Options<Section>) {
  type Id = Section['id'];
  const ref = useAnimatedRef<Page>();
  const scrollY = useSharedValue(0);
  const isTitleOn = useSharedValue(false);
  const [showTitle, setShowTitle] = useState(false);
  const [current, setCurrent] = useState<Id>();
  const [laidOut, setLaidOut] = useState<ReadonlySet<Id>>(new Set());
  const contentHeight = useRef(0);
  const progress = useRef(0);
  const cancelReading = useRef(() => {});
  const cancelCount = useRef(() => {});
  const cancelJump = useRef(() => {});
  const wanted = useRef<{ id: Id; until: number } | null>(null);

  const { places, place, measureAgain } = useSectionPlaces<Id>(() => {
    followWanted();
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
    progress.current = Math.max(progress.current, readingProgress(offset, content, view));
    // One point below where a jump ends, so that the chosen section stays the current one.
    const section = sectionAt(bands(), offset + COVERED + 1);
    if (section !== undefined) setCurrent(section);
    onRead?.({
      section,
      offset,
      contentHeight: content,
      viewHeight: view,
      progress: progress.current,
    });
  };
  const goTo = (id: Id | undefined, animated = true) => {
    const band = bands().find((one) => one.id === id);
    if (!band) return false;
    const scroller = ref.current as Scroller | null;
    scroller?.getScrollResponder()?.scrollTo({ y: band.top - COVERED, animated });
    setCurrent(band.id);
    return true;
  };
  const latest = useRef({ read, goTo });
  useEffect(() => {
    latest.current = { read, goTo };
  });
  function followWanted() {
    cancelJump.current();
    const wish = wanted.current;
    if (!wish || clock.now() > wish.until) return;
    cancelJump.current = clock.after(JUMP_WAITS, () => {
      if (wanted.current !== wish || !latest.current.goTo(wish.id)) return;
      wish.until = Math.min(wish.until, clock.now() + JUMP_FOLLOWS);
    });
  }
  const readLater = useCallback(
    (...page: Parameters<typeof read>) => {
      cancelReading.current();
      cancelReading.current = clock.after(pause, () => latest.current.read(...page));
    },
    [pause],
  );
  useEffect(
    () => () => {
      cancelReading.current();
      cancelCount.current();
      cancelJump.current();
    },
    [],
  );

  const onScroll = useAnimatedScrollHandler(({ contentOffset, contentSize, layoutMeasurement }) => {
    // Browsers tell of a scroll's end a little later, and measure nothing if another screen covers the page by then.
    if (layoutMeasurement.height === 0) return;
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
    wanted.current = null;
    goTo(tabs[index]?.id);
  };
  /** Goes to a section as soon as it is on the page. Null gives that up. */
  const jumpWhenThere = (id: Id | null) => {
    wanted.current = id === null ? null : { id, until: Number.POSITIVE_INFINITY };
    followWanted();
  };

  return {
    page: {
      ref,
      onScroll,
      scrollEventThrottle: 16,
      onContentSizeChange(_width: number, height: number) {
        if (height === 0) return;
        contentHeight.current = height;
        measureAgain();
        followWanted();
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
    jumpWhenThere,
    topOf: (id: Id) => places.get(id)?.top,
    /** At once, to where the section's tab leads. */
    show: (id: Id) => void latest.current.goTo(id, false),
  };
}
