import { EVERYDAY_NAMES } from '../data/everydayNames.ts';
import { UNIVERSITIES } from '../data/universities.ts';

const SCHOOLS = new Map(
  UNIVERSITIES.flatMap((university) => {
    const { name, ename, abbr } = university;
    const others = EVERYDAY_NAMES.find((row) => row.abbr === abbr)?.names.split(' ') ?? [];
    // A part of the English name may be a part of other names too, as Columbia is.
    const short = ename.includes(abbr) ? [] : [abbr];
    return [name, ename, ...short, ...others].map(
      (one) => [one.toLowerCase(), university] as const,
    );
  }),
);

/** The one university that students call so. */
export const schoolCalled = (name: unknown) => SCHOOLS.get(String(name).trim().toLowerCase());
