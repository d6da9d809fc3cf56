import { useEffect, useState } from 'react';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { HEIGHT, IS_ANDROID } from '#/core/device/layout';
import { useSectionMark } from '#/ui/scroll/useSectionMark';
import { useThrottle } from '#/ui/scroll/useThrottle';
import { BAND, sectionAt, TITLE } from './pageLayout';

/**
 * Ties the page of one search to its section bar.
 * @param bare the section that has neither band nor title, if there is one
 */
export function useSectionScroll(types: readonly number[], bare?: number) {
  const [active, setActive] = useState(types[0]);
  const [titles, setTitles] = useState<Partial<Record<number, number>>>({});
  const scrollY = useSharedValue(0);
  const [first] = types;
  // A late section may join at the top of the page, which doesn't scroll then.
  useEffect(() => {
    if (scrollY.get() <= 0) setActive(first);
  }, [first, scrollY]);

  /** The offset at which a section's filter bar stands at the top. */
  const pinOf = (type: number) => (titles[type] ?? 0) + (type === bare ? 0 : TITLE);

  const { place, scroller, follow, goTo } = useSectionMark<number>({
    sectionAt: (offset, { contentHeight }) =>
      sectionAt(types, titles, {
        offset,
        contentHeight,
        screenHeight: HEIGHT,
        isAndroid: IS_ANDROID,
      }),
    offsetOf: pinOf,
    onMark: setActive,
    onPlaces(places) {
      const tops = [...places].map(([type, { top }]) => [type, top + (type === bare ? 0 : BAND)]);
      setTitles(Object.fromEntries(tops));
    },
  });
  const spy = useThrottle(follow, 100);
  const onScroll = useAnimatedScrollHandler(({ contentOffset: { y } }) => {
    scrollY.set(y);
    scheduleOnRN(spy, y);
  });

  function scrollToSection(type: number, forced = false) {
    if (type !== active || forced) goTo(type);
  }

  return {
    active,
    scrollToSection,
    /** Unless the section is being read and its bar stands there already. */
    pinBar: (type: number) =>
      scrollToSection(type, Math.floor(scrollY.get()) < Math.floor(pinOf(type))),
    place,
    /** For the section's `StickyHeader`. */
    sticky(type: number) {
      const next = titles[types[types.indexOf(type) + 1] ?? -1];
      return { scrollY, offsetY: pinOf(type), endOffsetY: next === undefined ? next : next - 30 };
    },
    scroller: { ...scroller, onScroll },
  };
}
