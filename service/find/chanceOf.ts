import type { HomeUniversity } from '../data/homeUniversities.ts';
import type { Programme } from '../data/programmes.ts';
import type { University } from '../data/universities.ts';
import { expectedGpa } from './expectedGpa.ts';
import { listRequirement } from './listRequirement.ts';

/** `home` is missing for a university that nobody here knows; `experiences` counts them. */
export type Applicant = { home?: HomeUniversity; gpa: number; experiences?: number };

/** 冲刺, 主申, 保底. */
export type Gear = 1 | 2 | 3;

const [LEAST, MAIN, SAFE, MOST] = [10, 50, 80, 95];

/** Around this chance a reach is worth a try, and below the other one it hardly is. */
export const [REACH, HOPELESS] = [40, 25];

const isAmong = (rank: number, last: number) => rank > 0 && rank <= last;

/** Nobody can count on the first five of America, or feel safe at the best of the world, America and Britain. */
function mostAt({ qs, usNews, times }: University) {
  if (isAmong(usNews, 5)) return MAIN - 1;
  return isAmong(qs, 20) || isAmong(usNews, 20) || isAmong(times, 4) ? SAFE - 1 : MOST;
}

/** Lowers the higher chances, so that the best is `most` and they keep their order. */
function squeezed(chance: number, most: number) {
  const floor = most - (SAFE - 1 - MAIN);
  return chance > floor
    ? floor + Math.round(((chance - floor) * (most - floor)) / (MOST - floor))
    : chance;
}

/** Where many apply, many meet the mark, so a place takes some points more. */
export const crowdingAt = ({ university, views }: Programme) => ({
  forRank: 5.5 - 1.6 * Math.log(university.qs || 500),
  forNumber: views / 2_000,
});

/** In percent. Where a list names a mark, whoever misses it is at 冲刺, and whoever meets it is beyond. */
export function chanceOf(programme: Programme, { home, gpa, experiences = 0 }: Applicant): number {
  const asked = home && listRequirement(programme, home).kind;
  if (asked === 'refused') return LEAST;
  const margin = gpa - expectedGpa(programme, home);
  const { forRank, forNumber } = crowdingAt(programme);
  const lead = margin - forRank - forNumber + Math.min(experiences, 5) * 0.25;
  const likely = Math.round(LEAST + (MOST - LEAST) / (1 + Math.exp(-0.15 - lead * 0.24)));
  const most = mostAt(programme.university);
  if (margin < 0) return Math.min(squeezed(likely, most), MAIN - 1);
  return squeezed(
    asked === 'accepted' ? Math.max(likely, MAIN + Math.floor(margin)) : likely,
    most,
  );
}

export function gearOf(chance: number): Gear {
  if (chance < MAIN) return 1;
  return chance < SAFE ? 2 : 3;
}
