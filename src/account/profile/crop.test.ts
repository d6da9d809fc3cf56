/*
 * Plays moves through movePicture, starting from CENTRED, and compares the square areaInFrame
 * reports. A picture of 900 by 600 in a frame of 300 has two pixels to a point at zoom 1 and one
 * at zoom 2.
 */
import { areaInFrame, CENTRED, movePicture } from './crop';

const FRAME = 300;
const WIDE = { width: 900, height: 600 };

// Moved by -500, x stops at -75, half the overhang of 150 points, so the origin is 150 + 150 =
// 300. Moved by 50 and then enlarged, x doubles to 100 and the origin is 300 - 100 = 200.
test.each([
  ['as it comes', [], { originX: 150, originY: 0, width: 600 }],
  ['moved to the right', [{ dx: 50, dy: 80 }], { originX: 50, originY: 0, width: 600 }],
  ['moved too far', [{ dx: -500 }], { originX: 300, originY: 0, width: 600 }],
  ['enlarged', [{ growth: 2 }], { originX: 300, originY: 150, width: 300 }],
  ['moved, then enlarged', [{ dx: 50 }, { growth: 2 }], { originX: 200, originY: 150, width: 300 }],
  [
    'made smaller at its edge',
    [{ growth: 2 }, { dx: 500, dy: 500 }, { growth: 0.1 }],
    { originX: 0, originY: 0, width: 600 },
  ],
])('a picture %s fills the frame', (_case, moves, area) => {
  const place = moves.reduce((before, move) => movePicture(before, move, WIDE, FRAME), CENTRED);
  expect(areaInFrame(place, WIDE, FRAME)).toEqual({ ...area, height: area.width });
});
