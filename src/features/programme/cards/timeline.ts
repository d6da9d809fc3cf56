import { withNumbers } from '#/core/values/withNumbers';
import type { ApplyTimeBatch, ApplyTimeIntake, ApplyTimeStep } from '../records';

export const RUNNING = 2;
const ENDED = 3;
export const EARLY = 1;
export const CAMP = 2;

const stepOf = (step: ApplyTimeStep) => withNumbers(step, 'percent', 'global', 'hold');

const batchOf = (batch: ApplyTimeBatch): ApplyTimeBatch => ({
  ...withNumbers(batch, 'status', 'head'),
  children: batch.children?.map(stepOf),
});

/** The intakes as all else here expects them. */
export const readIntakes = (intakes: readonly ApplyTimeIntake[]): ApplyTimeIntake[] =>
  intakes.map((intake) => ({ ...intake, children: intake.children?.map(batchOf) }));

export const isInProgress = ({ percent }: ApplyTimeStep) => Boolean(percent) && percent !== 100;

/** The step at the left edge when a batch is chosen. One in progress then stands in the middle. */
export function leftStepOf({ status, children }: ApplyTimeBatch): number {
  const steps = children ?? [];
  if (status === ENDED) return steps.length > 2 ? steps.length - 2 : 0;
  return status === RUNNING ? Math.max(0, steps.findIndex(isInProgress) - 1) : 0;
}

/** An intake opens on what students can still apply in. */
export function firstChoice(batches: readonly ApplyTimeBatch[]) {
  const index = batches.findIndex(({ status }) => status !== ENDED);
  const open = batches[index];
  return open ? { batch: index, step: leftStepOf(open) } : { batch: 0, step: 0 };
}

/**
 * Step `i` of `n` at `p` percent: its piece of the progress line and the rocket's left edge, in percent of its
 * column. Dots lie at 50, and the second of two steps has an empty column before it.
 */
export function stepGeometry(i: number, n: number, p: number) {
  if (i === 1 && n === 2) {
    return { left: -148.5, width: p === 100 ? 250 : 2 * p, rocket: 2 * p - 158 };
  }
  const runsToEnd = i === n - 1 && p === 100;
  if (i === 0) return { left: 0, width: runsToEnd ? 150 : p / 2, rocket: p / 2 - 8 };
  return { left: -48.5, width: runsToEnd ? 150 : p, rocket: p - 58 };
}

/** The note on a kind of batch stands under one intake only. */
export const lastIntakeWith = (head: number, intakes: readonly ApplyTimeIntake[]) =>
  intakes.map(({ children }) => children?.some((batch) => batch.head === head)).lastIndexOf(true);
