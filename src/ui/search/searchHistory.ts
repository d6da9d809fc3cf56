import type { Id } from '#/api/catalogue/Id';
import { stores } from '#/core/state/stores';
import { appStorage } from '#/core/storage/appStorage';
import { storedJson } from '#/core/storage/storedJson';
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
  /** Who searched; a guest's entries have none. */
  id_guest?: number;
};

/** Of the global search, the newer and the older one. */
export const HOT_HISTORY = 'HotHistory';

const inTurn = oneAtATime();

const isEntry = (entry: unknown): entry is SearchHistoryEntry =>
  isRecord(entry) && typeof entry.keyword === 'string';

async function readAll(key: string): Promise<SearchHistoryEntry[]> {
  const list = await storedJson(key);
  return Array.isArray(list) ? list.filter(isEntry) : [];
}

/** Students who share a device don't see each other's searches. `others` is what stays hidden from this one. */
async function read(key: string) {
  const id_guest = stores.userStore.info?.id_guest;
  const isShown = (entry: SearchHistoryEntry) =>
    !entry.id_guest || String(entry.id_guest) === String(id_guest);
  const all = await readAll(key);
  return { id_guest, shown: all.filter(isShown), others: all.filter((entry) => !isShown(entry)) };
}

const write = async (key: string, list: readonly SearchHistoryEntry[]) =>
  (await appStorage.setItem(key, JSON.stringify(list))).status === 200;

/** What was searched for, newest first. Calls run one after the other, so none loses another's entry. */
export const searchHistory = {
  read: (key: string) => inTurn(async () => (await read(key)).shown),

  /** A known keyword moves to the front. Answers the new list. */
  addToFront: (key: string, entry: SearchHistoryEntry) =>
    inTurn(async () => {
      const { id_guest, shown, others } = await read(key);
      const rest = shown.filter(({ keyword }) => keyword !== entry.keyword);
      const list = [{ ...entry, id_guest }, ...rest];
      await write(key, [...list, ...others]);
      return list;
    }),

  /** A known keyword stays where it is, and the answer is null. A list that couldn't be kept is empty. */
  addIfNew: (key: string, entry: SearchHistoryEntry) =>
    inTurn(async () => {
      const { id_guest, shown, others } = await read(key);
      if (shown.some(({ keyword }) => keyword === entry.keyword)) return null;
      const list = [{ ...entry, id_guest }, ...shown];
      return (await write(key, [...list, ...others])) ? list : [];
    }),

  clear: (key: string) =>
    inTurn(async () => {
      const { others } = await read(key);
      if (others.length > 0) await write(key, others);
      else await appStorage.removeItem(key).catch(() => {});
    }),
};
