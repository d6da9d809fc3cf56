import type { University } from '../data/universities.ts';
import type { Fields } from '../family.ts';
import { shownRank } from './rankBand.ts';

/** What a list is sorted by, least first: rank, interest, or by itself a mixture of both. */
export function placeInList(fields: Fields, university: University, views: number): number {
  if (fields.list_sort === '2') return shownRank(university, fields).sort - views / 100_000;
  if (fields.list_sort === '3') return -views;
  return university.qs - views / 50;
}
