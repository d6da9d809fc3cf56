import { WATERFALL } from '../service/feeds/waterfall.ts';

/** Finds the service's first card, or the first of a kind: what screen readers say ends with its headline. */
export function cardSelector(kind?: 'school' | 'programme' | 'case') {
  const types = { school: '1', programme: '2', case: '3' };
  const card = WATERFALL.find(({ obj_type }) => !kind || obj_type === types[kind]);
  return `[aria-label$="${card?.title_text}"]`;
}
