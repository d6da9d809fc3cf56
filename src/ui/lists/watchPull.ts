import { clock } from '#/core/time/clock';

type Pull = {
  /** How far the content would have followed the finger; 0 when it has let go. */
  onMove: (distance: number) => void;
  onRefresh: () => void;
};

/** The finger goes twice as far. */
export const PULLED = 64;
const SLOP = 8;
/** Less than one notch of a mouse wheel. */
const WHEELED = 80;
const WHEEL_RESTS = 200;

/** Tells when a student pulls, or turns the wheel, past the top of an element that scrolls. */
export function watchPull(scroller: HTMLElement, { onMove, onRefresh }: Pull) {
  const isAtTop = () => scroller.scrollTop <= 0;

  let start: { x: number; y: number } | null = null;
  let distance = 0;
  const onTouchStart = ({ touches: [touch, second] }: TouchEvent) => {
    start = touch && !second && isAtTop() ? { x: touch.clientX, y: touch.clientY } : null;
  };
  const onTouchMove = ({ touches: [touch] }: TouchEvent) => {
    if (!start || !touch) return;
    const down = touch.clientY - start.y;
    const isBegun = distance > 0;
    if (!isBegun && Math.max(Math.abs(down), Math.abs(touch.clientX - start.x)) < SLOP) return;
    if (!isBegun && (!isAtTop() || down < Math.abs(touch.clientX - start.x))) {
      start = null;
      return;
    }
    distance = Math.max(1, down / 2);
    onMove(distance);
  };
  const onTouchEnd = ({ type }: TouchEvent) => {
    if (distance >= PULLED && type === 'touchend') onRefresh();
    if (distance) onMove(0);
    distance = 0;
    start = null;
  };

  // A wheel that has brought the content to its top must rest before it can pull.
  let turnedAt = 0;
  let turned: number | null = null;
  const onWheel = ({ deltaY }: WheelEvent) => {
    const now = clock.now();
    if (now - turnedAt > WHEEL_RESTS) turned = isAtTop() ? 0 : null;
    turnedAt = now;
    if (turned === null) return;
    turned -= deltaY;
    if (turned < WHEELED) return;
    turned = null;
    onRefresh();
  };

  const listening = new AbortController();
  const options = { passive: true, signal: listening.signal };
  scroller.addEventListener('touchstart', onTouchStart, options);
  scroller.addEventListener('touchmove', onTouchMove, options);
  scroller.addEventListener('touchend', onTouchEnd, options);
  scroller.addEventListener('touchcancel', onTouchEnd, options);
  scroller.addEventListener('wheel', onWheel, options);
  // The browser's own pull would load the whole page again. And as long as it may scroll by a finger, it tells
  // of its moves only five times a second, so at the top it may not scroll up.
  scroller.style.overscrollBehaviorY = 'contain';
  const leavePulls = () => {
    scroller.style.touchAction = isAtTop() ? 'pan-x pan-down' : '';
  };
  scroller.addEventListener('scroll', leavePulls, options);
  leavePulls();
  return () => listening.abort();
}
