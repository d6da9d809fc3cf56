/** The cases of students from one's own university. */
export const SAME_SCHOOL = 'sameschool_case';

const NAMES = ['sameschool', 'same_school', SAME_SCHOOL];

export const normalizeCaseSquareTab = (value: unknown): string =>
  NAMES.includes(String(value ?? '').toLowerCase()) ? SAME_SCHOOL : '';

type Params = Partial<Record<'tab' | 'case_model' | 'caseModel', unknown>>;

/** Which cases the case square was opened with; empty while another tab shows. */
export function caseTabOf(route?: { name: string; params?: Params }): string {
  if (route?.name !== 'square') return '';
  const { tab, case_model, caseModel } = route.params ?? {};
  return normalizeCaseSquareTab(tab ?? case_model ?? caseModel);
}
