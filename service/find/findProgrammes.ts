import { positionsFor } from '../data/positions.ts';
import { PROGRAMMES, type Programme } from '../data/programmes.ts';
import type { Fields } from '../family.ts';
import { anyOf } from '../fields/anyOf.ts';
import { idsIn } from '../fields/idsIn.ts';
import { containsWord } from './containsWord.ts';
import { directionFilter } from './directionFilter.ts';
import { durationOption } from './durationOption.ts';
import { universityFilter } from './findUniversities.ts';
import { placeInList } from './placeInList.ts';

const WAN = 10_000;

/** The chips of a year's tuition, in units of 10,000 yuan, from chip 1 on. */
const FEE_STEPS = [10, 15, 20, 25, 30];

export const yearlyFee = ({ feeYuan, months }: Programme) => (feeYuan * 12) / Math.max(12, months);

/** Exact bounds win over the chips that stand for them. */
function feeFilter({
  edu_fee,
  edu_fee_min,
  edu_fee_max,
}: Fields): (programme: Programme) => boolean {
  if (Number(edu_fee_min) || Number(edu_fee_max)) {
    const [least, most] = [Number(edu_fee_min || 0), Number(edu_fee_max) || Infinity];
    return (programme) => yearlyFee(programme) >= least && yearlyFee(programme) <= most;
  }
  const chips = idsIn(edu_fee);
  if (chips.length === 0 || chips.includes('0')) return () => true;
  return (programme) => {
    const chip = FEE_STEPS.filter((step) => yearlyFee(programme) >= step * WAN).length;
    return chips.includes(String(chip));
  };
}

/** The exams by their numbers in the app's filter, where 1 is "none needed". */
const EXAMS: Record<string, keyof Programme['languages']> = {
  2: 'ielts',
  3: 'toefl',
  4: 'cet6',
  5: 'pte',
  6: 'newToefl',
};

/** Programmes that accept the exam and ask for no more than the student's score. */
function languageFilter({ lang, lang_score }: Fields): (programme: Programme) => boolean {
  if (String(lang) === '1') return ({ languages }) => Object.keys(languages).length === 0;
  const exam = EXAMS[String(lang)];
  if (!exam) return () => true;
  const score = Number(lang_score) || Infinity;
  return ({ languages: { [exam]: needed } }) => needed !== undefined && needed <= score;
}

const features = ({ isNew, hasEarlyRound, startsInSpring, hasCamp }: Programme) =>
  [isNew && 1, hasEarlyRound && 2, startsInSpring && 3, hasCamp && 4].filter(Boolean).map(String);

/** The programmes that a filter leaves, of all or of a report's. Lists and counts both come from here. */
export function findProgrammes(fields: Fields, programmes = PROGRAMMES): Programme[] {
  const isDirection = directionFilter(fields);
  const isUniversity = universityFilter(fields);
  const isDuration = anyOf(fields.edu_years);
  const isInterview = anyOf(fields.is_interview);
  const isPosition = anyOf(fields.position_subtypes);
  const isFeature = anyOf(fields.special_list);
  const tests: ((programme: Programme) => boolean)[] = [
    ({ university }) => isUniversity(university),
    ({ direction }) => isDirection(direction),
    ({ months }) => isDuration(durationOption(months)),
    ({ hasInterview }) => isInterview(hasInterview ? 2 : 1),
    ({ direction }) =>
      !fields.position_subtypes || positionsFor(direction.name).some(({ id }) => isPosition(id)),
    (programme) => !fields.special_list || features(programme).some(isFeature),
    feeFilter(fields),
    languageFilter(fields),
    ({ university, cname, ename, direction, languages, startsInSpring }) =>
      containsWord(
        fields.search_word,
        university.name + cname,
        university.ename,
        university.abbr,
        ename,
        direction.name,
        university.region.name,
        ...university.groups,
        languages.ielts ? '' : '免雅思',
        startsInSpring ? '春季入学' : '',
      ),
  ];
  return programmes
    .filter((programme) => tests.every((test) => test(programme)))
    .sort(
      (one, other) =>
        placeInList(fields, one.university, one.views) -
        placeInList(fields, other.university, other.views),
    );
}
