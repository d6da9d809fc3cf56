type Size = { width: number; height: number };

/** Where the picture lies under the frame: how far its middle is from the frame's, in points, and how large it is. */
export type Place = { x: number; y: number; zoom: number };

/** At zoom 1 the picture just fills the frame. */
export const CENTRED: Place = { x: 0, y: 0, zoom: 1 };

const LARGEST_ZOOM = 5;

const clamp = (value: number, limit: number) => {
  'worklet';
  return Math.min(limit, Math.max(-limit, value));
};

/** Points for each pixel of the picture. */
const scaleOf = ({ width, height }: Size, frame: number, zoom: number) => {
  'worklet';
  return (frame / Math.min(width, height)) * zoom;
};

/** The picture always fills the frame, however far it is drawn. */
export function movePicture(
  { x, y, zoom }: Place,
  { dx = 0, dy = 0, growth = 1 }: { dx?: number; dy?: number; growth?: number },
  picture: Size,
  frame: number,
): Place {
  'worklet';
  const newZoom = Math.min(LARGEST_ZOOM, Math.max(1, zoom * growth));
  const scale = scaleOf(picture, frame, newZoom);
  const drawn = newZoom / zoom;
  return {
    x: clamp(x * drawn + dx, (picture.width * scale - frame) / 2),
    y: clamp(y * drawn + dy, (picture.height * scale - frame) / 2),
    zoom: newZoom,
  };
}

/** What of the picture the frame shows, in its own pixels. */
export function areaInFrame({ x, y, zoom }: Place, picture: Size, frame: number) {
  const scale = scaleOf(picture, frame, zoom);
  const side = Math.min(picture.width, picture.height, Math.round(frame / scale));
  const startOf = (length: number, moved: number) =>
    Math.min(length - side, Math.max(0, Math.round((length - side) / 2 - moved / scale)));
  return {
    originX: startOf(picture.width, x),
    originY: startOf(picture.height, y),
    width: side,
    height: side,
  };
}
