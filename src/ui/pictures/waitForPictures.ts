import { clock } from '#/core/time/clock';

/** Pictures that hang hold a share back no longer than this. */
const LONGEST = 5000;

export type PictureWait = ReturnType<typeof waitForPictures>;

/** Waits until so many pictures have loaded or failed, and for the frame that shows them. `end` gives up. */
export function waitForPictures(count: number) {
  let left = count;
  let frame = 0;
  let resolve = () => {};
  const ended = new Promise<void>((done) => {
    resolve = done;
  });
  const cancelLimit = clock.after(LONGEST, () => resolve());

  const end = () => {
    cancelLimit();
    cancelAnimationFrame(frame);
    resolve();
  };
  const countOne = () => {
    left -= 1;
    if (left === 0) frame = requestAnimationFrame(end);
  };
  return { ended, countOne, end };
}
