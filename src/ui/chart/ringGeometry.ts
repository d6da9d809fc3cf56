/** Degrees, clockwise from 12 o'clock. */
export type Sweep = { start: number; end: number };

/** Each value's share of the circle. What is no positive number gets none. */
export function ringSweeps(values: readonly (number | string | null | undefined)[]): Sweep[] {
  const shares = values
    .map(Number)
    .map((share) => (Number.isFinite(share) && share > 0 ? share : 0));
  const sum = shares.reduce((all, share) => all + share, 0) || 1;
  let before = 0;
  return shares.map((share) => {
    const start = (before / sum) * 360;
    before += share;
    return { start, end: (before / sum) * 360 };
  });
}

function point(radius: number, degrees: number) {
  const angle = (degrees * Math.PI) / 180;
  return `${(radius * Math.sin(angle)).toFixed(2)} ${(-radius * Math.cos(angle)).toFixed(2)}`;
}

/** In two halves, because an arc that ends where it begins draws nothing. */
function arc(radius: number, from: number, to: number) {
  const turn = `A${radius} ${radius} 0 0 ${to > from ? 1 : 0} `;
  return turn + point(radius, (from + to) / 2) + turn + point(radius, to);
}

type Shape = { inner: number; outer: number; corner: number; gap: number };

/** The outline of a slice around the point 0, 0; "" for one without a share. */
export function slicePath({ start, end }: Sweep, { inner, outer, corner, gap }: Shape): string {
  if (end <= start) return '';
  if (end - start >= 360) {
    return `M${point(outer, 0)}${arc(outer, 0, 360)}ZM${point(inner, 0)}${arc(inner, 360, 0)}Z`;
  }
  const margin = Math.min(gap, (end - start) / 2) / 2;
  const [from, to] = [start + margin, end - margin];
  const round = Math.min(corner, (outer - inner) / 2, ((to - from) * Math.PI * inner) / 360);
  const degreesAt = (radius: number) => (round && (round / radius) * 180) / Math.PI;
  const [out, within] = [degreesAt(outer), degreesAt(inner)];
  return [
    `M${point(outer - round, from)}Q${point(outer, from)} ${point(outer, from + out)}`,
    arc(outer, from + out, to - out),
    `Q${point(outer, to)} ${point(outer - round, to)}`,
    `L${point(inner + round, to)}Q${point(inner, to)} ${point(inner, to - within)}`,
    arc(inner, to - within, from + within),
    `Q${point(inner, from)} ${point(inner + round, from)}Z`,
  ].join('');
}

/** Which slice lies at a point, counted from the centre; -1 beside the ring. */
export function sliceAt(
  slices: readonly (Sweep & { outer: number })[],
  inner: number,
  { x, y }: { x: number; y: number },
) {
  const distance = Math.hypot(x, y);
  const angle = ((Math.atan2(x, -y) * 180) / Math.PI + 360) % 360;
  return slices.findIndex(
    ({ start, end, outer }) =>
      angle >= start && angle < end && distance >= inner && distance <= outer,
  );
}
