import type { CaseInfo, Dashboard } from '#/account/types';
import { ClickTypes } from '#/api/analytics';
import {
  type CaseSquareTab,
  DREAM_SCHOOL,
  RECOMMEND,
  SAME_SCHOOL,
} from '#/navigation/caseSquareTab';
import { isBoardSet } from './board';

/** One tab of the model bar. */
export type CaseModelEntry = {
  key: CaseSquareTab;
  name: string;
  click: number;
  /** Stars and question marks stand for what the student hasn't unlocked. */
  count: number | '***';
  /** Cases of the last seven days; 0 has no line. */
  added: number | '??';
};

/** Fewer cases than these make no tab. */
const LEAST_OF_SAME_SCHOOL = 3;

const LOCKED = { count: '***', added: '??' } as const;

const countsOf = (entry: CaseInfo[CaseSquareTab]) => ({
  count: Number(entry?.total_count ?? 0),
  added: Math.max(0, entry?.sevendays_count ?? 0),
});

export function caseModels(caseInfo: CaseInfo, hasBoard: boolean): CaseModelEntry[] {
  const { recommend_case, sameschool_case, dreamschool_case } = caseInfo;
  const recommend: CaseModelEntry = {
    key: RECOMMEND,
    name: '智能推荐',
    click: ClickTypes.RecommendCase,
    ...(hasBoard ? countsOf(recommend_case) : LOCKED),
  };
  const sameSchool: CaseModelEntry = {
    key: SAME_SCHOOL,
    name: sameschool_case?.college_name || '同校案例',
    click: ClickTypes.SameSchoolCase,
    ...countsOf(sameschool_case),
  };
  const dreamSchool: CaseModelEntry = {
    key: DREAM_SCHOOL,
    name: '选校清单',
    click: ClickTypes.DreamSchoolCase,
    ...(dreamschool_case ? countsOf(dreamschool_case) : LOCKED),
  };
  return Number(sameSchool.count) >= LEAST_OF_SAME_SCHOOL
    ? [recommend, sameSchool, dreamSchool]
    : [recommend, { ...dreamSchool, count: dreamSchool.count || LOCKED.count }];
}

/** Whether the cards keep room for their 7-day lines. */
export const hasWeekRow = (caseInfo: CaseInfo, hasBoard: boolean): boolean =>
  !hasBoard ||
  !caseInfo.dreamschool_case ||
  ([RECOMMEND, SAME_SCHOOL, DREAM_SCHOOL] as const).some(
    (key) => countsOf(caseInfo[key]).added > 0,
  );

type Student = { caseInfo: CaseInfo; mydashboard: Dashboard; isSignedIn: boolean };

/** What a link to one of the tabs leads to, as soon as that can be told. */
export function linkOutcome(wanted: CaseSquareTab, { caseInfo, mydashboard, isSignedIn }: Student) {
  if (!caseInfo.loaded || !mydashboard.loaded) return 'wait';
  if (!isBoardSet(mydashboard)) return 'nothing';
  const tab = caseModels(caseInfo, true).some(({ key }) => key === wanted) ? wanted : RECOMMEND;
  const startsGuide = tab === SAME_SCHOOL && isSignedIn && mydashboard.college_name !== '';
  return { tab, startsGuide };
}
