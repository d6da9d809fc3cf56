/** How far ahead of a finger that lets go its page would fly, in seconds. */
const FLIGHT = 0.25;

/**
 * Where a page lies. On iPhones it turns away over the next one; elsewhere the next one slides over it.
 * @param p its place after the shown page: -1 is the one before, and a turn has fractions
 */
export function pageStyle(p: number, width: number, isIos: boolean) {
  'worklet';
  if (!isIos) {
    return {
      zIndex: Math.round(20 + 10 * p),
      shift: p < 0 ? (p * width) / 2 : p * width,
      angle: 0,
    };
  }
  const behind = Math.min(p, 0);
  return {
    zIndex: Math.round(0 - 300 * p),
    shift: behind * width,
    angle: Math.max(behind, -1) * 90,
  };
}

/**
 * The page on which a swipe ends: one of the two that are in sight.
 * @param speed in pages a second
 */
export function restingPage(position: number, speed: number) {
  'worklet';
  const aim = Math.round(position + speed * FLIGHT);
  return Math.min(Math.max(aim, Math.floor(position)), Math.ceil(position));
}
