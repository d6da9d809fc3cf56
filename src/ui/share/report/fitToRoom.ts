export type Room = {
  /** The width that there is. */
  room: number;
  /** Smaller than this nobody could read it: it then stays wider than the room. */
  least?: number;
};

/** How content of a size is drawn in a report: shrunk to the room, never enlarged. */
export function fitToRoom(width: number, height: number, { room, least = 0 }: Room) {
  const scale = Math.min(1, Math.max(least, room / width));
  return { scale, width: width * scale, height: height * scale };
}
