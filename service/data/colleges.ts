import { ARTICLES } from './articles.ts';
import { CASES } from './cases.ts';
import { dice } from './dice.ts';
import {
  HOME_UNIVERSITIES,
  HOME_UNIVERSITIES_ABROAD,
  type HomeUniversity,
} from './homeUniversities.ts';
import { UNIVERSITIES } from './universities.ts';

export const COLLEGES = [...HOME_UNIVERSITIES, ...HOME_UNIVERSITIES_ABROAD];

export const PROVINCES = [...new Set(HOME_UNIVERSITIES.map(({ province }) => province))].map(
  (name, index) => ({ id: index + 1, name }),
);

export const provinceId = ({ province }: HomeUniversity) =>
  PROVINCES.find(({ name }) => name === province)?.id ?? 0;

export const casesOf = (college: HomeUniversity) => CASES.filter(({ home }) => home === college);

/** Nothing is known of its students yet. */
export const NEWCOMER = HOME_UNIVERSITIES.findLast((college) => casesOf(college).length === 0);

/** Where its students were admitted, and how often: most first. Only some of the offers are told as cases. */
export function offersOf(college: HomeUniversity) {
  if (college === NEWCOMER) return [];
  const { between, percent } = dice(`offers of ${college.name}`);
  const told = casesOf(college).map(({ programme }) => programme.university);
  return UNIVERSITIES.filter((university) => percent(18) || told.includes(university))
    .map((university) => ({
      university,
      count:
        told.filter((one) => one === university).length +
        (percent(35) ? between(10, 40) : between(1, 9)),
    }))
    .sort((one, other) => other.count - one.count);
}

/** The lectures or articles about the universities that its students went to. */
export function materialOf(college: HomeUniversity, isVideo: boolean) {
  const destinations = offersOf(college).map(({ university }) => university);
  return ARTICLES.filter(
    ({ programme, video, caseId }) =>
      !caseId &&
      Boolean(video) === isVideo &&
      programme &&
      destinations.includes(programme.university),
  );
}
