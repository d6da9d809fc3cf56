import { dice } from '../data/dice.ts';
import type { StudyClass } from '../data/directions.ts';
import type { ExperienceKind } from '../data/experiences.ts';
import type { HomeUniversity } from '../data/homeUniversities.ts';
import type { Programme } from '../data/programmes.ts';
import { chanceOf, type Gear, gearOf } from '../find/chanceOf.ts';
import { findProgrammes } from '../find/findProgrammes.ts';
import { type Preferences, STYLES } from './preferences.ts';

export type Background = {
  home: HomeUniversity;
  major: string;
  studyClass: StudyClass;
  gpa: number;
  experiences: Record<ExperienceKind, string[]>;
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
/** The chances around which a reach is worth a try, and around which a batch is filled up. */
const [REACH, LEVEL] = [40, 65];

const near = (chance: number) => (one: Rated, other: Rated) =>
  Math.abs(one.chance - chance) - Math.abs(other.chance - chance) ||
  one.programme.average - other.programme.average;

const byRank = (one: Rated, other: Rated) =>
  one.programme.university.qs - other.programme.university.qs;

/** The next batch, the boldest first, and how many programmes were left to choose from. */
export function recommend(background: Background, saved: Preferences, shown: Programme[]) {
  const candidates = findProgrammes({
    major_first_cate: saved.ambition_direction ? '' : background.studyClass.id,
    major_cate_ids: saved.ambition_direction,
    area_id: saved.ambition_areas,
    lang: saved.language_type,
    lang_score: saved.language_score,
  })
    .filter((programme) => !shown.includes(programme))
    .map((programme) => rate(programme, background));

  const size = dice(`batch ${background.gpa} ${shown.length}`).between(5, 6);
  const batch: Rated[] = [];
  const take = (from: Rated[], count: number) => {
    const end = Math.min(size, batch.length + count);
    for (const one of from) {
      const isNew = batch.every(
        ({ programme }) => programme.university !== one.programme.university,
      );
      if (isNew && batch.length < end) batch.push(one);
    }
  };
  const mix =
    STYLES.find(({ value }) => value === Number(saved.scheme_preference))?.mix ?? USUAL_MIX;
  // The scarcest gear chooses first, or its few universities might be taken by another.
  const gears = [1, 2, 3]
    .map((gear) => ({ gear, from: candidates.filter((one) => one.gear === gear) }))
    .sort((one, other) => one.from.length - other.from.length);
  for (const { gear, from } of gears) {
    const count = (mix[gear - 1] ?? 0) - (gear === 2 ? 6 - size : 0);
    take(from.sort(gear === 1 ? near(REACH) : byRank), count);
  }
  take(candidates.sort(near(LEVEL)), size);

  return { batch: batch.sort((one, other) => one.chance - other.chance), left: candidates.length };
}
