import { type ComponentRef, createRef, type RefObject, useState } from 'react';
import type { View } from 'react-native';
import { events } from '#/core/state/events';
import { radii } from '#/ui/theme';

type ViewRef = RefObject<ComponentRef<typeof View> | null>;
type LayoutEvent = 'caseSquareSameSchoolGuideTabLayout' | 'caseSquareSameSchoolGuideTargetLayout';

/** Spread it on the view. */
export type GuideTarget = { ref: ViewRef; onLayout: () => void };

function guideTarget(event: LayoutEvent, screen: ViewRef): GuideTarget {
  const ref: ViewRef = createRef();
  // From the screen's corner, which is the window's once the screen has stopped sliding in.
  const report = () =>
    screen.current?.measureInWindow((left, top) =>
      ref.current?.measureInWindow((x, y, width, height) => {
        if (!(width > 0 && height > 0)) return;
        events.emit(event, { x: x - left, y: y - top, width, height, radius: radii.s });
      }),
    );
  return { ref, onLayout: () => void requestAnimationFrame(report) };
}

function guideTargets() {
  const screen: ViewRef = createRef();
  const tab = guideTarget('caseSquareSameSchoolGuideTabLayout', screen);
  const card = guideTarget('caseSquareSameSchoolGuideTargetLayout', screen);
  const measure = () => {
    tab.onLayout();
    card.onLayout();
  };
  return { screen, tab, card, measure };
}

export type GuideTargets = ReturnType<typeof guideTargets>;

/** Tells the guide where the same-school tab and its first case stand. Scrolling lays nothing out: `measure` then. */
export const useGuideTargets = () => useState(guideTargets)[0];
