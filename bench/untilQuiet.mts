import type { Page } from '@playwright/test';

const QUIET = 500;

/** Until nothing has been fetched for a while. The runner's own "networkidle" has passed once, during the start. */
export const untilQuiet = (page: Page) =>
  page.evaluate(
    (quiet) =>
      new Promise<void>((done) => {
        let timer = setTimeout(done, quiet);
        new PerformanceObserver(() => {
          clearTimeout(timer);
          timer = setTimeout(done, quiet);
        }).observe({ type: 'resource' });
      }),
    QUIET,
  );
