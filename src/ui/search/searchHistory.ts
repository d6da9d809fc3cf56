import type { Id } from '#/api/catalogue/Id';
import { appStorage } from '#/core/storage/appStorage';
import { oneAtATime } from '#/core/time/oneAtATime';
import { isRecord } from '#/core/values/isRecord';

/** Several screens share a list, so an entry keeps whatever else it was given. */
export type SearchHistoryEntry = {
  keyword: string;
  /** Of what was picked; "" for a typed word. */
  id?: Id | null;
  /** What was picked: 1 a university, 2 a programme, 3 a university at home. */
  type?: number | null;
  /** The same on the older search page. */
  univ_type?: number | null;
  /** 1 chosen from a list, 2 typed. */
  search_type?: number | null;
  /** The entry opens `href` and searches nothing. */
  isHref?: 1 | true;
  href?: string | null;
};

/** Of the global search, the newer and the older one. */
export const HOT_HISTORY = 'HotHistory';

const inTurn = oneAtATime();

const isEntry = (entry: unknown): entry is SearchHistoryEntry =>
  isRecord(entry) && typeof entry.keyword === 'string';

async function read(key: string): Promise<SearchHistoryEntry[]> {
  const { value } = await appStorage.getItem(key);
  try {
    const list: unknown = JSON.parse(String(value));
    return Array.isArray(list) ? list.filter(isEntry) : [];
  } catch {
    return [];
  }
}

const write = async (key: string, list: readonly SearchHistoryEntry[]) =>
  (await appStorage.setItem(key, JSON.stringify(list))).status === 200;

/** What was searched for, newest first. Calls run one after the other, so none loses another's entry. */
export const searchHistory = {
  read: (key: string) => inTurn(() => read(key)),

  /** A known keyword moves to the front. Answers the new list. */
  addToFront: (key: string, entry: SearchHistoryEntry) =>
    inTurn(async () => {
      const others = (await read(key)).filter(({ keyword }) => keyword !== entry.keyword);
      const list = [entry, ...others];
      await write(key, list);
      return list;
    }),

  /** A known keyword stays where it is, and the answer is null. A list that couldn't be kept is empty. */
  addIfNew: (key: string, entry: SearchHistoryEntry) =>
    inTurn(async () => {
      const stored = await read(key);
      if (stored.some(({ keyword }) => keyword === entry.keyword)) return null;
      const list = [entry, ...stored];
      return (await write(key, list)) ? list : [];
    }),

  clear: (key: string) => inTurn(() => appStorage.removeItem(key).catch(() => {})),
};
