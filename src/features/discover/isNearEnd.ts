const END_ZONE = 500;

/** Whether so little is left below the screen that more should load. A page that doesn't fill it has no end. */
export function isNearEnd({ y, view, content }: { y: number; view: number; content: number }) {
  'worklet';
  return content >= view && y + view + END_ZONE >= content;
}
