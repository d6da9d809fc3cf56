import { clock } from '#/core/time/clock';

const LONGEST_WAIT = 3000;
const STEP = 300;

/**
 * The request's answer, or a failure when it takes too long. A phone that is busy with the launch gets to no
 * answer, so the wait goes by steps, and however long it is busy, that is one step.
 */
export function withHomeAdTimeout<T>(request: Promise<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    let waited = 0;
    const stop = clock.every(STEP, () => {
      waited += STEP;
      if (waited < LONGEST_WAIT) return;
      stop();
      reject(new Error('interface_timeout'));
    });
    request.finally(stop).then(resolve, reject);
  });
}
