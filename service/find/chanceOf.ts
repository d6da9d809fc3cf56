import { HARDER } from '../data/cases.ts';
import type { HomeUniversity } from '../data/homeUniversities.ts';
import type { Programme } from '../data/programmes.ts';
import { listRequirement } from './listRequirement.ts';

/** `home` is missing for a university that nobody here knows; `experiences` counts them. */
export type Applicant = { home?: HomeUniversity; gpa: number; experiences?: number };

/** 冲刺, 主申, 保底. */
export type Gear = 1 | 2 | 3;

const [LEAST, MAIN, SAFE, MOST] = [10, 50, 80, 95];

/** The average that a programme expects of the graduates of a home university. */
export const expectedGpa = ({ average }: Programme, home?: HomeUniversity) =>
  average + (HARDER[home?.tier ?? '普通本科'] ?? 0);

/** In percent. Whoever fails the programme page's GPA check never gets beyond 冲刺. */
export function chanceOf(programme: Programme, { home, gpa, experiences = 0 }: Applicant): number {
  if (home && listRequirement(programme, home).kind === 'refused') return LEAST;
  const margin = gpa - expectedGpa(programme, home);
  // Where many apply, many meet the mark, so a place takes some points more.
  const crowding = 5.5 - 1.6 * Math.log(programme.university.qs || 500) + programme.views / 2_000;
  const lead = margin - crowding + Math.min(experiences, 5) * 0.25;
  const chance = LEAST + (MOST - LEAST) / (1 + Math.exp(-0.15 - lead * 0.24));
  return Math.min(Math.round(chance), margin < 0 ? MAIN - 1 : MOST);
}

export function gearOf(chance: number): Gear {
  if (chance < MAIN) return 1;
  return chance < SAFE ? 2 : 3;
}
