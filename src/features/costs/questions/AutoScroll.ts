import { clock } from '#/core/time/clock';

const DURATION = 800;
/** Who answers faster than this is scrolling already, and isn't interrupted. */
const LEAST_PAUSE = 400;

const ease = (t: number) => (t < 0.5 ? 2 * t * t : 1 - 2 * (1 - t) ** 2);

/** Moves a page on by itself, frame by frame: the systems' own scrolls are too quick to follow. */
export class AutoScroll {
  /** Where the page last said that it stands. */
  offset = 0;
  private readonly setOffset: (offset: number) => void;
  private acceptedAt = Number.NEGATIVE_INFINITY;
  private frame: number | null = null;
  private waiting: (() => void)[] = [];

  constructor(setOffset: (offset: number) => void) {
    this.setOffset = setOffset;
  }

  smoothScrollTo(wanted: number) {
    const startedAt = clock.now();
    if (startedAt - this.acceptedAt < LEAST_PAUSE) return;
    this.acceptedAt = startedAt;
    this.stop();

    const [start, target] = [this.offset, Math.max(0, wanted)];
    const step = () => {
      const part =
        Math.abs(target - start) < 1 ? 1 : Math.min(1, (clock.now() - startedAt) / DURATION);
      this.setOffset(start + (target - start) * ease(part));
      if (part < 1) this.frame = requestAnimationFrame(step);
      else this.stop();
    };
    this.frame = requestAnimationFrame(step);
  }

  /** Runs when the scroll has ended or been replaced; at once if there is none. */
  afterwards(run: () => void) {
    if (this.frame === null) run();
    else this.waiting.push(run);
  }

  stop() {
    if (this.frame !== null) cancelAnimationFrame(this.frame);
    this.frame = null;
    for (const run of this.waiting.splice(0)) run();
  }
}
