type Wheel = {
  /** How far it has turned, in rows. */
  turned: number;
  /** The row on which it rested before. */
  from: number;
  count: number;
  /** To the nearest row, or on in the direction of the drag, however short that was. */
  rounding: 'nearest' | 'drag';
};

/** Pixels are whole, rows needn't be. */
const EXACT = 0.03;

/** The row on which a wheel comes to rest. */
export function wheelRow({ turned, from, count, rounding }: Wheel): number {
  const nearest = Math.round(turned);
  const isThere = rounding === 'nearest' || Math.abs(turned - nearest) < EXACT;
  const row = isThere ? nearest : turned < from ? Math.floor(turned) : Math.ceil(turned);
  return Math.max(0, Math.min(row, count - 1));
}
