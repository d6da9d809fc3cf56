import { seasonOf } from '../data/calendar.ts';
import { type AdmissionCase, CASES, type Exam } from '../data/cases.ts';
import type { Fields } from '../family.ts';
import { anyOf } from '../fields/anyOf.ts';
import { containsWord } from './containsWord.ts';
import { directionFilter } from './directionFilter.ts';
import { durationOption } from './durationOption.ts';
import { universityFilter } from './findUniversities.ts';

/** Each list gives the app's option numbers, from 1. */
const TIERS = ['985', '211', '普通本科', '海外本科'];
const GRADES = [85, 80, 75, 0];
/** After "admitted without a score" and "applied without one". */
const EXAMS: Exam[] = ['雅思', '托福', '六级', 'PTE', '专四', '专八'];

export const tierOption = (tier: string) =>
  TIERS.indexOf(tier === '双一流' ? '普通本科' : tier) + 1;

function languageOption({ exam, programme }: AdmissionCase): number {
  if (exam) return EXAMS.indexOf(exam.name) + 3;
  return Object.keys(programme.languages).length === 0 ? 1 : 2;
}

/** This season, the last one, and all before. */
const seasonOption = (season: number) => Math.min(3, seasonOf(Date.now()) - season + 1);

/** "-bk" behind a word: the name of the university at home, and no other text. */
function wordFilter(search_word: unknown): (one: AdmissionCase) => boolean {
  const [, home] = /^(.*)-bk$/.exec(String(search_word ?? '')) ?? [];
  if (home !== undefined) return (one) => containsWord(home, one.home.name);
  return ({ title, programme: { university, cname }, home, homeMajor, tags }) =>
    containsWord(
      search_word,
      title,
      university.name,
      university.abbr,
      cname,
      home.name,
      homeMajor,
      ...tags.map(({ name }) => name),
    );
}

/** The cases that a filter leaves, newest first. Lists and counts both come from here. */
export function findCases(fields: Fields): AdmissionCase[] {
  const isDirection = directionFilter(fields);
  const isUniversity = universityFilter(fields);
  const isTier = anyOf(fields.bmajortype);
  const isGrade = anyOf(fields.gpa_news);
  const isLanguage = anyOf(fields.lang_score_status);
  const isStatus = anyOf(fields.current_status);
  const isDuration = anyOf(fields.edu_years);
  const isSeason = anyOf(fields.year_aply);
  const least = Number(fields.lang_total_score_down) || 0;
  const most = Number(fields.lang_total_score_up) || Infinity;
  const tests: ((one: AdmissionCase) => boolean)[] = [
    ({ programme }) => isUniversity(programme.university),
    ({ programme }) => isDirection(programme.direction),
    ({ programme }) => isDuration(durationOption(programme.months)),
    ({ home }) => isTier(tierOption(home.tier)),
    ({ gpa }) => isGrade(GRADES.findIndex((grade) => gpa >= grade) + 1),
    (one) => isLanguage(languageOption(one)),
    // Bounds belong to an exam: the app sends none without one.
    ({ exam }) => !exam || (exam.score >= least && exam.score <= most),
    ({ isFresh }) => isStatus(isFresh ? '1' : '+1'),
    ({ season }) => isSeason(seasonOption(season)),
    ...[fields.tag_news, fields.tag_id].map(hasTag),
    wordFilter(fields.search_word),
  ];
  return CASES.filter((one) => tests.every((test) => test(one)));
}

function hasTag(choice: unknown): (one: AdmissionCase) => boolean {
  const isTag = anyOf(choice);
  return ({ tags }) => !choice || tags.some(({ id }) => isTag(id));
}
