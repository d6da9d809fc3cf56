import type { CaseCounts } from '#/api/records/home';
import { withoutNulls } from '#/core/values/withoutNulls';

const MANY = 10;

/** How many offers came in lately; empty when there is nothing to boast of. */
export function offerBadgeText(counts: CaseCounts | null): string {
  const { sevendays_count = 0, yesterday_count = 0 } = withoutNulls(counts);
  if (!(sevendays_count > 0)) return '';
  return yesterday_count < MANY
    ? `七日新增offer ${sevendays_count}枚`
    : `新增offer ${yesterday_count}枚`;
}
