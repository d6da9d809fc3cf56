import type { Spot } from './roundedRectPath';

/** Lays a view exactly on a spot. */
export const rectStyle = ({ x, y, width, height, radius }: Spot) =>
  ({ position: 'absolute', left: x, top: y, width, height, borderRadius: radius }) as const;
