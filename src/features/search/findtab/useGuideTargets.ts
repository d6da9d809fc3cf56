/*
 * Collects views under names as they mount and measures them on request. The views sit in a map
 * that causes no render; the height of the card is state, because the guide waits for it.
 * `measure` gives positions relative to the screen's view, in the order of the filter titles.
 */
import { type ComponentRef, useMemo, useState } from 'react';
import type { LayoutChangeEvent, View } from 'react-native';
import type { Rect } from '../guide/guideSteps';

type Measurable = ComponentRef<typeof View> | null | undefined;

/**
 * Resolves to undefined for a view that is absent or has no size, so one such view doesn't hold up
 * the others.
 */
const rectOf = (view: Measurable) =>
  new Promise<Rect | undefined>((resolve) => {
    if (!view) return resolve(undefined);
    view.measureInWindow((x, y, width, height) =>
      resolve(width > 0 && height > 0 ? { x, y, width, height } : undefined),
    );
  });

export type GuideTargets = ReturnType<typeof useGuideTargets>['targets'];

/** What the guide points at: the pages hand their views to `targets`, and the guide measures them when it starts. */
export function useGuideTargets() {
  const [cardHeight, setCardHeight] = useState(0);
  // Made once, so effects that depend on `targets` don't run again on each render.
  const targets = useMemo(() => {
    const views = new Map<number | string, Measurable>();
    const keep = (name: number | string) => (view: Measurable) => void views.set(name, view);
    return {
      screenRef: keep('screen'),
      majorTitleRef: keep('major'),
      titleRef: keep,
      onCardLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
        if (layout.height > 0) setCardHeight(layout.height);
      },
      /** From the screen's corner, since the screen may still be sliding in. */
      async measure(filterCount: number) {
        // For two filters the names are 'screen', 'major', 0 and 1. The numbers must match those
        // the filter bar passes to `titleRef`.
        const names = ['screen', 'major', ...Array(filterCount).keys()];
        const [screen, ...rects] = await Promise.all(names.map((name) => rectOf(views.get(name))));
        // With the screen at x = 100 and a title at 130, the title counts as 30. An unmeasured
        // screen counts as 0.
        const [title, ...filterTargets] = rects.map(
          (rect) => rect && { ...rect, x: rect.x - (screen?.x ?? 0), y: rect.y - (screen?.y ?? 0) },
        );
        const step1Center = title && {
          x: title.x + title.width / 2,
          y: title.y + title.height / 2,
        };
        // Titles that could not be measured stay in `filterTargets` as undefined, so each index
        // still belongs to its filter.
        return { filterTargets, step1Center };
      },
    };
  }, []);
  return { targets, cardHeight };
}
