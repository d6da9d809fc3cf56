import { fitToRoom } from './fitToRoom';

test.each([
  ['two programmes', 330, { room: 315 }, 315 / 330],
  ['five programmes', 690, { room: 315 }, 315 / 690],
  ['what is narrower than the room', 210, { room: 315 }, 1],
  ['what would become too small', 2010, { room: 335, least: 0.6 }, 0.6],
])('%s', (_, width, room, scale) => {
  expect(fitToRoom(width, 1000, room)).toEqual({
    scale,
    width: width * scale,
    height: 1000 * scale,
  });
});
