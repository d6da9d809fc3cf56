import { isSet } from '#/core/values/isSet';
import type { CaseRecord } from '../records';

/** The student's marks, or a stroke where there are none. */
export function marksText({ gpa, lang_text }: Pick<CaseRecord, 'gpa' | 'lang_text'>): string {
  const average = isSet(gpa) ? `均分${gpa} ` : '';
  return `${average}${lang_text ?? ''}` || '/';
}
