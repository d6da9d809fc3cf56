import { ukAdmissionsOf } from '../rows/ukAdmissions.ts';
import { dice } from './dice.ts';
import { PROGRAMMES, type Programme, strictnessOf } from './programmes.ts';

/** What became of the applications to one university in one direction. */
export type AdmissionReport = {
  id: number;
  programme: Programme;
  applied: number;
  admitted: number;
  /** Half of the students had an answer after so many days. */
  medianDays: number;
};

/** One for every programme. A university's first report has its id; the others follow from 101. */
export const REPORTS: AdmissionReport[] = PROGRAMMES.map((programme, index) => {
  const { university } = programme;
  const { between } = dice(`report ${programme.id}`);
  const isFirst = PROGRAMMES[index - 1]?.university !== university;
  // Nobody has told of the last one's results yet.
  const sample = index === PROGRAMMES.length - 1 ? 0 : between(60, 900);
  const percent = Math.min(90, 22 + Math.max(0, 89 - strictnessOf(programme)) * 4 + between(0, 12));
  // Where the university publishes its offers, no more students can have told of one than got it in a year.
  const offers = ukAdmissionsOf(programme)[0]?.admission_count_cn ?? Infinity;
  const applied = Math.min(sample, Math.floor((offers * 100) / percent));
  return {
    id: isFirst ? university.id : 100 + programme.id,
    programme,
    applied,
    admitted: Math.round((applied * percent) / 100),
    medianDays: between(25, 95),
  };
});
