import { clock } from './clock';

/** Longer than the pause between two strokes of a finger. */
const REST = 1_000;

/** A browser would do the work between the frames of a scroll, so it also waits until nothing moves. */
export function afterScrolling(ms: number, run: () => void): () => void {
  const listening = new AbortController();
  let restsAt = 0;
  const start = () => {
    const left = restsAt - clock.now();
    if (left > 0) {
      cancel = clock.after(left, start);
      return;
    }
    listening.abort();
    run();
  };
  let cancel = clock.after(ms, start);
  const putOff = () => {
    restsAt = clock.now() + REST;
  };
  document.addEventListener('scroll', putOff, { capture: true, signal: listening.signal });
  return () => {
    listening.abort();
    cancel();
  };
}
