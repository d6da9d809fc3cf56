import { HOME_UNIVERSITIES } from '../data/homeUniversities.ts';
import type { Programme } from '../data/programmes.ts';
import { expectedGpa } from '../find/expectedGpa.ts';
import { listRequirement } from '../find/listRequirement.ts';

export const tierText = (tier: string) => (tier.endsWith('本科') ? tier : `${tier}院校`);

/** What a programme asks of every tier that it takes students from: "985院校84分、211院校86分、双一流院校87分" */
export function marksText(programme: Programme) {
  const open = HOME_UNIVERSITIES.filter(
    (home) => listRequirement(programme, home).kind !== 'refused',
  );
  const marks = open.map((home) => `${tierText(home.tier)}${expectedGpa(programme, home)}分`);
  return [...new Set(marks)].join('、');
}

/** Graduates of the best universities are asked for the least. */
export const leastMark = (programme: Programme) => expectedGpa(programme, HOME_UNIVERSITIES[0]);
