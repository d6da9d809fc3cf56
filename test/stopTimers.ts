/**
 * Much of the app runs as long as its process: polls, retries, caches. After the last test of a file that
 * would keep Jest waiting, or disturb the next file.
 */
const timers = new Set<ReturnType<typeof setTimeout>>();

const tracked = <Start extends typeof setTimeout | typeof setInterval>(start: Start) =>
  new Proxy(start, {
    apply(target, self, args) {
      const timer = Reflect.apply(target, self, args);
      timers.add(timer);
      return timer;
    },
  });

globalThis.setTimeout = tracked(setTimeout);
globalThis.setInterval = tracked(setInterval);

afterAll(() => {
  jest.useRealTimers();
  for (const timer of timers) clearTimeout(timer);
  // What an answer that is still on its way plans now never comes.
  jest.useFakeTimers();
});
