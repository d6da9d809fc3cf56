/*
 * Small pure helpers that turn parts of a programme's record into display text, shared by the
 * page's sections and the share note.
 */
import { isAmerican } from '#/api/regions';
import { cleanText } from '#/core/text/handleHtml';
import type { Amount, LanguageRequirement, MajorInfo } from '../records';

export const programmeTitle = ({ school, base }: MajorInfo) =>
  `${school?.univ_name ?? ''}${base?.major_cname ?? ''}`;

/** The training goals as plain text. */
export const cultivateOf = ({ base }: MajorInfo) => cleanText(base?.dev_target);

/** The application requirements in HTML. */
export const otherLimitsOf = (info: MajorInfo) =>
  (isAmerican(info.base?.country_id) ? info.pre_course : info.limit) ?? '';

/**
 * Removes at most one line break at each end, so two leading ones leave one. The `g` flag is
 * needed for both ends to be handled in one call.
 */
export const formatDevTargetText = (text: string) => text.replace(/^\n|\n$/g, '');

export const amountText = ({ value, unit }: Amount) => `${value ?? ''}${unit ?? ''}`;

/**
 * `Number` lets both 1 and `'1'` count as accepted; a missing or null `ac` counts as refused.
 */
export const isAccepted = ({ ac }: LanguageRequirement) => Number(ac) === 1;

/**
 * Two tests A and B with `ac` 1 and a test C with 0 give `接受：A、B，不接受：C`. An empty side is `false`
 * and is filtered out along with its comma, and no tests at all give an empty string.
 */
export function languageSummary(tests: readonly LanguageRequirement[]) {
  const named = (lead: string, some: LanguageRequirement[]) =>
    some.length > 0 && lead + some.map(({ name }) => name).join('、');
  const refused = tests.filter((test) => !isAccepted(test));
  return [named('接受：', tests.filter(isAccepted)), named('不接受：', refused)]
    .filter(Boolean)
    .join('，');
}
