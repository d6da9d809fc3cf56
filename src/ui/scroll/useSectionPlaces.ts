import { useCallback, useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { topOf } from './topOf';

type Place = { top: number; height: number; event: object };

/**
 * Where the sections of a scrolling page lie. They stand directly in the page's content, each with
 * `{...place(id)}`, and the scroller has `onContentSizeChange={measureAgain}`.
 */
export function useSectionPlaces<Id>(onChange?: () => void) {
  const places = useRef(new Map<Id, Place>()).current;

  const place = (id: Id) => ({
    onLayout({ nativeEvent }: LayoutChangeEvent) {
      const { y, width, height } = nativeEvent.layout;
      // Browsers measure nothing on a page that another screen covers.
      if (width === 0 && height === 0) return;
      places.set(id, { top: y, height, event: nativeEvent });
      onChange?.();
    },
  });
  /** Whatever grows, such as a late picture, moves what lies below it. */
  const measureAgain = useCallback(() => {
    for (const found of places.values()) found.top = topOf(found.event) ?? found.top;
  }, [places]);

  return { places, place, measureAgain };
}
