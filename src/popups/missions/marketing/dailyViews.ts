import { appStorage } from '#/core/storage/appStorage';
import { storedJson } from '#/core/storage/storedJson';
import { clock } from '#/core/time/clock';
import { formatDate } from '#/core/time/formatDate';
import { oneAtATime } from '#/core/time/oneAtATime';
import { isRecord } from '#/core/values/isRecord';

type Key = 'MAJOR_VIEW_RECORD' | 'CASE_VIEW_RECORD';

/** How often each programme, or the cases of each school, were read on one day. */
type DailyViewRecord = {
  /** A moment of that day. */
  day: number;
  /** The day's card has not been shown yet. */
  isOpen: boolean;
  data: Partial<Record<string, number>>;
};

const ENOUGH = 4;

const dateOf = (time: number) => formatDate('yyyy-MM-dd', new Date(time));

const isDailyViewRecord = (value: unknown): value is DailyViewRecord =>
  isRecord(value) && typeof value.day === 'number' && isRecord(value.data);

const inTurn = oneAtATime();

/** Today's record. Each day begins with a new one. */
async function getMajorViewRecord(key: Key): Promise<DailyViewRecord> {
  const now = clock.now();
  const stored = await storedJson(key);
  if (isDailyViewRecord(stored) && dateOf(stored.day) === dateOf(now)) return stored;
  const record = { day: now, isOpen: true, data: {} };
  await appStorage.setItem(key, record);
  return record;
}

/** Counts one view. Answers whether the page may now bring up its consultant's card. */
export const updateMajorViewCount = (
  key: Key,
  itemId: number | string | undefined,
): Promise<boolean> =>
  inTurn(async () => {
    if (!itemId) return false;
    const record = await getMajorViewRecord(key);
    if (!record.isOpen) return false;
    const views = (record.data[itemId] ?? 0) + 1;
    const data = { ...record.data, [itemId]: views };
    const { status } = await appStorage.setItem(key, { ...record, data });
    return status === 200 && views >= ENOUGH;
  });

/** The card has been shown, which is enough for today. */
export const markPopupShown = (key: Key): Promise<void> =>
  inTurn(async () => {
    await appStorage.setItem(key, { ...(await getMajorViewRecord(key)), isOpen: false });
  });
