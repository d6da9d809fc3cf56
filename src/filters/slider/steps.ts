/** The values that a slider offers: from `min` to `max`, `step` apart. */
export type Scale = { min: number; max: number; step: number };

/**
 * Where the knobs stand, in steps from the start of the scale. In points they would drift: few tracks are a
 * whole number of points long.
 */
export type Places = { from: number; to: number };
export type Knob = keyof Places;

/** What divisions leave over. */
const ROUNDING = 1e-6;

/** The step that a knob stands for: a range reaches as far as its knobs, and a little further between steps. */
export function stepAt(knob: Knob, place: number): number {
  'worklet';
  const nearest = Math.round(place);
  if (Math.abs(place - nearest) < ROUNDING) return nearest;
  return knob === 'from' ? Math.floor(place) : Math.ceil(place);
}

export const lastStep = ({ min, max, step }: Scale) => Math.round((max - min) / step);

export const decimalsOf = (step: number) => String(step).split('.')[1]?.length ?? 0;

export const valueAt = ({ min, step }: Scale, steps: number) =>
  Number((min + steps * step).toFixed(decimalsOf(step)));

/**
 * The knobs for the values that a slider begins with. Without a usable range the upper one stays where it is.
 * @param to where that is
 */
export function placesFor(
  scale: Scale,
  least?: number,
  most?: number,
  to = lastStep(scale),
): Places {
  const { min, max, step } = scale;
  const isOnScale = (value?: number): value is number =>
    value !== undefined && value >= min && value <= max;
  const isRange = least !== undefined && isOnScale(most) && most > least;
  return {
    from: isOnScale(least) ? stepAt('from', (least - min) / step) : 0,
    to: isRange ? stepAt('to', (most - min) / step) : Math.min(to, lastStep(scale)),
  };
}

/** Knobs pass neither each other nor the ends of the scale. */
export function canStand(knob: Knob, place: number, { from, to }: Places, last: number): boolean {
  'worklet';
  return knob === 'from' ? place >= 0 && place < to : place <= last && place > from;
}

/** Where a knob comes to rest that was let go here. The lower one stands on a step, one below the other at most. */
export function restPlace(knob: Knob, place: number, { from, to }: Places, last: number): number {
  'worklet';
  const step = stepAt(knob, place);
  if (knob === 'from') return Math.max(0, step < stepAt('to', to) ? step : stepAt('from', to - 1));
  return Math.min(last, step > from ? place : from + 1);
}
