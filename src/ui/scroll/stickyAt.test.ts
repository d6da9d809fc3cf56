/*
 * Checks a block's pinning and shift around both ends of its range.
 */
import { stickyAt } from './stickyAt';

// The tolerance is 0.1: 99.95 reaches 100, 99.8 doesn't.
test.each([
  [99.8, false, 0],
  [99.95, true, 0],
  [100, true, 0],
  [101, true, 1],
  [299, true, 199],
  [300, true, 0],
  [301, false, 1],
])(
  'at the offset %d, a block that sticks from 100 to 300: pinned %s, moved by %d',
  (y, isPinned, shift) => {
    expect(stickyAt(y, { offsetY: 100, endOffsetY: 300 })).toEqual({ isPinned, shift });
  },
);
