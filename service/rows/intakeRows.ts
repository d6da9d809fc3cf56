/*
 * Draws the rounds of a programme as timelines, measured against one moment `now` that is handed
 * down to every batch. The steps of a batch must be in order of time, since each line starts where
 * the step before it ended.
 */
import type { Programme } from '../data/programmes.ts';
import { type Batch, intakesOf } from '../data/rounds.ts';
import { beijingTime } from './beijingTime.ts';

const DAY = 24 * 3_600_000;
/** The line to a batch's opening starts so long before it. */
const RUN_UP = 90 * DAY;
const HEADS = { regular: 0, early: 1, camp: 2 };

/**
 * Held between 0 and 100. A first step 30 days ahead has 60 of its 90 days behind it: 66, rounded
 * down.
 */
const passed = (from: number, to: number, now: number) =>
  Math.min(100, Math.max(0, Math.floor((100 * (now - from)) / (to - from))));

function batchRow({ kind, label, steps }: Batch, now: number) {
  const next = steps.find(({ at }) => at > now);
  // 3 when no step lies ahead, 1 while the next is of round 0, otherwise 2. Only 2 has a
  // countdown, in which a started day counts as whole.
  const status = !next ? 3 : next.round === 0 ? 1 : 2;
  return {
    label,
    head: HEADS[kind],
    status,
    endInfo:
      next && status === 2 ? `距离${next.label}还有${Math.ceil((next.at - now) / DAY)}天` : '',
    children: steps.map((step, index) => ({
      label: step.label,
      time: beijingTime(step.at).slice(0, 10),
      percent: passed(steps[index - 1]?.at ?? step.at - RUN_UP, step.at, now),
      global: Number(step.isGlobal),
      hold: Number(step.isOnHold),
    })),
  };
}

/** A programme's rounds as its own page draws them, with how far each has come. */
export const intakeRows = (programme: Programme, now = Date.now()) =>
  intakesOf(programme).map(({ year, season, batches }) => ({
    year,
    enroll_time: season,
    camp_desc: '面向大三学生，优秀营员可以提前获得有条件录取。',
    ahead_desc: '提前批名额较少，未获录取的申请会自动转入常规批。',
    children: batches.map((batch) => batchRow(batch, now)),
  }));
