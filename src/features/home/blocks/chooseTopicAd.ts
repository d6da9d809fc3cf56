import { appStorage } from '#/core/storage/appStorage';
import { formatDate, getTimeByZone } from '#/core/time/formatDate';
import { isRecord } from '#/core/values/isRecord';

const KEY = 'topicAdIdx';

/** The same ad all day, the next one tomorrow, whatever became of the list meanwhile. */
function indexOn(day: string, last: unknown, count: number): number {
  if (!isRecord(last) || !Number.isInteger(last.idx)) return 0;
  const idx = Math.max(Number(last.idx), 0);
  return (last.day === day ? idx : idx + 1) % count;
}

/** Which of `count` ads today shows. The day is China's, wherever the student is. */
export async function chooseTopicAd(count: number): Promise<number> {
  const day = formatDate('yyyyMMdd', getTimeByZone(8));
  const { value } = await appStorage.getItem(KEY);
  const idx = indexOn(day, value, count);
  void appStorage.setItem(KEY, { day, idx });
  return idx;
}
