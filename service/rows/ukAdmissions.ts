import { seasonOf } from '../data/calendar.ts';
import { dice } from '../data/dice.ts';
import type { Direction, StudyClass } from '../data/directions.ts';
import { PROGRAMMES, type Programme, strictnessOf } from '../data/programmes.ts';

const FIRST_YEAR = 2022;
const LATEST = seasonOf(Date.now()) - 2;

/** For which British universities have published their numbers, newest first. */
export const UK_YEARS = Array.from({ length: LATEST - FIRST_YEAR + 1 }, (_, back) => LATEST - back);

/** How Chinese applicants to a British programme have fared, the latest year first. */
export function ukAdmissionsOf(programme: Programme) {
  if (programme.university.region.name !== '英国') return [];
  const { between } = dice(`uk admissions ${programme.id}`);
  const share = Math.max(4, (88 - strictnessOf(programme)) * 11);
  const usual = between(300, 1_800);
  return UK_YEARS.map((particular_year, back) => {
    const applied = Math.max(40, usual - back * between(10, 60));
    const admitted = Math.round((applied * (share + between(0, 6))) / 100);
    return {
      particular_year,
      apply_count_cn: applied,
      admission_count_cn: admitted,
      accept_rate_cn: ((100 * admitted) / applied).toFixed(1),
    };
  });
}

const boardRows = (programme: Programme, year: number) =>
  ukAdmissionsOf(programme)
    .filter(({ particular_year }) => particular_year === year)
    .map(({ apply_count_cn, admission_count_cn, accept_rate_cn }) => ({
      major_id: programme.id,
      univ_logo: programme.university.logo,
      univ_name: programme.university.name,
      major_cname: programme.cname,
      major_ename: programme.ename,
      class_big_name: programme.direction.studyClass.name,
      class_small_name: programme.direction.name,
      apply_count: apply_count_cn,
      pass_count: admission_count_cn,
      accept_rate: Number(accept_rate_cn),
      difficult_rate: Number((100 - Number(accept_rate_cn)).toFixed(1)),
    }));

type Row = ReturnType<typeof boardRows>[number];

/** What each board goes by, and who may stand on it. */
const RULES: { by: keyof Row; admits?: (row: Row) => boolean }[] = [
  { by: 'apply_count' },
  { by: 'pass_count' },
  { by: 'difficult_rate', admits: (row) => row.apply_count > 30 && row.accept_rate < 10 },
  { by: 'accept_rate', admits: (row) => row.apply_count > 50 },
];

/** The first ten of a class or a direction on one of the four boards, which count from 1. */
export function ukBoard(subject: StudyClass | Direction | undefined, year: number, board: number) {
  const rule = RULES[board - 1];
  if (!rule) return [];
  return PROGRAMMES.filter(
    ({ direction }) => direction === subject || direction.studyClass === subject,
  )
    .flatMap((programme) => boardRows(programme, year))
    .filter((row) => rule.admits?.(row) ?? true)
    .sort((one, other) => Number(other[rule.by]) - Number(one[rule.by]))
    .slice(0, 10);
}

/** Its place by last year's applications: in its class, or else in its direction. */
export function ukBoardPlace({ id, direction }: Programme) {
  const places = [direction.studyClass, direction].map((subject) => ({
    rank_title: `${LATEST}年英国${subject.name}热申榜`,
    rank_sort: ukBoard(subject, LATEST, 1).findIndex(({ major_id }) => major_id === id) + 1,
    rank_year: LATEST,
    rank_from: 1,
    rank_type: subject === direction ? 2 : 3,
    relate_id: subject.id,
  }));
  return places.find(({ rank_sort }) => rank_sort > 0) ?? null;
}
