/** The case square's lists: recommended, from the student's own university, and for the school list. */
export const RECOMMEND = 'recommend_case';
export const SAME_SCHOOL = 'sameschool_case';
export const DREAM_SCHOOL = 'dreamschool_case';

export type CaseSquareTab = typeof RECOMMEND | typeof SAME_SCHOOL | typeof DREAM_SCHOOL;

export type CaseSquareParams = Partial<Record<'tab' | 'case_model' | 'caseModel', unknown>>;

const NAMES: [CaseSquareTab, ...string[]][] = [
  [RECOMMEND, 'recommend'],
  [SAME_SCHOOL, 'sameschool', 'same_school'],
  [DREAM_SCHOOL, 'dreamschool', 'dream_school', 'follow'],
];

const normalizeCaseSquareTab = (value: unknown): CaseSquareTab | '' =>
  NAMES.find((names) => names.includes(String(value ?? '').toLowerCase()))?.[0] ?? '';

/** Which cases the case square was opened with; empty for none, and for any other route. */
export function caseTabOf(route?: { name: string; params?: CaseSquareParams }) {
  if (route?.name !== 'square') return '';
  const { tab, case_model, caseModel } = route.params ?? {};
  return normalizeCaseSquareTab(tab ?? case_model ?? caseModel);
}
