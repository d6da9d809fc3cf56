import { clock } from './clock';

/** Longer than the pause between two strokes of a finger. */
const REST = 1_000;

/** A browser would do the work between the frames of a scroll, so it also waits until nothing moves. */
export function afterScrolling(ms: number, run: () => void): () => void {
  const earliest = clock.now() + ms;
  const listening = new AbortController();
  const start = () => {
    listening.abort();
    run();
  };
  let cancel = clock.after(ms, start);
  const putOff = () => {
    cancel();
    cancel = clock.after(Math.max(REST, earliest - clock.now()), start);
  };
  document.addEventListener('scroll', putOff, { capture: true, signal: listening.signal });
  return () => {
    listening.abort();
    cancel();
  };
}
