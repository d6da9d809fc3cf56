import { WIDTH } from '#/core/device/layout';

const SHRINKS_BY = 200;

/** A video as wide as the screen; an upright one leaves room for what stands below it. */
export const videoHeight = (isVertical: boolean) => (isVertical ? WIDTH * 1.2 : (WIDTH * 9) / 16);

/** An upright video makes way while its page scrolls. */
export function shrunkHeight(height: number, scrollY: number) {
  'worklet';
  return height - Math.min(Math.max(scrollY, 0), SHRINKS_BY);
}
