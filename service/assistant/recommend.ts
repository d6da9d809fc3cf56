import type { ExperienceKind } from '../data/experiences.ts';
import type { HomeMajor } from '../data/homeMajors.ts';
import type { HomeUniversity } from '../data/homeUniversities.ts';
import type { Programme } from '../data/programmes.ts';
import { chanceOf, type Gear, gearOf, HOPELESS, REACH } from '../find/chanceOf.ts';
import { BATCH, candidatesFor, misfitOf } from './candidates.ts';
import { type Preferences, STYLES } from './preferences.ts';

export type Background = {
  home: HomeUniversity;
  major: HomeMajor;
  gpa: number;
  experiences: Record<ExperienceKind, string[]>;
  /** Where and what the student wants to study, as told outside the dialog. */
  interests: Pick<Preferences, 'ambition_areas' | 'ambition_direction'>;
};

export type Rated = { programme: Programme; chance: number; gear: Gear };

export const experiencesOf = ({ experiences }: Background) => Object.values(experiences).flat();

export function rate(programme: Programme, background: Background): Rated {
  const { home, gpa } = background;
  const chance = chanceOf(programme, { home, gpa, experiences: experiencesOf(background).length });
  return { programme, chance, gear: gearOf(chance) };
}

export const gearCounts = (rated: Rated[]) => {
  const count = (wanted: Gear) => rated.filter(({ gear }) => gear === wanted).length;
  return [count(1), count(2), count(3)] as const;
};

const USUAL_MIX = [2, 2, 2];
/** Around this chance a programme deserves most of the work. */
const LEVEL = 65;

const around = (chance: number) => (one: Rated, other: Rated) =>
  Math.abs(one.chance - chance) - Math.abs(other.chance - chance) ||
  one.programme.average - other.programme.average;

const byRank = (one: Rated, other: Rated) =>
  one.programme.university.qs - other.programme.university.qs;

/** What is best within each gear. */
const ORDERS = [around(REACH), around(LEVEL), byRank];

/** The next batch, the boldest first, and how many programmes it was chosen from. */
export function recommend(background: Background, saved: Preferences, shown: Programme[]) {
  const rated = (programmes: Programme[]) => programmes.map((one) => rate(one, background));
  const { near, others } = candidatesFor(background, saved, shown);
  const candidates = rated(others.length > 0 ? others : near);
  const isInReach = ({ chance }: Rated) => chance >= HOPELESS;
  // The last near ones wait where they are out of reach and enough others aren't.
  const canWait = candidates.filter(isInReach).length >= BATCH;
  const batch = others.length > 0 ? rated(near).filter((one) => !canWait || isInReach(one)) : [];

  const toWishes = misfitOf(background, saved);
  const own = candidates.filter(
    ({ programme }) => programme.direction === background.major.near[0],
  );
  const [likeliest] = own.toSorted(around(100));
  // The own subject doesn't make up for a place out of reach, but no answer should lack it.
  const fitting = own.filter((one) => isInReach(one) || one === likeliest);
  const misfit = (one: Rated) => toWishes(one.programme) + (fitting.includes(one) ? 0 : 1);
  const bestOf = (from: Rated[], order: typeof byRank) =>
    from.toSorted((one, other) => misfit(one) - misfit(other) || order(one, other));
  const take = (from: Rated[], count: number) => {
    const end = Math.min(BATCH, batch.length + count);
    for (const one of from) {
      const isNew = batch.every(
        ({ programme }) => programme.university !== one.programme.university,
      );
      if (isNew && batch.length < end) batch.push(one);
    }
  };
  const mix =
    STYLES.find(({ value }) => value === Number(saved.scheme_preference))?.mix ?? USUAL_MIX;
  const missing = gearCounts(batch).map((count, index) => (mix[index] ?? 0) - count);
  // The scarcest gear chooses first, or its few universities might be taken by another.
  const gears = ORDERS.map((order, index) => ({
    from: bestOf(
      candidates.filter(({ gear }) => gear === index + 1),
      order,
    ),
    count: missing[index] ?? 0,
  })).sort((one, other) => one.from.length - other.from.length);
  for (const { from, count } of gears) take(from, count);
  const rest = bestOf(candidates, around(LEVEL));
  // Wishes fill no more than their share with places out of reach.
  take(
    rest.filter((one) => isInReach(one) || one === likeliest),
    BATCH,
  );
  take(rest, BATCH);
  // Where few universities are left, one may come twice.
  batch.push(...rest.filter((one) => !batch.includes(one)).slice(0, BATCH - batch.length));

  batch.sort((one, other) => one.chance - other.chance);
  const best = (programmes: Programme[]) =>
    rated(programmes).toSorted((one, other) => other.chance - one.chance)[0];
  return {
    batch,
    near: near.length,
    others: others.length,
    /** The surest that the student has seen, and that other wishes would lead to. */
    seen: best(shown),
    elsewhere: best(candidatesFor(background, {}, shown).near),
  };
}

export type Recommended = ReturnType<typeof recommend>;
