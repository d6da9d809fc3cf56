import { useState } from 'react';
import type { NativeScrollEvent } from 'react-native';
import { clock } from '#/core/time/clock';

const PAUSE = 3000;

type Strip = Pick<NativeScrollEvent, 'contentOffset' | 'contentSize' | 'layoutMeasurement'>;

/** Says yes to a strip that is pulled `distance` past its end, but not within the pause after its last yes. */
export function pullPastEnd(distance: number, pause = PAUSE) {
  // A page that has just opened leads nowhere either.
  let lastAt = clock.now();
  return ({ contentOffset, contentSize, layoutMeasurement }: Strip) => {
    const isPulled = contentOffset.x + layoutMeasurement.width >= contentSize.width + distance;
    if (!isPulled || clock.since(lastAt) < pause) return false;
    lastAt = clock.now();
    return true;
  };
}

/** The rule for as long as a component lives. All strips that ask it share its pause. */
export const usePullPastEnd = (distance: number, pause?: number) =>
  useState(() => pullPastEnd(distance, pause))[0];
