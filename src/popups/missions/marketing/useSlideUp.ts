import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { clock } from '#/core/time/clock';
import { whenPopupsIdle } from '#/popups/whenPopupsIdle';
import { useCloseAll } from '#/ui/layers/useCloseAll';
import { useModalLock } from '#/ui/layers/useModalLock';

type State = {
  stage: 'below' | 'up' | 'leaving' | 'gone';
  /** Runs when the card has come or gone. */
  onMoved?: () => void;
};

const MOVE = 300;

/**
 * A card that waits below the screen's edge, and comes up once nothing else lies over the page. It goes when its page
 * does: `active` says whether that is on show.
 * @param distance how far below it waits
 */
export function useSlideUp(lock: string, active: boolean, distance: number) {
  const [{ stage, onMoved }, setState] = useState<State>({ stage: 'below' });
  const isUp = stage === 'up';
  const isMoving = isUp || stage === 'leaving';
  const stopWaiting = useRef(() => {});
  /** How much of the way down it is. */
  const offset = useSharedValue(1);
  useModalLock(lock, isMoving, { numbered: true });

  const open = (onOpened?: () => void) => {
    stopWaiting.current();
    if (!active || isUp) return;
    stopWaiting.current = whenPopupsIdle(() => setState({ stage: 'up', onMoved: onOpened }));
  };
  const close = (after?: () => void) => {
    stopWaiting.current();
    if (isUp) setState({ stage: 'leaving', onMoved: after });
    else after?.();
  };

  const leave = useEffectEvent(() => close());
  useEffect(() => {
    if (!active) leave();
  }, [active]);
  useCloseAll(() => close());
  useEffect(() => () => stopWaiting.current(), []);

  useEffect(() => {
    if (!isMoving) return;
    const easing = isUp ? Easing.out(Easing.cubic) : Easing.in(Easing.cubic);
    offset.set(withTiming(isUp ? 0 : 1, { duration: MOVE, easing }));
    return clock.after(MOVE, () => {
      try {
        onMoved?.();
      } finally {
        if (!isUp) setState({ stage: 'gone' });
      }
    });
  }, [isMoving, isUp, onMoved, offset]);

  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() * distance }] }));
  return { isUp, isDrawn: stage !== 'gone', slide, open, close };
}
