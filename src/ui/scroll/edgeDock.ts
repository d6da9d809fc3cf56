import { HEIGHT, WIDTH } from '#/core/device/layout';

/** A floating button's left edge, and its distance from the top or the bottom of the screen. */
export type DockPlace = { x: number; y: number };
export type DockSide = 'top' | 'bottom';

const LEFT = 20;
const RIGHT = WIDTH - 70;
const HIGHEST = 100;
/** The farthest from the side that the button is measured from. */
const FARTHEST = { top: HEIGHT - 70, bottom: HEIGHT - 170 };

/** Where a button rests that was let go here: at the nearer edge of the screen, inside a band. */
export function restPlace({ x, y }: DockPlace, from: DockSide): DockPlace {
  'worklet';
  return {
    x: x < WIDTH / 2 - 40 ? LEFT : RIGHT,
    y: Math.min(Math.max(y, HIGHEST), FARTHEST[from]),
  };
}

/** The left edge of a button beside a page that scrolls: half behind its edge of the screen, then back. */
export function tuckedX(x: number, isTucked: boolean): number {
  'worklet';
  if (x < WIDTH / 2) return isTucked ? -25 : LEFT;
  return isTucked ? WIDTH - 25 : RIGHT;
}
