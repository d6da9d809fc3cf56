import { PROGRAMMES, type Programme } from '../data/programmes.ts';
import type { University } from '../data/universities.ts';
import { yearlyFee } from '../find/findProgrammes.ts';

/** Yuan in 万, with one decimal at most. */
export const inWan = (yuan: number) => Math.round(yuan / 1_000) / 10;

/** The least that a university asks for a year, in this class of subjects if it teaches any. */
export function tuitionAt(university: University, studyClass = '') {
  const taught = PROGRAMMES.filter((one) => one.university === university);
  const ofClass = taught.filter(({ direction }) => direction.studyClass.name === studyClass);
  return Math.min(...(ofClass.length > 0 ? ofClass : taught).map(yearlyFee));
}

/** A year's tuition: "27.3万/年" */
export const feeText = (programme: Programme) => `${inWan(yearlyFee(programme))}万/年`;
