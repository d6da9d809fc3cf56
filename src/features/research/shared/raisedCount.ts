import type { Id } from '#/api/catalogue/Id';

const MOST = 100;

/** The counter of consultations after one more. What is no number, such as "100+", stays. */
export function raisedCount(count: Id): Id {
  const next = Number(count) + 1;
  if (Number.isNaN(next)) return count;
  return next > MOST ? `${MOST}+` : next;
}
