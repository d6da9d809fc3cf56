/*
 * Joins home universities with the cases of their students: `offersOf` counts the destinations in
 * what `casesOf` finds, and `materialOf` looks for articles on them. Colleges are compared as
 * objects, so callers must pass an entry of COLLEGES, not a copy.
 */
import { ARTICLES } from './articles.ts';
import { CASES } from './cases.ts';
import {
  HOME_UNIVERSITIES,
  HOME_UNIVERSITIES_ABROAD,
  type HomeUniversity,
} from './homeUniversities.ts';

export const COLLEGES = [...HOME_UNIVERSITIES, ...HOME_UNIVERSITIES_ABROAD];

/**
 * Ids follow the first appearance in HOME_UNIVERSITIES: 北京 1, 浙江 2, 上海 3.
 */
export const PROVINCES = [...new Set(HOME_UNIVERSITIES.map(({ province }) => province))].map(
  (name, index) => ({ id: index + 1, name }),
);

/**
 * 0 for a university abroad, whose `province` isn't among PROVINCES.
 */
export const provinceId = ({ province }: HomeUniversity) =>
  PROVINCES.find(({ name }) => name === province)?.id ?? 0;

export const casesOf = (college: HomeUniversity) => CASES.filter(({ home }) => home === college);

/** Where its students were admitted, and how often: most first. */
export function offersOf(college: HomeUniversity) {
  const offers = casesOf(college).map(({ programme }) => programme.university);
  // `offers` keeps repeats, so three students at one university give a count of 3.
  return [...new Set(offers)]
    .map((university) => ({ university, count: offers.filter((one) => one === university).length }))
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
