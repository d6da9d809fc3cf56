import type { UserInfo } from '#/account/types';
import { appStorage } from '#/core/storage/appStorage';
import { clock } from '#/core/time/clock';
import { formatDate } from '#/core/time/formatDate';
import { oneAtATime } from '#/core/time/oneAtATime';
import { isRecord } from '#/core/values/isRecord';

/** On which days a student came, and one day for every detail page they read. */
export type WenjuanActivityRecord = { openDays: string[]; detailViews: string[] };

const WINDOW = 14;

const keyOf = (user: UserInfo | null) => `wenjuanActivity-${user?.id_guest || 'guest'}`;
const listOf = (value: unknown): string[] => (Array.isArray(value) ? value : []);

/** The days of the last `days` calendar days here, today among them. A date without a time would be read as UTC. */
function filterRecentDateList(list: string[], days: number): string[] {
  const today = new Date(clock.now());
  const first = new Date(today.getFullYear(), today.getMonth(), today.getDate() - days + 1);
  return list.filter((day) => new Date(`${day}T00:00`) >= first);
}

export async function readActivity(user: UserInfo | null): Promise<WenjuanActivityRecord> {
  const { value } = await appStorage.getItem(keyOf(user));
  const record = isRecord(value) ? value : {};
  return {
    ...record,
    openDays: filterRecentDateList(listOf(record.openDays), WINDOW),
    detailViews: filterRecentDateList(listOf(record.detailViews), WINDOW),
  };
}

const inTurn = oneAtATime();

/** One after the other, or of two pages that open at once only one would count. */
function changeActivity(
  user: UserInfo | null,
  change: (record: WenjuanActivityRecord, today: string) => Partial<WenjuanActivityRecord>,
): Promise<void> {
  return inTurn(async () => {
    const record = await readActivity(user);
    await appStorage.setItem(keyOf(user), { ...record, ...change(record, formatDate()) });
  });
}

export const addOpenDay = (user: UserInfo | null) =>
  changeActivity(user, ({ openDays }, today) => ({ openDays: [...new Set([...openDays, today])] }));

export const addDetailView = (user: UserInfo) =>
  changeActivity(user, ({ detailViews }, today) => ({ detailViews: [...detailViews, today] }));
