/**
 * Turns a spot into one closed path, clockwise from the top edge, with a quadratic curve at each
 * corner.
 */
export type Spot = { x: number; y: number; width: number; height: number; radius: number };

/** A rounded rectangle as the data of a vector path. */
export function roundedRectPath({ x, y, width, height, radius }: Spot): string {
  // Keeps opposite corners from overlapping: 100 by 20 with radius 16 gets 10.
  const r = Math.min(radius, width / 2, height / 2);
  const right = x + width;
  const bottom = y + height;
  return [
    `M ${x + r} ${y}`,
    `H ${right - r}`,
    `Q ${right} ${y} ${right} ${y + r}`,
    `V ${bottom - r}`,
    `Q ${right} ${bottom} ${right - r} ${bottom}`,
    `H ${x + r}`,
    `Q ${x} ${bottom} ${x} ${bottom - r}`,
    `V ${y + r}`,
    `Q ${x} ${y} ${x + r} ${y}`,
    'Z',
  ].join(' ');
}
