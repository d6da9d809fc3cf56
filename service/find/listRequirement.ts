import { HARDER } from '../data/cases.ts';
import type { HomeUniversity } from '../data/homeUniversities.ts';
import { keepsList, type Programme } from '../data/programmes.ts';
import { expectedGpa } from './expectedGpa.ts';

/** A score of 0: the programme takes the university's graduates, and names no mark. */
export type ListRequirement =
  { kind: 'accepted'; score: number } | { kind: 'refused' } | { kind: 'unlisted' };

/** Too young to stand in the strictest lists with a mark. */
const JUDGED_ONE_BY_ONE = ['南方科技大学', '上海科技大学'];
const FORGOTTEN = ['首都师范大学', '湘潭大学'];
/** They take nobody from the lowest tier. */
const CHOOSIEST = ['Oxford', 'Cambridge'];
/** The strictest lists end at this place among Chinese universities. */
const LAST_RANK = 112;

/** What a programme asks of the graduates of a home university. */
export function listRequirement(programme: Programme, home: HomeUniversity): ListRequirement {
  if (!keepsList(programme) || !(home.tier in HARDER)) return { kind: 'unlisted' };
  const { qs, abbr } = programme.university;
  if (CHOOSIEST.includes(abbr) && home.tier === '普通本科') return { kind: 'refused' };
  if (qs <= 30) {
    if (home.rank > LAST_RANK) return { kind: 'refused' };
    if (FORGOTTEN.includes(home.name)) return { kind: 'unlisted' };
    if (JUDGED_ONE_BY_ONE.includes(home.name)) return { kind: 'accepted', score: 0 };
  }
  return { kind: 'accepted', score: expectedGpa(programme, home) };
}
