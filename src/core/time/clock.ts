/**
 * Time for everything that waits. The global functions are looked up at each call, so a test that
 * replaces them moves all timers of the app at once.
 */
export const clock = {
  now: () => Date.now(),

  /** For pauses: a device's clock may be set back, and nothing may rest for as long. */
  since: (time: number): number => Math.abs(clock.now() - time),

  /** Whole seconds, as the records of reading time count them. */
  secondsSince: (time: number): number => Math.floor((clock.now() - time) / 1000),

  /** Runs once after `ms`; the answer cancels it. */
  after(ms: number, run: () => void): () => void {
    const timer = setTimeout(run, ms);
    return () => clearTimeout(timer);
  },

  every(ms: number, run: () => void): () => void {
    const timer = setInterval(run, ms);
    return () => clearInterval(timer);
  },

  sleep: (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms)),

  /** The promise's answer, or `late` when it takes longer than `ms`. A rejection passes through. */
  async within<T, L>(ms: number, promise: Promise<T>, late: L): Promise<T | L> {
    let cancel = () => {};
    const timeout = new Promise<L>((resolve) => {
      cancel = clock.after(ms, () => resolve(late));
    });
    try {
      return await Promise.race([promise, timeout]);
    } finally {
      cancel();
    }
  },
};
