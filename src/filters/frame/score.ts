import { withoutNulls } from '#/core/values/withoutNulls';
import type { FilterOption } from '../types';

/** Up to here a whole score may be the beginning of a longer one, so no least score acts on it yet. */
const SHORT = 10;

/**
 * What a typed score counts as: the nearest that the test gives. The tests of a language filter are its
 * options.
 */
export function settleScore(
  text: unknown,
  testId: unknown,
  tests: readonly FilterOption[],
): string {
  const typed = Number.parseFloat(String(text ?? ''));
  if (Number.isNaN(typed)) return '';
  const test = tests.find(({ id }) => String(id) === String(testId));
  const {
    min = Number.NEGATIVE_INFINITY,
    max = Number.POSITIVE_INFINITY,
    step = 1,
  } = withoutNulls(test);
  const nearest = Math.round(typed / step) * step;
  const isShort = step === 1 && nearest <= SHORT;
  return String(isShort ? nearest : Math.min(max, Math.max(min, nearest)));
}

/** What stands in the field while it is typed: a point waits for its digit. */
export const typeScore = (...[text, ...test]: Parameters<typeof settleScore>) =>
  String(text).endsWith('.') ? String(text) : settleScore(text, ...test);
