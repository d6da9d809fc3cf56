import type { Adviser } from '../data/advisers.ts';

/** A consultant on a detail page. `place` is the number of that spot, which consult requests bring back. */
export const placedAdviser = (adviser: Adviser, place: number) => ({
  id: adviser.id,
  name: adviser.name,
  position: adviser.position,
  level: adviser.level,
  ava: adviser.avatar,
  talk_number: adviser.talks,
  booth_record_id: place,
  exclusive_id: 0,
});

/** The id that stands for whoever is on duty. */
export const ANY_ADVISER = 16_800;
