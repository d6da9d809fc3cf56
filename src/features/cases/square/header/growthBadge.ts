import type { CaseSquareCounts } from '#/api/records/home';

/** From this many on, yesterday's cases are news of their own. */
const MANY = 10;

export function growthBadge({
  thirtydays_count,
  sevendays_count,
  yesterday_count,
}: Omit<CaseSquareCounts, 'total_count' | 'newest_cases'>) {
  if (thirtydays_count <= 0) return null;
  if (sevendays_count <= 0) return { label: '30日新增', count: thirtydays_count };
  return yesterday_count < MANY
    ? { label: '七日新增', count: sevendays_count }
    : { label: '昨日新增', count: yesterday_count };
}
