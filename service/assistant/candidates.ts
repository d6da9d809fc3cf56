import { DIRECTIONS } from '../data/directions.ts';
import type { Programme } from '../data/programmes.ts';
import { anyOf } from '../fields/anyOf.ts';
import { idsIn } from '../fields/idsIn.ts';
import { findProgrammes } from '../find/findProgrammes.ts';
import { listRequirement } from '../find/listRequirement.ts';
import type { Preferences } from './preferences.ts';
import type { Background } from './recommend.ts';

/** How many programmes an answer recommends. */
export const BATCH = 6;

/** What a student's subject and wishes lead to, the closest first. */
export function subjectsOf({ major, interests }: Background) {
  const wished = idsIn(interests.ambition_direction);
  return [...major.near, ...DIRECTIONS.filter(({ id }) => wished.includes(String(id)))];
}

/**
 * What can still be recommended under a dialog's preferences: programmes of its directions, or else near the
 * student's subject. Only when these don't fill a batch, the `others` of the subject's class come too.
 */
export function candidatesFor(background: Background, saved: Preferences, shown: Programme[]) {
  const allowed = findProgrammes({
    major_cate_ids: saved.ambition_direction,
    area_id: saved.ambition_areas,
    lang: saved.language_type,
    lang_score: saved.language_score,
  }).filter(
    (programme) =>
      !shown.includes(programme) && listRequirement(programme, background.home).kind !== 'refused',
  );
  if (saved.ambition_direction) return { near: allowed, others: [] };
  const subjects = subjectsOf(background);
  const near = allowed.filter(({ direction }) => subjects.includes(direction));
  const others = allowed.filter(
    (one) => one.direction.studyClass === background.major.studyClass && !near.includes(one),
  );
  return { near, others: near.length < BATCH ? others : [] };
}

/** How far a programme is from what the student has told outside the dialog, where the dialog leaves that open. */
export function misfitOf({ interests }: Background, saved: Preferences) {
  const isWishedArea = anyOf(saved.ambition_areas || interests.ambition_areas);
  const isWishedDirection = anyOf(saved.ambition_direction || interests.ambition_direction);
  return ({ university, direction }: Programme) =>
    (isWishedArea(university.region.id) ? 0 : 4) + (isWishedDirection(direction.id) ? 0 : 2);
}
