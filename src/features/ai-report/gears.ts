/*
 * Matches loosely typed levels to the three gears and adds up their counts, with 0 standing for
 * all.
 */
import type { SummaryRow } from './records';

export type Gear = 1 | 2 | 3;
/** A gear, or 0 for all of them. */
export type Level = 0 | Gear;

export const GEARS: readonly Gear[] = [1, 2, 3];
export const LEVEL_NAMES = ['全部', '冲刺', '主申', '稳妥'] as const;

/**
 * '2' matches 2, while 0, 4, 'x' and null give undefined.
 */
export const gearOf = (level: unknown) => GEARS.find((gear) => gear === Number(level));

/** The gear at which a school's list opens. */
export const normalizeCate = (level: unknown) => gearOf(level) ?? 1;

export function toAiPickSchoolResultSummary(rows?: readonly SummaryRow[] | null) {
  const counts: Record<Level, number> = { 0: 0, 1: 0, 2: 0, 3: 0 };
  for (const { level, major_num } of Array.isArray(rows) ? rows : []) {
    const gear = gearOf(level);
    if (!gear) continue;
    // 'x' becomes 0 here; NaN would spoil the total.
    counts[gear] = Number(major_num) || 0;
    counts[0] += counts[gear];
  }
  return counts;
}
