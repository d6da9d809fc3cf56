export type StickyRange = {
  /** The offset at which the block reaches its pin line. */
  offsetY: number;
  /** Where it lets go, so that the next block can take the line. */
  endOffsetY: number;
};

/** How a block that sticks stands at a page's scroll offset. */
export function stickyAt(y: number, { offsetY, endOffsetY }: StickyRange) {
  'worklet';
  let shift = 0;
  if (y > offsetY && y < endOffsetY) shift = y - offsetY;
  else if (y > endOffsetY) shift = y - endOffsetY;
  // Phones stop scrolling a fraction of a point before the offset that they were sent to.
  return { isPinned: y + 0.1 >= offsetY && y <= endOffsetY, shift };
}
