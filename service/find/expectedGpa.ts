import { HARDER } from '../data/cases.ts';
import type { HomeUniversity } from '../data/homeUniversities.ts';
import type { Programme } from '../data/programmes.ts';

/** The average that a programme asks of the graduates of a home university, an unknown one if none is given. */
export const expectedGpa = ({ average }: Programme, home?: HomeUniversity) =>
  average + (HARDER[home?.tier ?? '普通本科'] ?? 0);
